import type { ReactElement } from 'react';

import { routeTable } from '../routes';
import { NeededParameters } from '../widgets/page/failures/NeededParameters';
import { ScreenBoundary } from '../widgets/page/failures/ScreenBoundary';

type Layout = { route: { name: string; params?: object }; children: ReactElement };

/** What stands around every screen: it can break or be opened wrongly without harm to the others. */
export const screenLayout = ({ route, children }: Layout) => (
  <ScreenBoundary>
    <NeededParameters route={route} needs={routeTable[route.name]?.needs}>
      {children}
    </NeededParameters>
  </ScreenBoundary>
);
