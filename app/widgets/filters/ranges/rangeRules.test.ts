/*
 * Checks the range rules as tables, one row per case: the tab text, the faults of typed numbers
 * and of dates, and the query sent for a range. Each row lists the inputs first and the expected
 * result last.
 */
import { rangeQuery } from '../filterQuery';
import { dateRangeFault } from './dateRangeRules';
import { rangeFault, rangeLabel } from './rangeRules';

// A chip's 0 is no lower end, but a typed '0' is written out, so the two give different texts.
it.each([
  [{ min: 0, max: 20 }, '', '20以下'],
  [{ min: 1000, max: '' }, '', '1000以上'],
  [{ min: 50, max: 100 }, '万元', '50~100万元'],
  [{ min: '80', typed: true }, '元', '80元以上'],
  [{ min: '', max: '5000', typed: true }, '元', '5000元以下'],
  [{ min: '0', max: '', typed: true }, '', '0以上'],
  [{ min: '', max: '', typed: true }, '元', ''],
  [{ kind: 'total' }, '元', ''],
])('names %o with "%s": %s', (range, word, label) => expect(rangeLabel(range, word)).toBe(label));

// The row with 9 and 10 fails if the ends are compared as texts, where '9' comes after '10'.
// `Number` would read 1e3, yet the pattern turns it down.
it.each([
  [['', undefined], {}, undefined],
  [['1.5', '2'], {}, undefined],
  [['1.5', '2'], { integer: true }, '请输入正整数'],
  [['-5', ''], {}, '请输入正整数'],
  [['', '1e3'], {}, '请输入正整数'],
  [['200', '100'], {}, '请输入正确的范围'],
  [['9', '10'], {}, undefined],
  [['5', '3'], { compare: false }, undefined],
])('checks %o with %o: %s', (range, checks, fault) => expect(rangeFault(range, checks)).toBe(fault));

it.each([
  [['2026-03-05', ''], true, '请选择结束时间'],
  [['', '2026-03-05'], true, '请选择开始时间'],
  [['2026-03-05', undefined], false, undefined],
  [['2026-03-05', '2026-03-05'], true, undefined],
  [['2026-03-05', '2026-03-04'], false, '开始时间不应大于结束时间'],
])('checks the dates %o, required %s: %s', (range, required, fault) =>
  expect(dateRangeFault(range, { required })).toBe(fault),
);

// The factor turns the shown unit into the sent one, such as 1.1 times 10,000 into 11,000. An open
// end is left out of the query.
it.each([
  [{ min: 0, max: 50 }, undefined, { minPrice: 0, maxPrice: 50 }],
  [{ min: 0, max: 1 }, 10_000, { maxPrice: 10_000 }],
  [{ min: '1.1', max: '', typed: true }, 10_000, { minPrice: 11_000 }],
  [{}, undefined, {}],
])('sends %o times %s as %o', (range, factor, query) =>
  expect(rangeQuery(range, ['minPrice', 'maxPrice'], factor)).toEqual(query),
);
