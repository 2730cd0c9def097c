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
  /** The field that tells rows apart, or what makes a key of a row. */
  rowKey?: keyof Row | ((row: Row, index: number) => string);
  /** Stands above the first row and scrolls with the rows. */
  header?: ReactNode;
  footer?: ReactNode;
  /** In the place of rows while there are none. */
  empty?: ReactNode;
  /** Hairlines between the rows. */
  separator?: boolean;
  onPull?: () => void;
  isPulled?: boolean;
  loadedAt?: number;
  onEnd?: () => void;
  /** Hears where the list stands, five times a second at most. */
  onScroll?: (offset: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
} & Pick<
  ScrollViewProps,
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
  | 'keyboardShouldPersistTaps'
  | 'keyboardDismissMode'
  | 'onTouchMove'
  | 'contentContainerStyle'
>;

/** The list under every list of the app. It holds only the rows near the broker's eyes. */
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

  // A list that rests behind another screen goes there when it is back.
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
          contentContainerStyle={[!rows.length && styles.filling, contentContainerStyle]}
          ref={attach}
          data={rows}
          renderItem={({ item, index }) =>
            // While new rows arrive, the list may already ask for them. The key gives each record a row of its
            // own: a used one would still be opened, or show another's picture.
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
            // A list that stands in a page is pulled with it.
            onPull && !held ? (
              <PullToRefresh refreshing={isPulled} onRefresh={onPull} loadedAt={loadedAt} />
            ) : undefined
          }
          onEndReached={onEnd}
          // Early enough that a flung list seldom has to wait.
          onEndReachedThreshold={1}
          onScroll={({ nativeEvent }) => report(nativeEvent.contentOffset.y)}
          // New rows at the top are what a refresh is for: the list must not hold on to the old ones.
          maintainVisibleContentPosition={{ disabled: true }}
          showsVerticalScrollIndicator={false}
          nestedScrollEnabled
          // As on phones; browsers would draw twice as many rows out of sight.
          drawDistance={250}
        />
      </RestBehind>
    </View>
  );
}

/** Rows move between pages while the broker reads, so the same one may come twice. Its key must not. */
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

/** Whatever breaks in a row breaks inside its boundary. */
const Row = ({ draw }: { draw: () => ReactNode }) => draw();

const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  filling: { flexGrow: 1 },
  // In a page the rest of the list may still lie below the window.
  empty: { minHeight: 260 },
  // A little above the middle.
  middle: { flexGrow: 1, paddingBottom: 80 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
