/*
 * Checks which company codes pass by length, alphabet and check character, and which message each
 * bad percentage gets.
 */
import { businessLicense, numberVerification } from './checks';

// The length decides the rule: 15 digits need a right check digit, 16 need only be digits, and
// whatever else must be a credit code, so 17 digits fail.
it.each([
  ['a credit code', '91350100M000100Y43', true],
  ['a credit code with another check character', '91350100M000100Y44', false],
  ['a credit code in lower case', '91350100m000100y43', false],
  ['a credit code with a letter that is never used', '91350100I000100Y43', false],
  ['a registration number', '110108000000016', true],
  ['a registration number with another check digit', '110108000000017', false],
  ['a registration number with a letter', '11010800000001A', false],
  ['sixteen digits', '1101080000000160', true],
  ['seventeen digits', '11010800000001600', false],
  ['nothing', '', false],
  ['a record without one', null, false],
])('judges %s', (_, code, valid) => {
  expect(businessLicense(code)).toBe(valid);
});

// The order of the checks shows here: '12.5' lies in the range and is refused only for its
// fraction, while '100' already fails at the bound, which is excluded.
it.each([
  ['', '请输入分佣比例'],
  [null, '请输入分佣比例'],
  ['五十', '请输入数字'],
  ['0', '请输入0至100的整数'],
  ['100', '请输入0至100的整数'],
  ['12.5', '请输入整数'],
])('refuses "%s" as a percentage', (text, message) => {
  expect(() => numberVerification(text, '分佣比例')).toThrow(message);
});

it('accepts a whole percentage', () => {
  expect(() => numberVerification(' 50 ', '分佣比例')).not.toThrow();
});
