/*
 * Browser set-up whose one step is to start `scrollByMouse`.
 */
import { scrollByMouse } from './scrollByMouse';

export function hearMouseAndKeys() {
  scrollByMouse();
}
