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
    waiting.forEach((ask) => ask());
  }, time);
}

/**
 * Android opens the keyboard only in the window that has the focus, and a box asks for it once, when it appears. While
 * a window is still opening this asks later. Returns whether the box shall do it itself.
 */
export function useAutoFocus(box: RefObject<{ focus(): void } | null>, isWanted = false) {
  const [isEarly] = useState(() => isWanted && !!timer);
  useEffect(() => {
    if (!isEarly) return;
    const ask = () => box.current?.focus();
    if (!timer) return ask();
    waiting.add(ask);
    return () => void waiting.delete(ask);
  }, [isEarly, box]);
  return isWanted && !isEarly;
}
