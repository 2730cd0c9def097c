// eslint-disable-next-line no-restricted-syntax -- only tells which box has the focus
import { Keyboard, TextInput } from 'react-native';

import { isWeb } from '../native/platform';
import { holdTaps } from '../native/touch/doubleTaps';
import { pause } from '../time/timers';
import { cutTooLong, wasCutOnLeaving } from './tooLong';

/** In ms. The last words come at once, or not at all. */
const PATIENCE = 300;

const waiting = new Set<(isCut: boolean) => void>();

/** In ms: for so long he reads that his text was cut. */
const NOTICE = 2000;
/** When he last left a box whose text was too long. */
let cutAt = -Infinity;

/** Each box tells when he has left it, and whether its text was too long. */
export function boxWasLeft(isCut: boolean) {
  if (isWeb && isCut) wasCutOnLeaving();
  if (isCut) cutAt = Date.now();
  waiting.forEach((goOn) => goOn(isCut));
  waiting.clear();
}

/** Whether a text has just been cut as he left its box. Tells of each only once. */
export function wasJustCut() {
  const isNew = Date.now() - cutAt < NOTICE;
  cutAt = -Infinity;
  return isNew;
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
