// eslint-disable-next-line no-restricted-syntax -- only tells which box has the focus
import { Keyboard, TextInput } from 'react-native';

import { isWeb } from '../native/platform';
import { holdTaps } from '../native/touch/doubleTaps';
import { pause } from '../time/timers';
import { cutTooLong, wasCutOnLeaving } from './tooLong';

/** In ms. The last words come at once, or not at all. */
const PATIENCE = 300;

const waiting = new Set<(isCut: boolean) => void>();

/** Each box tells when he has left it, and whether its text was too long. */
export function boxWasLeft(isCut: boolean) {
  if (isCut) wasCutOnLeaving();
  waiting.forEach((goOn) => goOn(isCut));
  waiting.clear();
}

/**
 * Phones correct what he has dictated once more when he leaves the box, and a tap on a button doesn't leave it. So whoever
 * sends or stores a text, or takes its box away, has him leave it first. Returns whether the end of the text was cut: he
 * has just read that, and looks at it before he goes on.
 */
export async function endTyping() {
  if (cutTooLong()) return true;
  if (isWeb || !TextInput.State.currentlyFocusedInput()) return false;
  const goOn = holdTaps();
  const left = new Promise<boolean>((leave) => waiting.add(leave));
  Keyboard.dismiss();
  const isCut = await Promise.race([left, pause(PATIENCE)]);
  goOn();
  return !!isCut;
}
