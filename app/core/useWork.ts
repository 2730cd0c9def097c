import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';

import { Interrupted } from './http/failures';
import { isDoubleTap, latestTouch, type Touch } from './native/touch/doubleTaps';
import { toastFailure } from './toast';

/** Hands an answer on, unless the broker has gone to another screen meanwhile: then the work ends here. */
export type Here = <Answer>(answer: Promise<Answer>) => Promise<Answer>;

/**
 * Runs one piece of work at a time: a tap while it goes on does nothing, nor does the second half of a double tap once it
 * is done. In a list `about` says which row it is about, and the others needn't wait for it. What it fails with is told to the broker. If it answers a function, that one opens what
 * was looked up, for a broker who is still there.
 */
export function useWork() {
  const [running] = useState(() => new Set<string>());
  const [taps] = useState(() => new Map<string, Touch | undefined>());
  const navigation = useContext(NavigationContext);

  const here: Here = async (answer) => {
    const known = await answer;
    if (navigation?.isFocused() === false) throw new Interrupted();
    return known;
  };

  async function run(work: (here: Here) => Promise<unknown>) {
    const open = await work(here);
    if (typeof open === 'function' && navigation?.isFocused() !== false) open();
  }

  return async (work: (here: Here) => Promise<unknown>, about = '') => {
    const isRepeated = isDoubleTap(taps.get(about), latestTouch());
    taps.set(about, latestTouch());
    if (running.has(about) || isRepeated) return;
    running.add(about);
    await run(work).catch(toastFailure);
    running.delete(about);
  };
}
