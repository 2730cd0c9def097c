import { Text, View } from 'react-native';

import { fittedSize, textWidth } from '../pieces/fittedSize';
import { points, posterStyles } from '../pieces/posterStyles';
import type { PosterFigure } from '../PosterContent';

const UNIT_SIZE = 10;
const PADDING = 6;
const LARGEST = 16;
/** Long places rather end in an ellipsis. */
const SMALLEST = 11.5;

type Props = {
  figures: PosterFigure[];
  /** Of the whole row */
  width: number;
  valueColor: string;
  labelColor: string;
  lineColor: string;
};

/** Figures above what they are called, side by side. */
export const DetailRow = ({ figures, width, valueColor, labelColor, lineColor }: Props) => (
  <View style={styles.row}>
    {figures.map(({ label, value, unit }, index) => {
      const column = width / figures.length;
      const room = column - 2 * PADDING - textWidth(unit) * UNIT_SIZE;
      const fontSize = Math.max(SMALLEST, fittedSize(value, { fontSize: LARGEST, width: room }));
      return (
        <View
          key={index}
          style={[
            styles.figure,
            { width: points(column) },
            index > 0 && { borderLeftWidth: 1, borderLeftColor: lineColor },
          ]}
        >
          <Text numberOfLines={1} style={[styles.value, { fontSize: points(fontSize), color: valueColor }]}>
            {value}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
          <Text numberOfLines={1} style={[styles.label, { color: labelColor }]}>
            {label}
          </Text>
        </View>
      );
    })}
  </View>
);

const styles = posterStyles({
  row: { flexDirection: 'row' },
  figure: { alignItems: 'center', gap: 5, paddingHorizontal: PADDING },
  value: { lineHeight: 22, fontWeight: 'bold' },
  unit: { fontSize: UNIT_SIZE, fontWeight: 'normal' },
  label: { fontSize: 12 },
});
