import { useState } from 'react';

import { useAppEvent } from '../../../core/events';

/** Whether a panel of any filter bar is open. */
export function useIsFilterOpen() {
  const [isOpen, setIsOpen] = useState(false);
  useAppEvent('open', () => setIsOpen(true));
  useAppEvent('close', () => setIsOpen(false));
  return isOpen;
}
