import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { screen } from '../../core/native/metrics';

type Props = {
  watermark?: string;
  itemWidth?: number;
  itemHeight?: number;
  /** In degrees. */
  rotateZ?: number;
  watermarkTextStyle?: StyleProp<TextStyle>;
  /** Over the children instead of under them. */
  foreground?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Tiles a text over its children, or under them. Touches go through it. */
export function Watermark({ watermark, foreground = false, style, children, ...tile }: Props) {
  const tiling = !!watermark && <Tiling text={watermark} {...tile} />;
  // Both places always exist, so that React doesn't build the children anew when the text changes sides.
  return (
    <View style={[styles.outer, style]}>
      {!foreground && tiling}
      {children}
      {foreground && tiling}
    </View>
  );
}

type TilingProps = { text: string } & Pick<
  Props,
  'itemWidth' | 'itemHeight' | 'rotateZ' | 'watermarkTextStyle'
>;

function Tiling({ text, itemWidth = 160, itemHeight = 100, rotateZ = -45, watermarkTextStyle }: TilingProps) {
  const { cellWidth, cells, rows } = tilesFor(itemWidth, itemHeight);
  const cell = { width: cellWidth, height: itemHeight, transform: [{ rotateZ: `${rotateZ}deg` }] };
  const shift = (row: number) => (row % 2 ? { marginLeft: cellWidth - 60 } : { marginRight: 70 });

  return (
    <View aria-hidden style={styles.tiling}>
      {numbers(rows).map((row) => (
        <View key={row} style={[styles.row, { height: itemHeight }, shift(row)]}>
          {numbers(cells).map((column) => (
            <View key={column} style={[styles.cell, cell]}>
              <Text style={[styles.text, watermarkTextStyle]}>{text}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

type Size = { width: number; height: number };

const numbers = (count: number) => [...Array(count).keys()];

/** Narrow screens get narrower cells, and twice as many as fit: the rows are shifted against each other. */
export function tilesFor(itemWidth: number, itemHeight: number, { width, height }: Size = screen) {
  const isWide = width / itemWidth >= 3;
  const cellWidth = isWide ? itemWidth : Math.floor(itemWidth / 1.1);
  const fitting = Math.floor(width / cellWidth);
  return {
    cellWidth,
    cells: fitting >= 3 ? fitting : Math.floor((2 * width) / cellWidth),
    rows: Math.floor(height / itemHeight),
  };
}

const styles = StyleSheet.create({
  outer: { flex: 1, overflow: 'hidden' },
  tiling: {
    ...StyleSheet.absoluteFill,
    // A browser would let the broker scroll to tiles that stand out, and move the whole page.
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  row: { width: screen.width, flexDirection: 'row', overflow: 'hidden' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 24, color: '#030303' },
});
