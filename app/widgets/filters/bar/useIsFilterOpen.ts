import { useState } from 'react';

import { useAppEvent } from '../../../core/events';

/** Whether a panel of a filter bar lies over the list. */
export function useIsFilterOpen() {
  const [isOpen, setIsOpen] = useState(false);
  useAppEvent('open', () => setIsOpen(true));
  useAppEvent('close', () => setIsOpen(false));
  return isOpen;
}
