import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/theme/theme';
import { ScreenBoundary } from '../page/failures/ScreenBoundary';
import { PullToRefresh } from './pulling/PullToRefresh';
import { useHeld } from './scrolling/HeldLists';
import { noticePlace, RestBehind } from './scrolling/RestBehind';
import { useScrollReport } from './scrolling/useScrollReport';

export type ListHandle = { scrollToStart: (animated?: boolean) => void };

export type ListViewProps<Row> = {
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactNode;
  /** The field that tells rows apart, or a function that makes a key for a row. */
  rowKey?: keyof Row | ((row: Row, index: number) => string);
  /** Shown above the first row, and scrolls with the rows. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Shown while there are no rows. */
  empty?: ReactNode;
  /** Hairlines between the rows. */
  separator?: boolean;
  onPull?: () => void;
  isPulled?: boolean;
  loadedAt?: number;
  onEnd?: () => void;
  /** Called with the scroll position, at most five times a second. */
  onScroll?: (offset: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
} & Pick<
  ScrollViewProps,
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
  | 'keyboardDismissMode'
  | 'onTouchMove'
  | 'contentContainerStyle'
>;

/** What all lists of the app are made of. It draws only the rows near the visible ones. */
export function ListView<Row>({
  rows,
  renderRow,
  rowKey,
  header,
  footer,
  empty,
  ref,
  ...props
}: ListViewProps<Row>) {
  const { separator, onPull, isPulled = false, loadedAt, onEnd, onScroll, style, ...others } = props;
  const { contentContainerStyle, ...scrolling } = others;
  const list = useRef<FlashListRef<Row>>(null);
  const report = useScrollReport(onScroll);
  const keys = keysOf(rows, rowKey);
  const held = useHeld();

  // Behind another screen there may be no list to scroll. Then it scrolls when it is back.
  const isStartDue = useRef(false);
  useImperativeHandle(ref, () => ({
    scrollToStart(animated = true) {
      if (list.current) list.current.scrollToOffset({ offset: 0, animated });
      else isStartDue.current = true;
    },
  }));
  function attach(handle: FlashListRef<Row> | null) {
    list.current = handle;
    if (handle) noticePlace(handle);
    if (!handle || !isStartDue.current) return;
    isStartDue.current = false;
    handle.scrollToOffset({ offset: 0, animated: false });
  }

  return (
    <View style={[styles.list, style]}>
      <RestBehind>
        <FlashList
          {...scrolling}
          {...held}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[!rows.length && styles.filling, contentContainerStyle]}
          ref={attach}
          data={rows}
          renderItem={({ item, index }) =>
            // While new rows arrive, the list may already ask for them. The key builds each
            // record anew: a reused row would stay unfolded, or show another record's picture.
            item === undefined ? null : (
              <ScreenBoundary key={keys[index]} part="row">
                <Row draw={() => renderRow(item, index)} />
              </ScreenBoundary>
            )
          }
          keyExtractor={(_row, index) => keys[index]}
          ListHeaderComponent={header ? <>{header}</> : null}
          ListFooterComponent={footer ? <>{footer}</> : null}
          ListEmptyComponent={
            empty ? <View style={[styles.empty, !held && styles.middle]}>{empty}</View> : null
          }
          ItemSeparatorComponent={separator ? Separator : null}
          refreshControl={
            // A list within a scrolling page is pulled down with the page.
            onPull && !held ? (
              <PullToRefresh refreshing={isPulled} onRefresh={onPull} loadedAt={loadedAt} />
            ) : undefined
          }
          onEndReached={onEnd}
          // Loads early enough that a fast scroll seldom has to wait.
          onEndReachedThreshold={1}
          onScroll={({ nativeEvent }) => report(nativeEvent.contentOffset.y)}
          // By default new rows at the top would be added out of sight. After a refresh they have to show.
          maintainVisibleContentPosition={{ disabled: true }}
          showsVerticalScrollIndicator={false}
          nestedScrollEnabled
          // The value for phones. In browsers it would be twice as much.
          drawDistance={250}
        />
      </RestBehind>
    </View>
  );
}

/**
 * The same record may come twice, since rows move from page to page while the
 * broker reads. Their keys must differ.
 */
function keysOf<Row>(rows: readonly Row[], rowKey: ListViewProps<Row>['rowKey']) {
  const taken = new Set<string>();
  return rows.map((row, index) => {
    const value = typeof rowKey === 'function' ? rowKey(row, index) : rowKey && row[rowKey];
    const key = String(value ?? index);
    const unique = taken.has(key) ? `${key} ${index}` : key;
    taken.add(unique);
    return unique;
  });
}

/** Draws a row inside its `ScreenBoundary`, which catches only what breaks below it. */
const Row = ({ draw }: { draw: () => ReactNode }) => draw();

const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  filling: { flexGrow: 1 },
  // In a scrolling page the lower part of the list may lie below the window.
  empty: { minHeight: 260 },
  // A little above the middle.
  middle: { flexGrow: 1, paddingBottom: 80 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
