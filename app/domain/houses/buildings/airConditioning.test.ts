/*
 * Pins the wording of an air conditioning charge in both places that show it, passing one fee
 * object through the building and house layouts in turn.
 */
import { airConditioningFee } from './airConditioning.ts';

// The title takes only the first two columns. A rate of 0 or null leaves the label bare, a range
// is kept as typed, and the unknown SOLAR gives an empty text even with a rate.
it.each([
  ['ELECTRICITY', 1.2, '计电费(1.2元/度)', '计电费:1.2元/度'],
  ['ELECTRICITY', 0, '计电费', '计电费'],
  ['ELECTRICITY', '0.8-1.2', '计电费(0.8-1.2元/度)', '计电费:0.8-1.2元/度'],
  ['FLOW_WATER', '0.8', '计流量（按冷水）(0.8元/冷吨)', '计流量(按冷水):0.8元/冷吨'],
  ['FLOW_WIND', null, '计流量（按风量）', '计流量(按风量)'],
  ['CONTAINED', 3, '已含空调费', '物业费已含'],
  ['SOLAR', 3, '', ''],
  [null, 3, '', ''],
])('writes the charge %s with the rate %s', (airconditionerFeeTypeDtoEnum, rate, building, house) => {
  const fee = { airconditionerFeeTypeDtoEnum, airconditionerFeeRates: rate };
  expect(airConditioningFee(fee, 'building')).toBe(building);
  expect(airConditioningFee(fee, 'house')).toBe(house);
});

it('writes a charge by the hour with its remark', () => {
  const fee = { airconditionerFeeTypeDtoEnum: 'TIME_INTERVAL', bizAirconditionerFeeRemark: '8点至18点' };
  expect(airConditioningFee(fee, 'building')).toBe('计时段,8点至18点');
  expect(airConditioningFee(fee, 'house')).toBe('计时段:8点至18点');
  // An empty remark must drop the colon too.
  expect(airConditioningFee({ ...fee, bizAirconditionerFeeRemark: '' }, 'house')).toBe('计时段');
});
