/*
 * Checks how texts are broken into lines and how a full column gives way in steps: closer lines
 * first, then smaller letters, and the writer's line breaks last.
 */
import { countLines, fitParagraphs } from './fitParagraphs';
import type { Paragraph } from './PosterDocument';

it.each([
  ['一二三四五六', 5, 2],
  ['一二三四五，六', 5, 2],
  ['一二三四五（六）', 5, 2],
  ['一二\n三\n\n四', 5, 4],
  ['专注 office', 5, 2],
  ['A'.repeat(20), 7, 2],
])('breaks "%s", with room for %d characters, into %d lines', (text, room, lines) => {
  expect(countLines(text, room)).toBe(lines);
});

const css = { fontSize: 12, lineHeight: 17, color: '#fff' };
const place = { left: 0, top: 0, width: 230, height: 100, gap: 4 };
const areas: Paragraph = { data: '擅长商圈：后海总部基地、龙华超级商圈、前海深港中心', css };
const fitted = (introduction: string, height = 100) =>
  fitParagraphs([areas, { data: introduction, css }], { ...place, height })[1];

it("moves lines closer before it makes them smaller, and keeps the writer's line breaks", () => {
  const lines = '专注写字楼租售\n十年商办经验\n真房源真价格\n带看随叫随到\n免费装修建议';
  expect(fitted(lines, 125)).toEqual({ data: lines, css: expect.objectContaining(css) });
  expect(fitted(lines, 110).css).toMatchObject({ fontSize: 12, lineHeight: 15 });
  const { data, css: small } = fitted(lines, 96);
  expect(data).toBe(lines);
  expect(small.fontSize).toBeGreaterThan(10);
  expect(7 * small.lineHeight + place.gap).toBeLessThanOrEqual(96);
});

it('gives up line breaks if the letters would get too small to read', () => {
  expect(fitted('一\n二\n三\n四\n五\n六\n七\n八\n九\n十')).toMatchObject({
    data: '一 二 三 四 五 六 七 八 九 十',
    css: { fontSize: 12 },
  });
});
