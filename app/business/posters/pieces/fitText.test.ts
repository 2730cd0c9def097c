/*
 * Checks when a text stays on one line, where it is broken otherwise, and that the result fits its
 * box. The expected sizes follow from the width table and the 3 percent to spare in `fitText`.
 */
import { fitText, LINE, textWidth } from './fitText';

const title = { fontSize: 40, width: 400, height: 90 };

test('a name that is too long for one line is broken at its dot', () => {
  // On one line the ten characters get 0.97 * 79 / 10 = 7.7, on two about 10.9, because the longer
  // line has seven. At width 130 one line gets 12.6, while the height allows two lines only 11.1.
  const badge = { fontSize: 18, width: 79, height: 30 };
  expect(fitText('阿不都热合曼·买买提', badge).text).toBe('阿不都热合曼·\n买买提');
  // On two lines the letters would be even smaller.
  expect(fitText('阿不都热合曼·买买提', { ...badge, width: 130 }).text).toBe('阿不都热合曼·买买提');
});

test('a short name keeps its size, a slightly longer one gets a little smaller', () => {
  expect(fitText('云澜国际中心', title)).toEqual({ text: '云澜国际中心', fontSize: 40 });
  // Ten characters get 0.97 * 400 / 10 = 38.8, well above the 30 at which a break is considered.
  expect(fitText('前海深港国际创新中心', title).fontSize).toBeCloseTo(38.8);
});

// In turn: no space, so the middle; a space at the middle; the nearest of several spaces; a middle
// within Latin letters, which moves to their end; and a text so long that its width limits the
// size.
test.each([
  ['前海深港青年梦工场国际创新中心二期', '前海深港青年梦工场\n国际创新中心二期'],
  ['聚点共享办公空间 云澜国际中心北塔店', '聚点共享办公空间\n云澜国际中心北塔店'],
  ['Shenzhen International Innovation Centre', 'Shenzhen International\nInnovation Centre'],
  ['深圳湾科技生态园ABCDEFGH座写字楼', '深圳湾科技生态园ABCDEFGH\n座写字楼'],
  ['深'.repeat(60), '深'.repeat(30) + '\n' + '深'.repeat(30)],
])('%s is broken into two lines that fit', (name, lines) => {
  const { text, fontSize } = fitText(name, title);
  expect(text).toBe(lines);
  for (const line of text.split('\n')) expect(textWidth(line) * fontSize).toBeLessThanOrEqual(title.width);
  expect(fontSize * LINE * 2).toBeLessThanOrEqual(title.height);
});
