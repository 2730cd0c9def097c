import { type Here, useWork } from '../../core/useWork';
import { useSlowPress } from '../buttons/useSlowPress';
import { useBusy } from './useBusy';

type Find = (signal: AbortSignal, here: Here) => Promise<unknown>;

/**
 * For a row whose tap opens what an answer brings. Pass `waiting` to a `LoadingOverlay`: it shows a longer wait and keeps
 * the broker from the next row. If he stops waiting, nothing opens.
 */
export function useOpening() {
  const work = useWork();
  const { whileBusy, onCancel } = useBusy();
  /** `find` returns the function that opens what it has found. */
  const { isSlow, press: open } = useSlowPress((find: Find) =>
    work((here) => whileBusy((signal) => find(signal, here))),
  );
  return { open, waiting: { visible: isSlow, onCancel } };
}
