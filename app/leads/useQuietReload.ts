import { useRef } from 'react';

import type { Pages } from '../widgets/lists/usePages';

/** Shows how many rows a list has found, but not after a reload that the broker didn't ask for. */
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
