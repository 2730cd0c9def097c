/*
 * Draws rows of one height at absolute places inside a scroll view, and lets a row that is held be
 * dragged to another place. `useDragSort` keeps the order, the held key and the top of the held
 * row in shared values, which each cell reads in its animated style, so rows make way during a
 * drag without being drawn again by React. A cell's pan gesture calls `lift`, `move` and `drop` in
 * that order, and `drop` passes the keys to `onSorted` if their order has changed.
 */
import { type ReactNode, useDeferredValue, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { forgetTouch } from '../../../core/native/touch/doubleTaps';
import { scrollsByClock } from '../../../core/native/touch/scrollsByClock';
import { scrollsByTouch } from '../../../core/native/touch/scrollsByTouch';
import { colors, shadow } from '../../../core/theme/theme';
import { ScreenBoundary } from '../../page/failures/ScreenBoundary';
import { useDragEnd } from './useDragEnd';
import { type DragSort, useDragSort } from './useDragSort';

/**
 * In ms. A finger that moves on before this scrolls the list instead of lifting the row.
 */
const HOLD = 600;
const GLIDE = { duration: 200 };

type Props<Row> = {
  rows: readonly Row[];
  /**
   * Must be unique, not empty and free of commas. `useDragSort` joins the keys with commas and
   * splits them again, and an empty held key means that no row is dragged.
   */
  rowKey: (row: Row) => string;
  /**
   * Rows get exactly this height, since places are reckoned from it: at 60, a row dragged to a top
   * of 130 goes to place 2.
   */
  rowHeight: number;
  /** Fixed rows keep their place and can't be dragged. */
  isFixed: (row: Row) => boolean;
  renderRow: (row: Row, index: number) => ReactNode;
  onPress: (row: Row) => void;
  /** Called with the keys in their new order. */
  onSorted: (keys: string[]) => void;
  /** Shown above the rows, and scrolls with them. */
  header?: ReactNode;
};

/** A list whose rows are sorted by hand: hold one with a finger or the mouse, and drag it. */
export function SortableList<Row>({ rowKey, rowHeight, isFixed, header, ...props }: Props<Row>) {
  const { renderRow, onPress, onSorted } = props;
  // A copy of the prop, so that the rows on screen can stay the same during a drag while the prop
  // changes.
  const [rows, setRows] = useState(props.rows);
  const fixed = rows.filter(isFixed).map(rowKey);
  const keys = rows.map(rowKey);
  const drag = { keys, fixed, rowHeight, onSorted };
  const { sort, scroller, onScroll, isDragging } = useDragSort(drag);
  // What is loaded meanwhile waits until the finger is lifted, or the row under it could go.
  if (!isDragging && rows !== props.rows) setRows(props.rows);
  // First draws only the rows that fill the page; the others follow right after.
  const { height } = useWindowDimensions();
  // In a window 800 high with rows of 60, the first 14 come at once. The view around them has its
  // full height from the start, so the length of the list doesn't jump.
  const shown = useDeferredValue(rows.length, Math.ceil(height / rowHeight));

  return (
    <Animated.ScrollView
      ref={scroller}
      onScroll={onScroll}
      scrollEnabled={!isDragging}
      scrollsToTop={scrollsByClock}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onResponderGrant={forgetTouch}
    >
      {header}
      <View style={{ height: rows.length * rowHeight }}>
        {rows.slice(0, shown).map((row, index) => (
          <Cell
            key={rowKey(row)}
            id={rowKey(row)}
            index={index}
            height={rowHeight}
            sort={sort}
            isFixed={isFixed(row)}
            onPress={() => onPress(row)}
          >
            <ScreenBoundary part="row">{renderRow(row, index)}</ScreenBoundary>
          </Cell>
        ))}
      </View>
    </Animated.ScrollView>
  );
}

type CellProps = {
  id: string;
  index: number;
  height: number;
  sort: DragSort;
  isFixed: boolean;
  onPress: () => void;
  children: ReactNode;
};

function Cell({ id, index, height, sort, isFixed, onPress, children }: CellProps) {
  const { order, held, latest, heldTop, lift, move, drop } = sort;
  const { noteEnd, isClick } = useDragEnd();

  const pan = usePanGesture({
    enabled: !isFixed,
    maxPointers: 1,
    activateAfterLongPress: HOLD,
    // `absoluteY` is measured in the window and tells how near the finger is to an edge;
    // `translationY` below is the way it has gone, which moves the row.
    onActivate: ({ absoluteY }) => lift(id, absoluteY),
    onUpdate: ({ translationY, absoluteY }) => move(id, translationY, absoluteY),
    onDeactivate: () => {
      // Noted for `isClick`, which ignores a press within 100 ms after the gesture.
      noteEnd();
      drop(id);
    },
  });

  const place = useAnimatedStyle(() => {
    const isHeld = held.get() === id;
    // The order is set in an effect, after drawing, so a new row may not be in it yet. Until then
    // its `index` places it.
    const known = order.get().indexOf(id);
    const top = (known < 0 ? index : known) * height;
    // The held row takes `heldTop` without animation and so sticks to the finger. Once let go, it
    // glides from there to its place, still above the others because `latest` keeps its key.
    return {
      zIndex: latest.get() === id ? 1 : 0,
      // Reanimated drops 'none' on phones, where the row would keep its shadow.
      boxShadow: isHeld ? shadow : [],
      transform: [
        { translateY: isHeld ? heldTop.get() : withTiming(top, GLIDE) },
        { scale: withTiming(isHeld ? 1.02 : 1, GLIDE) },
      ],
    };
  });

  return (
    <GestureDetector gesture={pan}>
      <Animated.View {...scrollsByTouch} style={[styles.cell, { height }, place]}>
        <Pressable
          role="button"
          onPress={() => isClick() && onPress()}
          style={({ pressed }) => [styles.content, isFixed && styles.fixed, pressed && styles.pressed]}
        >
          {children}
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Cells all start at the top of the view and are moved down by `translateY`. Their opaque
 * background hides the rows that a dragged one passes over.
 */
const styles = StyleSheet.create({
  cell: { position: 'absolute', left: 0, right: 0 },
  content: {
    flex: 1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.surface,
  },
  fixed: { backgroundColor: '#F8F9FC' },
  pressed: { backgroundColor: colors.page },
});
