import type { ReactNode } from 'react';

import { HeldContext } from './HeldContext';

type Props = { isHeld: boolean; children: ReactNode };

/** Lists that stand in a page. While they are held, a finger on them moves the page. */
export const HeldLists = ({ isHeld, children }: Props) => (
  <HeldContext value={isHeld}>{children}</HeldContext>
);
