/*
 * Checks the variant that returns only a size and leaves the line breaks to the browser.
 */
import { fittedSize, LINE } from './fittedSize';

const title = { fontSize: 40, width: 400, height: 90 };

test('a short name keeps its size, one that is hardly too long gets a little smaller', () => {
  expect(fittedSize('云澜国际中心', title)).toBe(40);
  expect(fittedSize('前海深港国际创新中心', title)).toBeCloseTo(38.8);
});

test('a long name gets as large as two lines allow, and however long it is, it fits', () => {
  for (const length of [14, 20, 30, 60]) {
    const size = fittedSize('深'.repeat(length), title);
    // A full line holds only whole characters, hence the rounding down: at size 30 a line of 400
    // takes 13, so 14 and 20 characters need two lines.
    expect(Math.ceil(length / Math.floor(title.width / size))).toBeLessThanOrEqual(2);
    expect(size * LINE * 2).toBeLessThanOrEqual(title.height);
  }
});
