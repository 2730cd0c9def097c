/*
 * Lays out a row in two steps: figureColumns turns all figures into one column entry each, then
 * each entry sizes its column and is spread into the FittedText that draws the value. The caller
 * must pass the real width of the row, because nothing is measured on screen.
 */
import { Text, View } from 'react-native';

import { figureColumns } from '../pieces/figureColumns';
import { FittedText, UNIT_SIZE } from '../pieces/FittedText';
import { points, posterStyles } from '../pieces/posterStyles';
import type { PosterFigure } from '../PosterContent';

const GAP = 20;

type Props = {
  figures: PosterFigure[];
  /** The width of the whole row */
  width: number;
  valueColor: string;
  /** Without these two the row is for a dark background. */
  labelColor?: string;
  lineColor?: string;
};

/** Facts side by side, each with its label below. */
export function DetailRow({
  figures,
  width,
  valueColor,
  labelColor = '#fff',
  lineColor = 'rgba(255, 255, 255, 0.25)',
}: Props) {
  // The gap here must be the one in styles.row, so both use GAP.
  const row = { width, fontSize: 19, smallest: 14, labelSize: 12, unitSize: UNIT_SIZE, gap: GAP };
  const columns = figureColumns(figures, row);
  return (
    <View style={styles.row}>
      {figures.map(({ label, value, unit }, index) => (
        <View key={index} style={[styles.figure, { width: points(columns[index].width) }]}>
          {index > 0 && <View style={[styles.line, { backgroundColor: lineColor }]} />}
          <FittedText
            text={value}
            unit={unit}
            smallest={11.5}
            {...columns[index]}
            style={[styles.value, { color: valueColor }]}
          />
          <Text numberOfLines={1} style={[styles.label, { color: labelColor }]}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The line hangs at -20 / 2 = -10, the middle of the gap to its left. The fixed lineHeight of
 * value overrides the one from FittedText, so labels stay level when values differ in size.
 */
const styles = posterStyles({
  row: { flexDirection: 'row', gap: GAP },
  figure: { alignItems: 'center', gap: 4 },
  line: { position: 'absolute', left: -GAP / 2, top: 4, bottom: 2, width: 1 },
  value: { lineHeight: 25, fontWeight: 'bold' },
  label: { fontSize: 12 },
});
