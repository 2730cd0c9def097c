import { useContext, useRef, useState } from 'react';

import { PagePlaceContext } from './pagePlace';

/** A part of a detail that folds. Folded away, it leaves the broker where he was when he opened it. */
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
