import { useRef } from 'react';

import type { Pages } from '../widgets/lists/usePages';

/** Tells how much a list has found, but not when it was only loaded again behind the broker's work. */
export function useQuietReload(
  { reload }: Pick<Pages<unknown>, 'reload'>,
  textOf: (count: number) => string,
) {
  const isQuiet = useRef(false);
  return {
    reloadQuietly() {
      isQuiet.current = true;
      reload();
    },
    countText(count: number) {
      const wasQuiet = isQuiet.current;
      isQuiet.current = false;
      return wasQuiet ? '' : textOf(count);
    },
  };
}
