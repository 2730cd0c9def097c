import type { ComponentType } from 'react';

import { aloneInWindow } from './BareApp.web';
import { practicePhone } from './practicePhone';
import { signInForm } from './practice/signInForm.web';

// The page decides this before it draws anything, and a turned phone or a resized window changes nothing about it.
const page = document.documentElement.classList;
const isFramed = page.contains('framed');
const isInFrame = window.parent !== window;

// The app reads the size of its window only once. Where a desktop's window began narrow, the phone comes as soon as it
// has room.
if (page.contains('narrow'))
  window.matchMedia('(min-width: 501px)').addEventListener('change', () => window.location.reload());

// Loaded only in wide windows.
const frame = (): typeof import('./PhoneFrame.web') => require('./PhoneFrame.web');

const phone = Object.assign(practicePhone, { signInForm });
export type PhoneInBrowser = typeof phone;

Object.defineProperty(window, 'practicePhone', {
  get: () => (isFramed ? frame().phoneInFrame() : phone),
});

/** Phones and narrow windows show the app itself, others a phone with the app in it. */
export function inBrowserWindow(loadApp: () => ComponentType) {
  if (isFramed) return frame().PhoneFrame;
  return isInFrame ? loadApp() : aloneInWindow(loadApp());
}
