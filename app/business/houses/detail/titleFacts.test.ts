/*
 * Checks the tags, the title and the figures at the head of a house's detail. Each case builds a
 * small record on the same base, a house of 120 ㎡ to let, and compares the finished text.
 */
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { figuresOf, summaryOf, titleOf, titleTags } from './titleFacts';

/**
 * `facts` comes last, so a case can replace the lease type or the area.
 */
const house = (facts: object) => ({ leaseTypeEnum: 'RENT', coveredArea: 120, ...facts }) as RoomRecord;

// The boolean is the broker's `verifySwitch`: with it on, 审 gives way to 验.
it.each<[string, object, boolean, string]>([
  ['an entrustment', { entrustOperatorId: '1' }, false, '委'],
  ['an exclusive one', { entrustOperatorId: '1', exclusiveEntrust: true }, false, '独'],
  ['both contracts', { entrustOperatorId: '1', havingCommittee: true }, false, '委 委'],
  ['an exclusive sale', { exclusiveCommittee: true, havingCommittee: true }, false, '独'],
  ['an audit', { roomProcessStatusEnum: 'TO_AUDIT' }, false, '审'],
  ['an audit where houses are verified', { roomProcessStatusEnum: 'TO_AUDIT' }, true, ''],
  ['a verification', { verifyStatusEnum: 'LACK_OF_EVIDENCE' }, true, '验'],
  ['a hidden key', { keyRemark: '**', goodRoom: true }, false, '优选好房 钥'],
])('shows the tags of %s', (_name, facts, verifySwitch, tags) => {
  // The note count of 0 keeps 笔 out of the results. The order is that of the list in `titleTags`,
  // not of the fields.
  expect(titleTags(house(facts), { verifySwitch }, 0).join(' ')).toBe(tags);
});

it('shows in the title how a house left the market, or else whether it is to let or for sale', () => {
  const facts = { actualUseEnumDesc: '写字楼', leaseTypeEnumDesc: '出租', roomProcessStatusEnumDesc: '已租' };
  // Of the two garden names before and after the comma, the title takes the first.
  const place = { gardenName: '云澜国际中心,云澜大厦', buildingName: 'A座' };
  const titleIn = (roomProcessStatusEnum: string) =>
    titleOf(house({ ...facts, ...place, roomProcessStatusEnum }));
  expect(titleIn('PUT_AWAY')).toBe('[写字楼-出租]云澜国际中心 A座');
  expect(titleIn('RENTED')).toBe('[写字楼-已租]云澜国际中心 A座');
});

it('shows rents in 万元 a month, and sale prices as they are', () => {
  // 123456 is 12.3456 万, rounded to 12.35.
  expect(summaryOf(house({ roomRentInfoModel: { price: 123456 } }))).toBe('12.35 万元/月  120 ㎡');
  expect(summaryOf(house({ leaseTypeEnum: 'SALE', roomRentInfoModel: { price: 1200 } }))).toBe(
    '1200万元  120㎡',
  );
  // Without terms the line is empty, although the area is known.
  expect(summaryOf(house({}))).toBe('');
  expect(figuresOf(house({})).map(({ value }) => value)).toEqual(['0', '0', 120]);
});
