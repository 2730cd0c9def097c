export type OpenWindow = {
  id: string;
  /** The window that this one stands on. */
  below: string;
  /** "kept" while another screen covers its own. */
  wish: 'open' | 'kept' | 'closed';
  phase: 'waiting' | 'opening' | 'open' | 'closing';
  /** The phone has just refused it. Until it is tried again, the others come first. */
  isRefused?: boolean;
};

export const isMoving = ({ phase }: OpenWindow) => phase === 'opening' || phase === 'closing';

/**
 * An iPhone stacks windows. It never shows one that opens beside another or while one moves, and never closes one that
 * still opens or that carries another. So they take turns: returns the one that may open or close now.
 */
export function nextInTurn(windows: readonly OpenWindow[]) {
  if (windows.some(isMoving)) return;
  const carrierOf = ({ below }: OpenWindow) => windows.find(({ id }) => id === below);
  const isBare = (id: string) => !windows.some(({ below, phase }) => below === id && phase === 'open');
  function isWanted(window: OpenWindow): boolean {
    const carrier = carrierOf(window);
    return window.wish === 'open' && (!carrier || isWanted(carrier));
  }
  return windows.find((window) =>
    window.phase === 'open'
      ? !isWanted(window) && isBare(window.id)
      : isWanted(window) &&
        !window.isRefused &&
        carrierOf(window)?.phase !== 'waiting' &&
        isBare(window.below),
  );
}

/** Elsewhere windows open and close whenever they like. */
export const nextAtOnce = (windows: readonly OpenWindow[]) =>
  windows.find(({ wish, phase }) => (phase === 'open' ? wish !== 'open' : wish === 'open'));
