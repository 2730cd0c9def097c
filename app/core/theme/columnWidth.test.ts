/*
 * Adds seven column widths in 32-bit floats for many row widths, where rounding could push the sum
 * too far.
 */
import { columnWidth } from './columnWidth';

it('lets seven days stand in one row on any phone', () => {
  const share = Math.fround(parseFloat(columnWidth(7)) / 100);
  for (let row = 280; row <= 480; row += 1 / 2.75) {
    const width = Math.fround(share * row);
    let week = 0;
    for (let day = 0; day < 7; day++) week = Math.fround(week + width);
    expect(week).toBeLessThanOrEqual(row);
  }
});
