/*
 * Checks the titles built from building and business centre names.
 */
import { houseName } from './names.ts';

// The rows use both a full-width and an ASCII comma, since either ends the first name.
it.each([
  [{ gardenName: '一号大厦，B座' }, '一号大厦'],
  [{ gardenName: null }, ''],
  [
    { gardenName: '一号大厦,B座', roomRentTypeEnum: 'BUSINESS_AREA', businessCenterName: '创业中心' },
    '创业中心(一号大厦)',
  ],
])('calls a house %o "%s"', (house, name) => {
  expect(houseName(house)).toBe(name);
});
