import { type Here, useWork } from '../../core/useWork';
import { useSlowPress } from '../buttons/useSlowPress';
import { useLoadingOverlay } from './LoadingOverlay';
import { useBusy } from './useBusy';

type Find = (signal: AbortSignal, here: Here) => Promise<unknown>;

/**
 * For a row whose tap opens what an answer brings. A `LoadingOverlay` shows a longer wait and keeps the broker from the
 * next row. If he stops waiting, nothing opens.
 */
export function useOpening() {
  const work = useWork();
  const { whileBusy, onCancel } = useBusy();
  /** `find` returns the function that opens what it has found. */
  const { isSlow, press: open } = useSlowPress((find: Find) =>
    work((here) => whileBusy((signal) => find(signal, here))),
  );
  useLoadingOverlay({ visible: isSlow, onCancel });
  return open;
}
