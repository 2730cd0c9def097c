import { useLayoutEffect, useReducer, useRef } from 'react';

import { pause } from '../../../core/time/timers';

/** However busy a phone is, React gets its turn before that. A component that has gone is never drawn again. */
const MOST_TURNS = 30;

/** The function that it returns settles once the component is drawn with all that was changed before. */
export function useDrawn() {
  const [asked, ask] = useReducer((last: number) => last + 1, 0);
  const drawn = useRef(asked);
  useLayoutEffect(() => {
    drawn.current = asked;
  }, [asked]);

  return async () => {
    const before = drawn.current;
    ask();
    for (let turn = 0; turn < MOST_TURNS && drawn.current === before; turn++) await pause(0);
  };
}
