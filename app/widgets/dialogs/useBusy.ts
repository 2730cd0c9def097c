import { useLoadingOverlay } from './LoadingOverlay';
import { useStoppable } from './useStoppable';

export type WhileBusy = ReturnType<typeof useBusy>['whileBusy'];

/**
 * Runs work that changes nothing, such as looking something up, while a `LoadingOverlay` with this text covers the
 * screen. If the broker stops waiting, the work ends silently. `isSent`: the office counts it all the same.
 */
export function useBusy(text?: string, { isSent = false } = {}) {
  const { isRunning, run, stop } = useStoppable();
  useLoadingOverlay({ visible: isRunning, text, isSent, onCancel: stop });
  return { isBusy: isRunning, whileBusy: run };
}
