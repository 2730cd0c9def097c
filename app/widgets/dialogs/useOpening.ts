import { useState } from 'react';

import { useWork } from '../../core/useWork';
import { useSlowPress } from '../buttons/useSlowPress';
import { useLoadingOverlay } from './LoadingOverlay';
import { useStoppable } from './useStoppable';

type Find = (signal: AbortSignal) => Promise<unknown>;

/**
 * For a row whose tap opens what an answer brings. A `LoadingOverlay` shows a longer wait and keeps the broker from the
 * next row. If he stops waiting, nothing opens.
 */
export function useOpening() {
  const work = useWork();
  const { run, stop } = useStoppable();
  const [isSent, setIsSent] = useState(false);
  /** `find` returns the function that opens what it has found. `isSent`: the office counts it also if he stops waiting. */
  const { isSlow, press: open } = useSlowPress((find: Find, more: { isSent?: boolean } = {}) =>
    work(() => {
      setIsSent(!!more.isSent);
      return run(find);
    }),
  );
  useLoadingOverlay({ visible: isSlow, isSent, onCancel: stop });
  return open;
}
