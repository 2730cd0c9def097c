/*
 * Checks how numbers are normalised, compared, recognised as mobile and masked. Masking is tested
 * on numbers that already have the form `localPhone` gives, because its cuts depend on length.
 */
import { maskPhone } from './phoneMasks';
import { isMobile, isSamePhone, localPhone, localPhones } from './phoneNumbers';

// A bare 86 is dropped only before an eleven-digit mobile number, so "86001234" keeps it.
it.each([
  ['13812345678', '13812345678'],
  ['+8613812345678', '13812345678'],
  ['8613812345678', '13812345678'],
  ['0086 138-1234-5678', '13812345678'],
  ['＋86（138）1234 5678', '13812345678'],
  ['\u202d138 0000 0001\u202c', '13800000001'],
  ['１３８　００００　０００１', '13800000001'],
  ['0755——88880000', '0755-88880000'],
  ['+86 755 8888 0000', '0755-88880000'],
  ['+86 (0)10 8888 0000', '010-88880000'],
  ['+864000000123', '4000000123'],
  ['+852 9123 4567', '0085291234567'],
  // These must stay as they are
  ['0755 88880000', '0755 88880000'],
  ['86001234', '86001234'],
  ['+86 0755-88880000转801', '+86 0755-88880000转801'],
  ['0755-88880000-801', '0755-88880000-801'],
  ['138****5678', '138****5678'],
  ['王—Ａ座', '王—Ａ座'],
  ['', ''],
])('writes %s as %s', (written, phone) => expect(localPhone(written)).toBe(phone));

it('compares numbers however they are written', () => {
  // The first becomes "0755-88880000" and the second keeps its space; they match because dashes
  // and spaces are removed before comparing.
  expect(isSamePhone('+8675588880000', '0755 88880000')).toBe(true);
  expect(isSamePhone('13812345678', '13812345679')).toBe(false);
  // The later spelling of a repeated number survives, so 13700000001 moves to the front; the empty
  // entry is dropped.
  expect(localPhones(['+8613812345678', '13700000001', '138 1234 5678', ''])).toEqual([
    '13700000001',
    '13812345678',
  ]);
});

it.each([
  ['13000000000', true],
  ['12900000000', false],
  ['1380000000', false],
  ['1380000000a', false],
])('takes %s for a mobile number: %s', (phone, isGood) => expect(isMobile(phone)).toBe(isGood));

// "10086" has 5 characters, fewer than the 3 + 4 that a contract shows, so it stays unmasked.
it.each([
  ['customer', '13812345678', '13*******78'],
  ['customer', '88880000', '8*******'],
  ['customer', '1234567', '12*******'],
  ['leadPackage', '13812345678', '138*******78'],
  ['leadPackage', '88880000', '8*******'],
  ['lead', '13812345678', '13*******78'],
  ['lead', '0755-88880000', '07*******00'],
  ['contract', '0755-88880000', '075****0000'],
  ['contract', '10086', '10086'],
] as const)('masks the number of a %s: %s', (kind, phone, shown) => {
  expect(maskPhone(phone, kind)).toBe(shown);
  // A missing number gives an empty text, not stars.
  expect(maskPhone(undefined, kind)).toBe('');
});
