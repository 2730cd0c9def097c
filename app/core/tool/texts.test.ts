/*
 * Runs tables of inputs through four text helpers and compares exact results, with missing texts
 * among them.
 */
import { formatOnlineNumber, str10, stripEmoji, strMatchPart } from './texts';

it.each([
  ['4001234567,123', '400 123 4567  转 123'],
  ['400123456789,1', '400 123 4567 89 转 1'],
  ['95588,2', '95588 转 2'],
  ['4001234567', '400 123 4567'],
  [undefined, ''],
])('writes the hotline %s', (text, written) => {
  expect(formatOnlineNumber(text)).toBe(written);
});

// Signs above U+00FF count 2, others 1, up to 11. Five 楼 make 10 and 🏢 12, so the "a" after it is
// dropped too: the width never shrinks.
it.each([
  ['环球金融中心大厦', '环球金融中'],
  ['环球金融中A座', '环球金融中A'],
  ['Tower One West', 'Tower One W'],
  ['楼楼楼楼楼🏢a', '楼楼楼楼楼'],
  [null, ''],
])('cuts %s short', (text, short) => {
  expect(str10(text)).toBe(short);
});

it.each([
  ['金融中心', '融', ['金', '融', '中心']],
  ['金融中心', '大厦', ['金融中心', '', '']],
  ['金 融', ' ', ['金 融', '', '']],
  [undefined, '融', ['', '', '']],
])('finds in %s the hit %s', (text, keyword, parts) => {
  expect(strMatchPart(text, keyword)).toEqual(parts);
});

// Signs with a spelling are replaced before the rest is removed, so → becomes "->" while ↗ just
// goes.
it.each([
  ['很好👍🏻用|真的', '很好用|真的'],
  ['家人👨‍👩‍👧都说❤️', '家人都说'],
  ['第1️⃣步，按#⃣和*️⃣', '第步，按和'],
  ['A↗B ★ ©2024®', 'AB  2024'],
  ['820→835➡️840，李总①840⑳', '820->835->840，李总(1)840(20)'],
  ['Ⅱ期≥300㎡≤ⅻ楼，≈5元', 'II期>=300㎡<=xii楼，约5元'],
  ['面积120㎡，25℃，3*4#5', '面积120㎡，25℃，3*4#5'],
])('keeps of "%s" only "%s"', (typed, kept) => {
  expect(stripEmoji(typed)).toBe(kept);
});
