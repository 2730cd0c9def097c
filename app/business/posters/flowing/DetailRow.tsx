import { Text, View } from 'react-native';

import { FittedText } from '../pieces/FittedText';
import { points, posterStyles } from '../pieces/posterStyles';
import type { PosterFigure } from '../PosterContent';

const PADDING = 6;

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
      return (
        <View
          key={index}
          style={[
            styles.figure,
            { width: points(column) },
            index > 0 && { borderLeftWidth: 1, borderLeftColor: lineColor },
          ]}
        >
          <FittedText
            text={value}
            unit={unit}
            fontSize={16}
            smallest={11.5}
            width={column - 2 * PADDING}
            style={[styles.value, { color: valueColor }]}
          />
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
  label: { fontSize: 12 },
});
