/*
 * Feeds `pickFault` lists of files with one set of rules each, and compares its answer with the
 * exact text for the broker, or with undefined where the files pass. The whole text is compared,
 * so rewording a rule's message breaks these tests too.
 */
import { pickFault, type PickRules } from './pickRules';

/**
 * Small and wide enough for every size and shape rule below, so a row changes just the measure
 * that it is about.
 */
const photo = (part = {}) => ({ size: 1000, width: 800, height: 600, ...part });
const three = [photo(), photo(), photo()];
/**
 * 5,242,880 bytes. A file of exactly this size still passes; 5,242,881 is refused.
 */
const limit = 5 * 1024 * 1024;

it.each<[string, object[], PickRules, string | undefined]>([
  ['more than what is free', three, { maximum: 10, held: 8 }, '最多上传10张图片'],
  ['exactly what is free', three, { maximum: 10, held: 7 }, undefined],
  ['any number without a maximum', three, { maximum: 0, held: 99 }, undefined],
  ['a picture of 5M', [photo({ size: limit })], { maxMegabytes: 5 }, undefined],
  [
    'one byte more beside small ones',
    [...three, photo({ size: limit + 1 })],
    { maxMegabytes: 5 },
    '单张图片不能超过5M，请重新上传',
  ],
  ['the least pixels', three, { minPixels: [800, 600] }, undefined],
  [
    'a narrow picture',
    [photo({ width: 799 })],
    { minPixels: [800, 600] },
    '图片宽要大于等于800px，高要大于等于600px',
  ],
  ['a square one', [photo({ height: 800 })], { isWide: true }, '图片宽必须大于图片高，请重新选择图片'],
])('judges %s', (_, files, rules, text) => {
  expect(pickFault(files as never, rules)).toBe(text);
});

it('names videos in its texts', () => {
  // Being 10 wide and 600 high, it breaks both rules below. Each is asked for alone, since only
  // the first fault found is returned.
  const video = photo({ size: limit + 1, width: 10 });
  expect(pickFault([video], { maxMegabytes: 5 }, 'video')).toBe('单个视频不能超过5M，请重新上传');
  expect(pickFault([video], { isWide: true }, 'video')).toBe('视频宽必须大于视频高，请重新选择视频');
});
