import { useEffect, useEffectEvent, useRef } from 'react';

import type { useArrowKeys as Hook } from './useArrowKeys';

/** A trackpad goes on telling of a swipe for a while, but without such a pause, in ms. */
const PAUSE = 100;
/** How far he swipes until the page turns, in points. */
const FAR = 20;

export const useTrackpad: typeof Hook = (strip, turn) => {
  const swipe = useRef({ x: 0, y: 0, time: -Infinity, hasTurned: false });
  const hear = useEffectEvent((event: WheelEvent) => {
    if (event.timeStamp - swipe.current.time > PAUSE)
      swipe.current = { x: 0, y: 0, time: 0, hasTurned: false };
    const { current } = swipe;
    current.time = event.timeStamp;
    current.x += event.deltaX;
    current.y += event.deltaY;
    if (Math.abs(current.x) <= Math.abs(current.y)) return;
    // Else the browser would go back to what it has shown before the app.
    event.preventDefault();
    if (current.hasTurned || Math.abs(current.x) < FAR) return;
    current.hasTurned = true;
    turn(current.x > 0 ? 1 : -1);
  });
  useEffect(() => {
    const pages = strip.current as unknown as HTMLElement;
    const onWheel = (event: WheelEvent) => hear(event);
    // React's own would come too late to keep it from the browser.
    pages.addEventListener('wheel', onWheel, { passive: false });
    return () => pages.removeEventListener('wheel', onWheel);
  }, [strip]);
};
