import { useRef } from 'react';

/**
 * Calls `onMove` only when the list has moved. In browsers a list also tells its place when it is back from behind another
 * screen.
 */
export function useMoves(onMove?: (offset: number) => void) {
  const latest = useRef(0);
  return (offset: number) => {
    if (offset === latest.current) return;
    latest.current = offset;
    onMove?.(offset);
  };
}
