/*
 * Checks the rules for pressing choices and for faulty ranges on the real tables of two forms.
 * Most cases name buttons by their texts, and `after` feeds the values from each press into the
 * next, starting from an empty form.
 */
import { type FilterForm, flatChoices } from '../../../domain/filters/FilterForm';
import { BUILDING_SALE, SHARE } from '../../../domain/filters/forms';
import {
  type FilterValues,
  firstRangeFault,
  type OptionSection,
  pressChoice,
  withFollowUps,
} from './sectionRules';

/** Presses the buttons with these texts one after the other, and fails if one isn't shown. */
const after = (form: FilterForm, ...labels: string[]) =>
  labels.reduce<FilterValues>((values, label) => {
    // The sections are worked out again for each press, so a follow-up can be pressed only after
    // the answer that brings it up.
    for (const section of withFollowUps(form, values)) {
      // Ranges and sections filled by the server have no `dataSource`, so their texts can't be
      // used here.
      if (!('dataSource' in section)) continue;
      const choice = flatChoices(section.dataSource).find((one) => one.label === label);
      if (choice) return pressChoice(section, choice, values);
    }
    throw new Error(`${label} is not shown`);
  }, {});

// Removed flags must be absent, not false. In the group case "无图片" replaces "有图片" but leaves
// `hasVideo`, which is outside their group. In the last case the second "是" removes `leaseAll`
// and, with it, the `leaseEnum` of its follow-up.
it.each([
  ['flags go together', ['有视频', '有钥匙'], { hasVideo: true, havingKey: true }],
  ['a second press removes a flag', ['有视频', '有视频'], {}],
  ['flags of a group exclude each other', ['有视频', '有图片', '无图片'], { hasVideo: true, noImg: true }],
  ['a value replaces another', ['抵押', '现证'], { propertyRightStatusEnum: 'EVIDENCE' }],
  ['a second press removes a value', ['抵押', '抵押'], {}],
  ['several values of one field', ['东', '西', '东'], { roomDirectionEnums: ['WEST'] }],
  ['no role excludes every role', ['我的钥匙房源', '我的拓房房源', '非角色房源'], { nonRole: true }],
  ['a role excludes "no role"', ['非角色房源', '我的钥匙房源'], { MY_KEY_ROOM: true }],
  ['a follow-up question', ['是', '可协调'], { leaseAll: true, leaseEnum: 'HARMONIZABLE' }],
  ['another answer drops the follow-up', ['是', '可协调', '否'], { leaseAll: false }],
  ['no answer drops the follow-up', ['是', '可协调', '是'], {}],
])('%s', (_, labels, values) => expect(after(BUILDING_SALE, ...labels)).toEqual(values));

it('keeps only one of several flags that exclude each other', () =>
  expect(after(SHARE, '我的拓房', 'saas房源')).toEqual({ saasRoom: true }));

// Calls `pressChoice` directly, with a choice made up as the server would send it.
it('stores choices that come from the server', () => {
  const decoration = BUILDING_SALE.find(({ type }) => type === 'request') as OptionSection;
  const chosen = pressChoice(decoration, { value: 'HARDCOVER', label: '精装修' }, {});
  expect(chosen).toEqual({ roomDecorationEnums: ['HARDCOVER'] });
});

// An end may be missing or empty, but a single typed one is still checked, as 1.5 shows. The pair
// `officePattern` and `openPattern` may go down from 5 to 3, unlike the floors.
it.each([
  [{ minFloor: '5', maxFloor: '3' }, '请输入正确的范围'],
  [{ minFloor: '1.5' }, '请输入正整数'],
  [{ officePattern: '5', openPattern: '3' }, undefined],
  [{ expandStartTime: '2026-03-05', expandEndTime: '' }, undefined],
  [{ expandStartTime: '2026-03-05', expandEndTime: '2026-03-01' }, '开始时间不应大于结束时间'],
])('checks %o: %s', (values, fault) => expect(firstRangeFault(BUILDING_SALE, values)).toBe(fault));
