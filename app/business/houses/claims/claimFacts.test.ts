/*
 * Checks the texts that the rows of claimed houses show. Each case adds a few fields to the same
 * `house`, and `toMatchObject` compares only the facts that the case names.
 */
import type { EntrustRoomRecord, PublicRoomRecord } from '../../../domain/houses/claimRecords';
import { entrustRoomFacts, publicRoomFacts } from './claimFacts';

/**
 * Months count from 0, so 4 is May. The date is built in local time, so that the expected "07:08"
 * holds in any time zone.
 */
const claimTime = new Date(2026, 4, 6, 7, 8).getTime();
const house = { roomId: '1', gardenName: '一号大厦', coveredArea: 90, price: 9000, claimTime };

// The first two cases have no unit and get that of their pool. In the third, the house's own unit
// wins.
it.each([
  [{}, 'RENT', '元/月'],
  [{}, 'SALE', '万元'],
  [{ priceUnitDesc: '元/天' }, 'RENT', '元/天'],
] as const)('shows the price of a public house %o for %s in %s', (more, pool, unit) => {
  // No status is passed, which must give the time of the claim.
  expect(publicRoomFacts({ ...house, ...more } as PublicRoomRecord, pool)).toMatchObject({
    amount: '9000',
    unit,
    time: '认领时间：2026-05-06 07:08',
  });
});

/**
 * Fulfils all conditions for `isInHand` but the status, which the test passes as `CLAIMED`.
 */
const inHand = { expand: false, timeout: false, commonStatusEnum: 'ENABLED' };

// `priceUnit` chooses the price: with `UNIT_ONE` the 100 is shown, not the 9000. Without it, even
// a given "元/月" is ignored. The last case shows that an unknown `expand` doesn't count as false.
it.each([
  [
    { priceUnit: 'UNIT_SUM', priceUnitDesc: '元/月' },
    { amount: '9000', unit: '元/月' },
  ],
  [{ priceUnit: 'UNIT_ONE', priceUnitDesc: '元/㎡/月', unitPrice: 100 }, { amount: '100' }],
  [{ priceUnit: 'UNIT_SUM' }, { amount: '9000', unit: '元/月' }],
  [
    { priceUnit: 'UNIT_SUM', leaseTypeEnum: 'SALE' },
    { amount: '9000', unit: '万元' },
  ],
  [{ priceUnitDesc: '元/月' }, { amount: '9000', unit: '元/㎡/月' }],
  [{ commission: '无' }, { commission: '无佣金' }],
  [{ commission: '一个月' }, { commission: '佣金一个月' }],
  [{ claimPerson: '叶星遥' }, { contact: '叶星遥' }],
  [
    { claimPerson: '叶星遥', identityDesc: '业主方', roomContactRelationEnumDesc: '朋友' },
    { contact: '叶星遥 (朋友)' },
  ],
  [inHand, { isInHand: true }],
  [{ ...inHand, timeout: true }, { isInHand: false }],
  [{ ...inHand, expand: undefined }, { isInHand: false }],
])('shows an entrusted house with %o as %o', (more, facts) => {
  expect(entrustRoomFacts({ ...house, ...more } as EntrustRoomRecord, 'CLAIMED')).toMatchObject(facts);
});
