import type { PropsWithChildren } from 'react';

import { NeededParameters } from '../widgets/page/failures/NeededParameters';
import { ScreenBoundary } from '../widgets/page/failures/ScreenBoundary';

type Props = PropsWithChildren<{ route: { name: string; params?: object }; needs?: readonly string[] }>;

/** Wraps every screen, so that one that crashes or lacks parameters can't harm the others. */
export const ScreenLayout = ({ route, needs, children }: Props) => (
  <ScreenBoundary>
    <NeededParameters route={route} needs={needs}>
      {children}
    </NeededParameters>
  </ScreenBoundary>
);
