import { useEffect, useEffectEvent } from 'react';

import { isWeb } from '../native/platform';

/** The box in which more stands than can be stored. He is still typing there. */
let cutIt: (() => void) | undefined;

/** In ms: for so long he reads that his text was cut. */
const NOTICE = 3000;
/** When he last left a box whose text was too long, perhaps by pressing the button that sends the rest. */
let cutAt = -Infinity;
const forget = () => {
  cutAt = -Infinity;
};

export function wasCutOnLeaving() {
  cutAt = Date.now();
  if (!isWeb) return;
  // Whatever he does next, he has read of it.
  for (const next of ['pointerdown', 'keydown'])
    window.addEventListener(next, forget, { capture: true, once: true });
}

/** Whether a text has just been cut as he left its box. Tells of each only once. */
export function wasJustCut() {
  const isNew = Date.now() - cutAt < NOTICE;
  forget();
  return isNew;
}

export function useTooLong(isTooLong: boolean, cut: () => void) {
  const onCut = useEffectEvent(cut);
  useEffect(() => {
    if (!isTooLong) return;
    const own = () => onCut();
    cutIt = own;
    return () => {
      if (cutIt === own) cutIt = undefined;
    };
  }, [isTooLong]);
}

/**
 * Cuts a text that has become too long, tells the broker, and returns whether there was one. Whoever sends or stores a
 * text asks this first, so that nobody loses the end of it unseen.
 */
export function cutTooLong() {
  const cut = cutIt;
  // In browsers a press takes the focus from the box before it sends.
  const isCut = isWeb && wasJustCut();
  cut?.();
  return isCut || !!cut;
}
