import type { PosterFigure } from '../PosterContent';
import { SAFE, textWidth } from './fitText';

type Row = {
  width: number;
  /** The largest size of the values. */
  fontSize: number;
  /** The smallest size. Values that don't fit then are cut. */
  smallest?: number;
  labelSize: number;
  unitSize: number;
  gap: number;
};

/** Chinese characters look larger than digits of the same size, so they are drawn smaller. */
const OPTICAL = 0.84;
const sizeOf = ({ value }: PosterFigure) => (/^[\u2E80-\uFFFF]/.test(value) ? OPTICAL : 1);

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

/** Divides a row among several facts: each gets the room that it needs, and an equal part of the rest. */
export function figureColumns(figures: PosterFigure[], row: Row) {
  const room = row.width - row.gap * (figures.length - 1);
  const values = figures.map((figure) => (textWidth(figure.value) * sizeOf(figure)) / SAFE);
  const units = figures.map(({ unit }) => textWidth(unit && ' ' + unit) * row.unitSize);
  const fontSize = Math.max(row.smallest ?? 0, Math.min(row.fontSize, (room - sum(units)) / sum(values)));

  const needed = figures.map(({ label }, index) =>
    Math.max(values[index] * fontSize + units[index], textWidth(label) * row.labelSize),
  );
  const rest = room - sum(needed);
  const widest = needed.indexOf(Math.max(...needed));
  const widths = needed.map((width, index) =>
    rest > 0 ? width + rest / needed.length : index === widest ? width + rest : width,
  );
  return figures.map((figure, index) => ({
    left: sum(widths.slice(0, index)) + index * row.gap,
    width: widths[index],
    fontSize: fontSize * sizeOf(figure),
  }));
}
