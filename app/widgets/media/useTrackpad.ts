import type { useArrowKeys as Hook } from './useArrowKeys';

/** Turns pages by two fingers on a trackpad. Tablets do so by themselves. */
export const useTrackpad: typeof Hook = () => {};
