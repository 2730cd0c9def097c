/*
 * Runs a table of rows through `productText` and `showCount` and compares both texts. The rows are
 * partial, hence the casts: each holds just the fields that its product type reads.
 */
import type { BandLookShareRoomRow } from '../../domain/viewings/viewings';
import { productText, showCount } from './shareRoomFacts';

const office = {
  type: 'PRIVATE_OFFICE',
  stationAmount: 8,
  incStation: 'Y',
  incStationNeedPay: 'Y',
  productAmount: 3,
};
/**
 * Has no `customWay`, because the two cases that use it set it to show both units.
 */
const made = { type: 'CUSTOMIZABLE', customIntervalMin: 10, customIntervalMax: 90, productAmount: 80 };

it.each([
  [office, '标准工位8人 可新增工位(付费)', '3间'],
  [{ ...office, incStation: 'N', incStationNeedPay: 'N', productAmount: 0 }, '标准工位8人 不可新增工位', '0'],
  [{ ...made, customWay: 'AREA' }, '定制区间10-90平米', '80平米'],
  [{ ...made, customWay: 'STATION' }, '定制区间10-90个', '80个'],
  [{ type: 'OPEN_STATION', rentLeast: 2, productAmount: 12 }, '起租2人', '12个'],
  [{ type: null, productAmount: 5 }, '', '5'],
])('describes the product %j', (row, text, count) => {
  expect(productText(row as BandLookShareRoomRow)).toBe(text);
  expect(showCount(row as BandLookShareRoomRow)).toBe(count);
});
