import type { ComponentType } from 'react';

import { practicePhone } from './practicePhone';

const WIDEST_PHONE = 500;

// The app reads the size of its window only once, so the page loads again when this changes.
const isWide = window.innerWidth > WIDEST_PHONE;
window
  .matchMedia(`(max-width: ${WIDEST_PHONE}px)`)
  .addEventListener('change', () => window.location.reload());

// Loaded only in wide windows.
const frame = (): typeof import('./PhoneFrame.web') => require('./PhoneFrame.web');

Object.defineProperty(window, 'practicePhone', {
  get: () => (isWide ? frame().phoneInFrame() : practicePhone),
});

/** Narrow windows show the app itself, wide ones a phone with the app in it. */
export const inBrowserWindow = (loadApp: () => ComponentType) => (isWide ? frame().PhoneFrame : loadApp());
