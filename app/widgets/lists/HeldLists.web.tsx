import type { ReactNode } from 'react';

import { HeldContext } from './HeldContext';

type Props = { isHeld: boolean; children: ReactNode };

/**
 * A browser would give the finger to nobody if the lists themselves were told not to scroll. So they are kept from
 * it by style alone.
 */
export const HeldLists = ({ isHeld, children }: Props) => (
  <HeldContext value={false}>
    <style href="held-lists" precedence="default">
      {'.held-lists * { overflow-y: hidden !important; }'}
    </style>
    <div className={isHeld ? 'held-lists' : ''} style={box}>
      {children}
    </div>
  </HeldContext>
);

const box = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;
