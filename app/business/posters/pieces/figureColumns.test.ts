/*
 * Checks how a row of facts is divided, once where the shared size can adapt and once where a
 * lower limit forces a cut. The numbers rest on the character widths in `fitText`, so a change
 * there can move them.
 */
import { figureColumns } from './figureColumns';

const row = { width: 300, fontSize: 24, labelSize: 13, unitSize: 11, gap: 12 };
const price = { label: '售价', value: '123456', unit: '万元' };
const area = { label: '面积', value: '12000.5', unit: '㎡' };

it.each([
  ['short', { label: '位置', value: '石岩', unit: '' }],
  ['long', { label: '位置', value: '南山区 国贸CBD核心区', unit: '' }],
  ['labelled at length', { label: '单价(元/平米/月)', value: '13', unit: '' }],
])('facts fill their row side by side, even if one is %s', (_, place) => {
  const columns = figureColumns([price, area, place], row);
  expect(columns[1].left).toBeCloseTo(columns[0].width + row.gap);
  expect(columns[2].left + columns[2].width).toBeCloseTo(row.width);
  // The third column is not compared: a value that begins with a Chinese character gets 0.84 of
  // the shared size, so 24 becomes 20.16.
  expect(columns[0].fontSize).toBe(columns[1].fontSize);
});

it('cuts only the widest value if all would get too small', () => {
  const place = { label: '位置', value: '南山区 前海深港青年梦工场国际创新中心', unit: '' };
  // Without the limit the size would fall to about 9.9. At 16 the columns need about 420 of the
  // 276 points between the gaps, and the last one bears the whole shortage.
  const [first, second, last] = figureColumns([price, area, place], { ...row, smallest: 16 });
  expect(first.fontSize).toBe(16);
  // Room for "123456" at size 16, and for its unit
  expect(first.width).toBeGreaterThan(6 * 0.6 * 16 + 2 * 11);
  expect(last.left + last.width).toBeCloseTo(row.width);
  expect(second.width).toBeGreaterThan(7 * 0.5 * 16);
});
