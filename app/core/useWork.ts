import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';

import { Interrupted } from './http/failures';
import { takeTap } from './native/touch/doubleTaps';
import { backAt } from './navigation/frontScreen';
import { useIsHere } from './navigation/useIsHere';
import { toastFailure } from './toast';

/** Waits for an answer. If the broker has left the screen by then, it throws and ends the work silently. */
export type Here = <Answer>(answer: Promise<Answer>) => Promise<Answer>;

/**
 * Returns a function that runs what a tap starts: further taps meanwhile do nothing, nor does the
 * second half of a double tap. `about` names the row of a list, or one of several buttons, so that the others
 * needn't wait.
 *
 * A failure shows a toast. If the work returns a function, such as one that opens
 * what was loaded, it is called at the end, unless the broker has left the screen.
 */
export function useWork() {
  const [running] = useState(() => new Set<string>());
  const isHere = useIsHere();
  const screen = useContext(NavigationRouteContext)?.key;

  async function stay() {
    if (!isHere()) throw new Interrupted();
    // An iPhone's swipe may be about to close this screen. What opens now would belong to the one below.
    await backAt(screen);
  }

  const here: Here = async (answer) => {
    const known = await answer;
    await stay();
    return known;
  };

  async function run(work: (here: Here) => Promise<unknown>) {
    const open = await work(here);
    if (typeof open !== 'function') return;
    await stay();
    open();
  }

  return async (work: (here: Here) => Promise<unknown>, about = '') => {
    if (running.has(about) || !takeTap()) return;
    running.add(about);
    await run(work).catch(toastFailure);
    running.delete(about);
  };
}
