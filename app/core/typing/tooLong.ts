import { useEffect, useEffectEvent } from 'react';

/** The box in which more stands than can be stored. He is still typing there. */
let cutIt: (() => void) | undefined;

/** A text was cut as he left its box, perhaps by pressing the button that sends the rest. */
let wasCut = false;
const forget = () => {
  wasCut = false;
};

/** For browsers, where a press takes the focus from the box before it sends. Whatever he does next, he has read of it. */
export function wasCutOnLeaving() {
  wasCut = true;
  for (const next of ['pointerdown', 'keydown'])
    window.addEventListener(next, forget, { capture: true, once: true });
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
  const isCut = !!cut || wasCut;
  cut?.();
  forget();
  return isCut;
}
