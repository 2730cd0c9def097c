import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  type HostInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { forgetTouch } from '../../core/native/touch/doubleTaps';
import { scrollsByClock } from '../../core/native/touch/scrollsByClock';
import { colors } from '../../core/theme/theme';
import { ScreenBoundary } from '../page/failures/ScreenBoundary';
import { FrontContext } from '../page/front/useIsFront';
import { PullToRefresh } from './pulling/PullToRefresh';
import { Cell } from './scrolling/Cell';
import { useHeld } from './scrolling/HeldLists';
import { noticePlace, RestBehind } from './scrolling/RestBehind';
import { isAtTop, useKeptPlace } from './scrolling/useKeptPlace';
import { useScrollReport } from './scrolling/useScrollReport';

export type ListHandle = { scrollToStart: (animated?: boolean) => void };

type RowKey<Row> = keyof Row | ((row: Row, index: number) => string);

export type ListViewProps<Row> = {
  /** Tells lists apart. Another one starts at its top. */
  id?: string;
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactNode;
  /** The field that tells rows apart, or a function that makes a key for a row. */
  rowKey?: RowKey<Row>;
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
  /** Called as often, and after new rows, with the places of the first and the last row in sight. */
  onSight?: (first: number, last: number, isAtTop: boolean) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
  /** The view that all of it stands in. */
  frame?: Ref<HostInstance>;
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
  id,
  rows,
  renderRow,
  rowKey,
  header,
  footer,
  empty,
  ref,
  frame,
  ...props
}: ListViewProps<Row>) {
  const { separator, onPull, isPulled = false, loadedAt, onEnd, onScroll, onSight, style, ...others } = props;
  const { contentContainerStyle, ...scrolling } = others;
  const list = useRef<FlashListRef<Row>>(null);
  const report = useScrollReport(onScroll);
  const offset = useRef(0);
  const look = useScrollReport(() => {
    if (!list.current || !rows.length) return;
    const { startIndex, endIndex } = list.current.computeVisibleIndices();
    // There is no row where he was, until a list that has become shorter has moved to its end.
    if (startIndex >= 0) onSight?.(startIndex, endIndex, isAtTop(offset.current));
  });
  const lookAgain = useEffectEvent(() => {
    // An empty list has nothing to tell, and would only delay what the first rows tell. It is at its top again.
    if (rows.length) look(0);
    else offset.current = 0;
  });
  useEffect(() => lookAgain(), [rows]);
  const { following, noteOffset } = useKeptPlace(list, !rows.length, id);
  const keys = keysOf(rows, rowKey);
  const held = useHeld();
  const isFrontPage = useContext(FrontContext);

  // Behind another screen there may be no list to scroll. Then it scrolls when it is back.
  const isStartDue = useRef(false);
  function scrollToStart(animated = true) {
    if (list.current) list.current.scrollToOffset({ offset: 0, animated });
    else isStartDue.current = true;
  }
  useImperativeHandle(ref, () => ({ scrollToStart }));
  // Another list may have its rows at once, from the cache.
  const shown = useRef(id);
  const start = useEffectEvent(() => scrollToStart(false));
  useEffect(() => {
    if (shown.current !== id) start();
    shown.current = id;
  }, [id]);
  // Uses only refs, and so stays the same. With a new one at each drawing, the list would be missing for a moment, just
  // when `useKeptPlace` needs it.
  function attach(handle: FlashListRef<Row> | null) {
    list.current = handle;
    if (handle) noticePlace(handle);
    if (!handle || !isStartDue.current) return;
    isStartDue.current = false;
    handle.scrollToOffset({ offset: 0, animated: false });
  }

  return (
    <View ref={frame} style={[styles.list, style]}>
      <RestBehind>
        <FlashList
          {...scrolling}
          {...held}
          keyboardShouldPersistTaps="handled"
          onResponderGrant={forgetTouch}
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
          CellRendererComponent={Cell}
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
          onScroll={({ nativeEvent: { contentOffset } }) => {
            offset.current = contentOffset.y;
            noteOffset(contentOffset.y);
            report(contentOffset.y);
            look(contentOffset.y);
          }}
          maintainVisibleContentPosition={following}
          showsVerticalScrollIndicator={false}
          nestedScrollEnabled
          // An iPhone's clock may only mean one: not the list of another tab, nor one within a scrolling page.
          scrollsToTop={scrollsByClock && isFrontPage && !held}
          // The value for phones. In browsers it would be twice as much.
          drawDistance={250}
        />
      </RestBehind>
    </View>
  );
}

export const keyOf = <Row,>(row: Row, rowKey: RowKey<Row>, index = -1) =>
  typeof rowKey === 'function' ? rowKey(row, index) : row[rowKey];

/**
 * The same record may come twice, since rows move from page to page while the
 * broker reads. Their keys must differ.
 */
function keysOf<Row>(rows: readonly Row[], rowKey?: RowKey<Row>) {
  const taken = new Set<string>();
  return rows.map((row, index) => {
    const key = String((rowKey && keyOf(row, rowKey, index)) ?? index);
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
