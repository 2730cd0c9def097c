/*
 * Checks how the texts typed by a broker are cleaned, saved and read back. The form has three
 * separate area fields, while the card stores them as one text joined by 、.
 */
import { cleanArea, cleanIntroduction, formOf, textsOf } from './cardForm';

const saved = (...areas: string[]) =>
  textsOf({
    businessAreaName1: areas[0] ?? '',
    businessAreaName2: areas[1] ?? '',
    businessAreaName3: areas[2] ?? '',
    personalQuotations: ' 熟悉福田 每一栋楼 ',
  });

// Blank areas leave no separator behind, and 龙华超级商圈北 loses its seventh character to AREA_LENGTH.
it.each([
  [['科技园', '前海', 'CBD'], '科技园、前海、CBD'],
  [['', ' ', '前海'], '前海'],
  [['龙华超级商圈北', '', '后海'], '龙华超级商圈、后海'],
  [[], ''],
])('areas %j are saved as "%s"', (areas, text) => {
  expect(saved(...areas).businessAreaName).toBe(text);
});

it('keeps the blanks between words, and none around them', () => {
  expect(cleanIntroduction('熟悉 👍福田 ')).toBe('熟悉 福田 ');
  expect(saved().personalQuotations).toBe('熟悉福田 每一栋楼');
});

it('removes punctuation from an area', () => {
  expect(cleanArea('前海，（深港）👍 1期')).toBe('前海深港 1期');
});

it('shows the first three areas of a card', () => {
  expect(formOf({ businessAreaName: '一、二、三、四' })).toMatchObject({
    businessAreaName1: '一',
    businessAreaName3: '三',
  });
  expect(formOf({ businessAreaName: null }).businessAreaName1).toBe('');
});
