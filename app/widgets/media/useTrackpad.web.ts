import { useEffect, useEffectEvent, useRef } from 'react';

import type { useArrowKeys as Hook } from './useArrowKeys';

/** How far he swipes until the page turns, in points. */
const FAR = 20;
/** After such a pause it is another swipe, in ms. */
const PAUSE = 100;
/** By then he has let go, in ms after the page has turned. The trackpad tells on, ever more slowly until he swipes again. */
const RELEASE = 250;
/** What counts as slow, in points per ms. */
const SLOW = 0.3;
/** How often a trackpad tells of a swipe at most, in ms. */
const FRAME = 8;

const begun = { x: 0, y: 0, time: -Infinity, turnedAt: Infinity, slowest: Infinity };

export const useTrackpad: typeof Hook = (strip, turn) => {
  const swipe = useRef(begun);
  const hear = useEffectEvent((event: WheelEvent) => {
    const { deltaX, deltaY, timeStamp: time } = event;
    const pause = time - swipe.current.time;
    const speed = Math.hypot(deltaX, deltaY) / Math.max(pause, FRAME);
    if (pause > PAUSE || speed > 2 * swipe.current.slowest + SLOW) swipe.current = { ...begun };
    const { current } = swipe;
    current.time = time;
    current.x += deltaX;
    current.y += deltaY;
    if (time > current.turnedAt + RELEASE) current.slowest = Math.min(current.slowest, speed);

    if (Math.abs(current.x) <= Math.abs(current.y)) return;
    // Else the browser would go back to what it has shown before the app.
    event.preventDefault();
    if (current.turnedAt < time || Math.abs(current.x) < FAR) return;
    current.turnedAt = time;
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
