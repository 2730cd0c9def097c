import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';

import { Interrupted } from './http/failures';
import { toastFailure } from './toast';

/** Hands an answer on, unless the broker has gone to another screen meanwhile: then the work ends here. */
export type Here = <Answer>(answer: Promise<Answer>) => Promise<Answer>;

/**
 * Runs one piece of work at a time: a tap while it goes on does nothing. What it fails with is told to the broker. If it
 * answers a function, that one opens what was looked up, for a broker who is still there.
 */
export function useWork() {
  const isRunning = useRef(false);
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

  return async (work: (here: Here) => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await run(work).catch(toastFailure);
    isRunning.current = false;
  };
}
