import { Children, type ReactNode } from 'react';

import { ScrollView } from '../../core/theme/ScrollView';
import { heightOfRows } from './heightOfRows';

type Props = {
  /** The greatest height that the rows may take. */
  room: number;
  /** The height of each row. */
  rowHeight: number;
  children: ReactNode;
};

/** Rows to choose from, in a sheet or a panel. If they don't all fit, half a row at the end shows that there are more. */
export const ChoiceRows = ({ room, rowHeight, children }: Props) => (
  <ScrollView bounces={false} style={{ maxHeight: heightOfRows(Children.count(children), rowHeight, room) }}>
    {children}
  </ScrollView>
);
