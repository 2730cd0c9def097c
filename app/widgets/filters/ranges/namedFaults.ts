/*
 * Builds checks for typed areas and prices that return a message, or undefined if the range is
 * fine. Emptiness is tested first, then each end against the pattern, then the order, so `Number`
 * compares only texts that match.
 */
import type { Bound } from './rangeRules';

type Texts = { none: string; low: string; high: string; order: string };

/** Makes a check for typed ranges whose messages name what the range is of. */
const faultIn =
  (pattern: RegExp, texts: Texts) =>
  ([low = '', high = '']: readonly Bound[]) => {
    if (low === '' && high === '') return texts.none;
    if (low !== '' && !pattern.test(String(low))) return texts.low;
    if (high !== '' && !pattern.test(String(high))) return texts.high;
    if (low !== '' && high !== '' && Number(low) > Number(high)) return texts.order;
  };

const FIVE = '面积请输入5位以内数字';
export const areaFault = faultIn(/^\d{1,5}$/, {
  none: FIVE,
  low: FIVE,
  high: FIVE,
  order: '请输入正确面积区间',
});

/**
 * Takes up to 7 digits, or up to 6 before a point with one or two after it: 123456.78 passes,
 * 1234567.5 doesn't.
 */
export const priceFault = (word: '单价' | '总价') =>
  faultIn(/^(\d{1,7}|\d{1,6}\.\d{1,2})$/, {
    none: `${word}请输入7位以内数字`,
    low: `最低${word}请输入7位以内数字`,
    high: `最高${word}请输入7位以内数字`,
    order: `请输入正确${word}区间`,
  });
