/*
 * Compares the first NOTE reason for the two uses: a BUILDING gets 户型装修 where a SHOP keeps 铺位亮点.
 */
import { complaintReasons } from './complaints.ts';

const exampleFor = (use: 'SHOP' | 'BUILDING') => complaintReasons('NOTE', use)[0].desc;

it('explains copied notes in other words for offices than for shops', () => {
  expect(exampleFor('BUILDING')).toBe('和他人的笔记100%重复、多条笔记的户型装修、更多优势填写一样等');
  expect(exampleFor('SHOP')).toBe('和他人的笔记100%重复、多条笔记的铺位亮点、更多优势填写一样等');
});
