/*
 * Puts the listeners for mouse dragging and key presses on the window.
 */
import { pressByKey } from './pressByKey';
import { scrollByMouse } from './scrollByMouse';

export function hearMouseAndKeys() {
  scrollByMouse();
  pressByKey();
}
