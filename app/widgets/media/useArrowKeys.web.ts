import { useEffect, useEffectEvent } from 'react';

import type { useArrowKeys as Hook } from './useArrowKeys';

const steps: { [key: string]: 1 | -1 } = { ArrowLeft: -1, ArrowRight: 1 };

/** Whether the arrow keys are meant for these pages: they have the focus, or lie in the middle of the window. */
function isMeant(pages: HTMLElement, focused: Element) {
  if (pages.contains(focused)) return true;
  const { left, right, top, bottom } = pages.getBoundingClientRect();
  const [x, y] = [window.innerWidth / 2, window.innerHeight / 2];
  return left < x && x < right && top < y && y < bottom && !focused.closest('input, textarea, [role=dialog]');
}

export const useArrowKeys: typeof Hook = (strip, turn) => {
  const hear = useEffectEvent(({ key, target }: KeyboardEvent) => {
    const pages = strip.current as unknown as HTMLElement;
    if (steps[key] && isMeant(pages, target as Element)) turn(steps[key]);
  });
  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => hear(event);
    window.addEventListener('keydown', onKeyDown);
    return () => window.removeEventListener('keydown', onKeyDown);
  }, []);
};
