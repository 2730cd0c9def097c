import { Children, type ReactNode } from 'react';

import { ScrollView } from '../../core/theme/ScrollView';
import { heightOfRows } from './heightOfRows';

type Props = {
  /** The greatest height that the rows may take. */
  room: number;
  /** The height of each row. */
  rowHeight: number;
  /** Space after the last row. It shows only once he has scrolled there, or else it would cut the rows. */
  below?: number;
  children: ReactNode;
};

/** Rows to choose from, in a sheet or a panel. If they don't all fit, half a row at the end shows that there are more. */
export const ChoiceRows = ({ room, rowHeight, below, children }: Props) => (
  <ScrollView
    bounces={false}
    style={{ maxHeight: heightOfRows(Children.count(children), rowHeight, room) }}
    contentContainerStyle={{ paddingBottom: below }}
  >
    {children}
  </ScrollView>
);
