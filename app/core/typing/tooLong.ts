import { useEffect, useEffectEvent } from 'react';

/** The box in which more stands than can be stored. He is still typing there. */
let cutIt: (() => void) | undefined;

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
  cut?.();
  return !!cut;
}
