/*
 * Pins down the texts that claim rows and houses of departed brokers show. Each table lists what
 * is added to a plain record and the outcome expected; toMatchObject compares the named facts and
 * ignores the others.
 */
import type { EntrustRoomRecord, PublicRoomRecord } from '../../../domain/claimRecords';
import { entrustRoomFacts, publicRoomFacts } from './claimFacts';
import { type ResignedHouse, resignedHouseLines, resignedHouseName } from './resignedHouse';

/**
 * Months count from 0, so 4 is May, in local time: the expected text is "2026-05-06 07:08" in any
 * time zone.
 */
const claimTime = new Date(2026, 4, 6, 7, 8).getTime();
const house = { roomId: '1', gardenName: '一号大厦', coveredArea: 90, price: 9000, claimTime };

it.each([
  [{}, 'RENT', '元/月'],
  [{}, 'SALE', '万元'],
  [{ priceUnitDesc: '元/天' }, 'RENT', '元/天'],
] as const)('prices a public house %o for %s in %s', (more, pool, unit) => {
  expect(publicRoomFacts({ ...house, ...more } as PublicRoomRecord, pool)).toMatchObject({
    amount: '9000',
    unit,
    time: '认领时间：2026-05-06 07:08',
  });
});

/**
 * These three values together make a house count as in hand. The cases below change one at a time;
 * an "expand" that is undefined isn't the same as false.
 */
const inHand = { expand: false, timeout: false, commonStatusEnum: 'ENABLED' };

// UNIT_ONE takes the unitPrice, 100, instead of the price, 9000. Without a priceUnit the price
// stays 9000 and the unit is "元/㎡/月", whatever the description says. A relation such as "朋友"
// follows the name in brackets.
it.each([
  [
    { priceUnit: 'UNIT_SUM', priceUnitDesc: '元/月' },
    { amount: '9000', unit: '元/月' },
  ],
  [{ priceUnit: 'UNIT_ONE', priceUnitDesc: '元/㎡/月', unitPrice: 100 }, { amount: '100' }],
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
])('reads an entrusted house with %o as %o', (more, facts) => {
  expect(entrustRoomFacts({ ...house, ...more } as EntrustRoomRecord, 'CLAIMED')).toMatchObject(facts);
});

// The garden name is cut at the first comma, full-width or plain. In a business area the centre
// comes first and the shortened garden name follows in brackets.
it.each([
  [{ gardenName: '一号大厦，B座' }, '一号大厦'],
  [
    { gardenName: '一号大厦,B座', roomRentTypeEnum: 'BUSINESS_AREA', businessCenterName: '创业中心' },
    '创业中心(一号大厦)',
  ],
])('calls a house whose broker has left %o %s', (more, name) => {
  expect(resignedHouseName(more as ResignedHouse)).toBe(name);
});

it.each([
  ['BUILDING', 'A座/12层,13层/1201\u2003精装修\u20034-8'],
  ['FACTORY', 'A座/12层,13层/1201\u2003生产厂房'],
  ['SHOP', 'A座/12层,13层/1201\u2003精装修\u2003临街'],
] as const)('describes it in a list of %s as %s', (use, line) => {
  const resigned = {
    buildingName: 'A座',
    floors: [{ name: '12层' }, { name: '13层' }],
    roomNumber: '1201',
    decorationEnumDesc: '精装修',
    minStation: 4,
    maxStation: 8,
    shopTypeEnumDesc: '临街',
    factoryUseTypeEnum: 'PRODUCTION',
  };
  expect(resignedHouseLines(resigned as ResignedHouse, use)[0]).toBe(line);
});
