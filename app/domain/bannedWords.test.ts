import { findBannedWords } from './bannedWords.ts';

it('names each forbidden word once, in the order of the list', () => {
  expect(findBannedWords('加微信，全城最低，微信联系')).toEqual(['全城最低', '微信']);
  expect(findBannedWords('')).toEqual([]);
});

it('finds Latin words in lower case', () => {
  expect(findBannedWords('QQ见')).toEqual([]);
  expect(findBannedWords('QQ见'.toLowerCase())).toEqual(['qq']);
});

it('lets harmless words pass that merely contain a forbidden one', () => {
  const text =
    '特色情调街区，宣传销售到位；一套现房，确保本月交付，综合性服务齐全，走私人电梯，不会导致电梯拥挤。' +
    '弹性交付，路口交通便利，每间一台独立空调，进群楼不会有大麻烦，请查看相关行政变更资料。';
  expect(findBannedWords(text)).toEqual([]);
});
