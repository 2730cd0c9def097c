/*
 * Shows the types of a material beside a paged list, and a choice in the column changes the type
 * that the list asks for. The list may have several columns: items are grouped into rows for
 * PagedList, while the query goes on counting single items, so positions are converted between the
 * two. The caller draws each item.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { columnWidth } from '../../core/theme/columnWidth';
import { colors, space } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import type { CardReplies } from '../../domain/replies/brokers/cards';
import type { RowOf, Sent } from '../../domain/replies/replies';
import { useRecord } from '../../widgets/details/useRecord';
import { PagedList } from '../../widgets/lists/PagedList';
import type { Sight } from '../../widgets/lists/paging/loadedList';
import { usePages } from '../../widgets/lists/usePages';
import { TypeColumn } from './TypeColumn';

/**
 * Limits the paths to those listed in CardReplies, so that a mistyped one doesn't compile.
 */
type TypesPath = Extract<keyof CardReplies, `/openapi/${string}`>;
type MaterialPath = Extract<keyof CardReplies, `/security/moments/${string}`>;

type Props<P extends MaterialPath> = {
  typesPath: TypesPath;
  path: P;
  /** If missing, the server decides. */
  pageSize?: number;
  columns?: number;
  draw: (item: RowOf<P>) => ReactNode;
};

/** A kind of material: its types at the left, and a list for the chosen type. */
export function AssistantTab<P extends MaterialPath>({
  typesPath,
  path,
  pageSize,
  columns = 1,
  draw,
}: Props<P>) {
  const [type, setType] = useState('');
  const { record, retry } = useRecord(typesPath, {});
  const types = listOf(record);
  // The cast is needed because the fields can't be checked while P is still open.
  const query = usePages({ path, fields: { momentsTypeEnum: type, pageSize } as Sent<P> });

  /** Reloading the list also reloads the types if they are missing. */
  const withTypes = (load: () => void) => () => {
    load();
    // An empty list counts as missing too, so the types are asked for again after a failure as
    // well as after an empty reply.
    if (!types.length) retry();
  };
  const shown = {
    ...query,
    rows: inRows(query.rows, columns),
    // Turns rows into items. With three columns, rows 1 to 2 become items 3 to 8: 1 * 3 and 2 * 3
    // + 2. If the last row isn't full, the end lies beyond the last item.
    see: ({ first, last }: Sight<never>) =>
      query.see({ first: first * columns, last: last * columns + columns - 1 }),
    refresh: withTypes(query.refresh),
    pull: withTypes(query.pull),
  };

  return (
    <View style={styles.tab}>
      <TypeColumn types={types} chosen={type} onChoose={setType} />
      <View style={styles.list}>
        <PagedList
          query={shown}
          renderRow={(items) => (
            <View style={styles.row}>
              {items.map((item, index) => (
                <View key={index} style={{ width: columnWidth(columns) }}>
                  {draw(item)}
                </View>
              ))}
            </View>
          )}
          contentContainerStyle={styles.rows}
        />
      </View>
    </View>
  );
}

/**
 * Seven items in three columns give three rows, the last with one item; no items give no rows.
 * There must be at least one column.
 */
const inRows = <Item,>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );

const styles = StyleSheet.create({
  tab: { flex: 1, flexDirection: 'row' },
  list: { flex: 3, backgroundColor: colors.surface },
  row: { flexDirection: 'row' },
  rows: { padding: space.tiny },
});
