import { type RefObject, useEffect, useState } from 'react';

import { isAndroid } from '../native/platform';

let timer: ReturnType<typeof setTimeout> | undefined;
const waiting = new Set<() => void>();

/** Called when windows open or close, with the time (in ms) after which the one in front surely has the focus. */
export function awaitFocus(time: number) {
  if (!isAndroid) return;
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    const due = [...waiting];
    waiting.clear();
    due.forEach((ask) => ask());
  }, time);
}

/** Calls `ask` once the window in front has the focus. Returns a function that takes this back. */
export function whenFocused(ask: () => void) {
  if (timer) waiting.add(ask);
  else ask();
  return () => void waiting.delete(ask);
}

/**
 * Android opens the keyboard only in the window that has the focus, and a box asks for it once, when it appears. While
 * a window is still opening this asks later. Returns whether the box shall do it itself.
 */
export function useAutoFocus(box: RefObject<{ focus(): void } | null>, isWanted = false) {
  const [isEarly] = useState(() => isWanted && !!timer);
  useEffect(() => {
    if (isEarly) return whenFocused(() => box.current?.focus());
  }, [isEarly, box]);
  return isWanted && !isEarly;
}
