import { useContext, useRef, useState } from 'react';

import { PagePlaceContext } from './pagePlace';

/** For a section that unfolds. Folding it scrolls back to where the broker was when he unfolded it. */
export function useReturningFold() {
  const place = useContext(PagePlaceContext);
  const [isOpen, setIsOpen] = useState(false);
  const before = useRef(0);
  return {
    isOpen,
    fold(open: boolean) {
      if (open) before.current = place?.offset() ?? 0;
      else place?.scrollTo(before.current);
      setIsOpen(open);
    },
  };
}
