/*
 * Runs one table of checks through `firstFault` and compares the text of the first that fails, or
 * undefined if none does.
 */
import { type Check, firstFault } from './checks';
import { isMissing, notDecimals, notDigits, notWhole } from './faults';
import type { FormRow } from './FormRow';

type House = { use: string; area: string; stations: string; key: string; remark: string };

/**
 * `remark` has no row here, so it counts as shown and its check still runs.
 */
const rows: FormRow<House>[] = [
  { label: '面积', kind: 'number', field: 'area' },
  { label: '工位', kind: 'digits', field: 'stations', shown: ({ use }) => use === 'OFFICE' },
];
/**
 * The order decides the text: `Number('')` is 0, so an empty area would fail the second check too
 * if `isMissing` didn't come first.
 */
const checks: Check<House>[] = [
  ['area', isMissing, '请输入面积！'],
  ['area', (area) => Number(area) <= 0, '请输入大于0的面积！'],
  ['area', notDigits(6), '面积请输入6位以内数字'],
  ['area', notDecimals(2), '面积为两位以内的小数!'],
  ['stations', isMissing, '请输入容纳工位!'],
  ['stations', notWhole(4), '容纳工位请输入4位以内数字'],
  ['remark', (remark, { key }) => !!remark && !key, '请选择钥匙类型！'],
  [null, (_, { use }) => (use === 'CASTLE' ? `没有${use}` : undefined)],
];

it.each([
  [{ area: '' }, '请输入面积！'],
  [{ area: '0' }, '请输入大于0的面积！'],
  [{ area: '1234567' }, '面积请输入6位以内数字'],
  [{ area: '12.' }, '面积请输入6位以内数字'],
  [{ area: '12.345' }, '面积为两位以内的小数!'],
  [{ stations: '' }, '请输入容纳工位!'],
  [{ stations: '8.5' }, '容纳工位请输入4位以内数字'],
  // A field without a visible row can't be corrected.
  [{ use: 'SHOP', stations: '' }, undefined],
  [{ remark: '在前台' }, '请选择钥匙类型！'],
  [{ use: 'CASTLE' }, '没有CASTLE'],
  [{}, undefined],
])('says of a house with %o: %s', (part, text) => {
  // `part` is spread last to override a house that passes every check, as the case `{}` shows.
  const house = { use: 'OFFICE', area: '12.5', stations: '8', key: '', remark: '', ...part };
  expect(firstFault(checks, house, rows)).toBe(text);
});
