import { countFitting } from '../../core/native/measures';

/**
 * The greatest height of a list that shows all of its rows, or else ends in the middle of one. If they all fit,
 * it leaves the whole room to them: a long text makes its row higher.
 */
export function heightOfRows(count: number, rowHeight: number, room: number) {
  if (count <= countFitting(room, rowHeight)) return Math.max(room, count * rowHeight);
  return (Math.max(countFitting(room - rowHeight / 2, rowHeight), 1) + 0.5) * rowHeight;
}

/** The height nearest to the usual one at which a page full of rows ends in the middle of one. */
export const rowHeightIn = (room: number, usual: number) => room / (Math.round(room / usual - 0.5) + 0.5);
