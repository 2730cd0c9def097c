import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { columnWidth } from '../../core/theme/columnWidth';
import { colors } from '../../core/theme/theme';

type GridProps = PropsWithChildren<{ border?: boolean; style?: StyleProp<ViewStyle> }>;
type Alignment = { start?: boolean; center?: boolean; end?: boolean; stretch?: boolean };

type RowProps = GridProps &
  Alignment & {
    nowrap?: boolean;
    height?: number;
    separator?: boolean;
  };

type ColProps = GridProps &
  Omit<Alignment, 'stretch'> & {
    /** How many of the row's twelve columns the cell takes. */
    span?: number;
    nowrap?: boolean;
    marginTop?: number;
  };

export function Row({ nowrap, height, separator, border, style, children, ...alignment }: RowProps) {
  const line = separator ? styles.separator : border && outline('#fff000');
  const { stretch, start, center, end } = alignment;
  const alignItems = stretch && !(start || center || end) ? 'stretch' : placeOf(alignment);
  return (
    <View style={[styles.cells, !nowrap && styles.wrapping, line, { alignItems, height }, style]}>
      {children}
    </View>
  );
}

export function Col({ span = 12, nowrap, marginTop, border, style, children, ...alignment }: ColProps) {
  const cell: ViewStyle = { width: columnWidth(12 / span), justifyContent: placeOf(alignment), marginTop };
  return (
    <View
      style={[styles.cells, styles.cell, !nowrap && styles.wrapping, cell, border && outline('red'), style]}
    >
      {children}
    </View>
  );
}

const GridBox = ({ border, style, children }: GridProps) => (
  <View style={[styles.grid, border && outline('#00ff37'), style]}>{children}</View>
);

/** Lays out forms and details in rows of twelve columns. New screens use `FormRows` and `FactTable`. */
export const Grid = Object.assign(GridBox, { Row, Col });

/** If several flags are set, the first of this order counts. */
const placeOf = ({ start, center, end }: Alignment) =>
  (start && 'flex-start') || (center && 'center') || (end && 'flex-end') || 'flex-start';

const outline = (borderColor: string) => ({ borderWidth: StyleSheet.hairlineWidth, borderColor });

const styles = StyleSheet.create({
  grid: { width: '100%', alignItems: 'stretch' },
  cells: { flexDirection: 'row', paddingHorizontal: 7.5 },
  // A single line fills the row's height, so that cells can be aligned to its middle or end.
  wrapping: { flexWrap: 'wrap', alignContent: 'stretch' },
  cell: { flexGrow: 0, flexShrink: 0, overflow: 'hidden' },
  separator: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
});
