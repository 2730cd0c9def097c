import type { PropsWithChildren } from 'react';

import { NeededParameters } from '../widgets/page/failures/NeededParameters';
import { ScreenBoundary } from '../widgets/page/failures/ScreenBoundary';

type Props = PropsWithChildren<{ route: { name: string; params?: object }; needs?: readonly string[] }>;

/** What stands around every screen: it can break or be opened wrongly without harm to the others. */
export const ScreenLayout = ({ route, needs, children }: Props) => (
  <ScreenBoundary>
    <NeededParameters route={route} needs={needs}>
      {children}
    </NeededParameters>
  </ScreenBoundary>
);
