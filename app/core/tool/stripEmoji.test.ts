/*
 * Runs mixed Chinese texts through `stripEmoji` and expects pictures and drawn signs gone, units
 * and plain symbols kept.
 */
import { stripEmoji } from './stripEmoji';

it.each([
  ['很好👍🏻用|真的', '很好用|真的'],
  ['家人👨‍👩‍👧都说❤️', '家人都说'],
  ['第1️⃣步，按#⃣和*️⃣', '第步，按和'],
  ['A→B ★ ①号 ©2024®', 'AB  号 2024'],
  ['面积120㎡，25℃，3*4#5', '面积120㎡，25℃，3*4#5'],
])('keeps of "%s" only "%s"', (typed, kept) => {
  expect(stripEmoji(typed)).toBe(kept);
});
