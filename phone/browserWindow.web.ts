import type { ComponentType } from 'react';

import { practicePhone } from './practicePhone';

const WIDEST_PHONE = 500;

// The app measures its window once, so the choice holds until the page is loaded again.
const isWide = window.innerWidth > WIDEST_PHONE;
window
  .matchMedia(`(max-width: ${WIDEST_PHONE}px)`)
  .addEventListener('change', () => window.location.reload());

// Loaded only where the window is wide.
const frame = (): typeof import('./PhoneFrame.web') => require('./PhoneFrame.web');

Object.defineProperty(window, 'practicePhone', {
  get: () => (isWide ? frame().phoneInFrame() : practicePhone),
});

/** A window as narrow as a phone shows the app itself, a wider one a phone that holds it. */
export const inBrowserWindow = (loadApp: () => ComponentType) => (isWide ? frame().PhoneFrame : loadApp());
