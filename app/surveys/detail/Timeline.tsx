/*
 * Draws any paged query as a timeline. The caller owns the query and says through `lineOf` how a
 * row reads; the list calls it for each row it renders. A ref passed in goes straight to the paged
 * list, which lets the caller refresh it.
 */
import type { Ref } from 'react';
import { StyleSheet, Text } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { colors, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import { PagedList } from '../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { TimelineItem } from '../../widgets/lists/TimelineItem';
import type { Pages } from '../../widgets/lists/usePages';

/**
 * `Row` ties the query to `lineOf`, so a caller's mapping is checked against the rows of its own
 * query.
 */
type Props<Row> = {
  query: Pages<Row>;
  lineOf: (row: Row) => { content: string; notes: string[] };
  ref?: Ref<PagedListHandle>;
};

/**
 * The comma in `<Row,>` is needed in a .tsx file, where `<Row>` alone would be read as a JSX tag.
 */
export const Timeline = <Row,>({ query, lineOf, ref }: Props<Row>) => (
  <PagedList
    ref={ref}
    query={query}
    countText={null}
    endText=""
    renderRow={(row) => {
      const { content, notes } = lineOf(row);
      return (
        <TimelineItem>
          <Text numberOfLines={20} style={styles.content}>
            {content}
          </Text>
          <Text style={styles.notes}>{joined(notes, '\u2003')}</Text>
        </TimelineItem>
      );
    }}
    {...dragHidesKeyboard}
  />
);

const styles = StyleSheet.create({
  content: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  notes: { marginTop: 4, fontSize: text.small, color: colors.faint },
});
