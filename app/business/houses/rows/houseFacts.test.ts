/*
 * Checks the texts that house rows and shared-office rows show, by spreading a few facts over a
 * small base record and comparing the results. The base records `house` and `office` hold few
 * fields and are cast to the full type, so a field that a case doesn't name is missing, not null.
 */
import type { RoomListRecord, ShareRoomListRecord } from '../../../domain/houses/houseRecords';
import { areaText, dateLine, housePrice, houseTags, placeLine, veilText } from './houseFacts';
import { remainsLine, shareRoomPrice } from './shareRoomFacts';

/**
 * Months count from 0 in `Date`, so these are 5 March and 6 April. The two dates differ to show
 * which one `dateLine` has picked.
 */
const house = {
  roomId: '1',
  roomNo: 'ZB1',
  gardenName: '一号大厦',
  coveredArea: 85,
  leaseTypeEnum: 'RENT',
  actualUseEnum: 'BUILDING',
  expandId: '7',
  expandTime: new Date(2026, 2, 5).getTime(),
  invalidTime: new Date(2026, 3, 6).getTime(),
} as RoomListRecord;

// `toFixed(2)` turns 128.456 into 128.46. The outer `Number` in `areaText` drops trailing zeros,
// so 85 would read 85平米, not 85.00平米.
it.each([
  [null, ''],
  [128.456, '128.46平米'],
])('writes an area of %s as "%s"', (area, text) => expect(areaText(area)).toBe(text));

/**
 * Used by two cases that differ just in the reader's id: "7" matches the `expandId` of `house`,
 * "8" doesn't.
 */
const pending = { roomApplyInvalidForRoomDetailVO: { roomApplyInvalidStatusEnum: 'TO_CONFIRM' } } as const;

// Each row holds a title, the facts laid over `house`, the reader's id, the expected veil and the
// expected date line. A closed state changes both texts, while a pending application leaves the
// date of the expansion in place.
it.each([
  ['nothing over a house to let', { roomProcessStatusEnum: 'PUT_AWAY' }, '7', '', '2026-03-05 (拓房)'],
  [
    'its state',
    { roomProcessStatusEnum: 'SOLD', roomProcessStatusEnumDesc: '已售' },
    '7',
    '已售',
    '2026-04-06 (转无效)',
  ],
  [
    'its state in full',
    { roomProcessStatusEnum: 'PUBLIC', roomProcessStatusEnumDesc: '租' },
    '7',
    '出租',
    '2026-04-06 (转无效)',
  ],
  ['a question to its expander', pending, '7', '转无效待确认', '2026-03-05 (拓房)'],
  ['no question to others', pending, '8', '', '2026-03-05 (拓房)'],
])('shows %s', (_, facts, id, veil, date) => {
  expect(veilText({ ...house, ...facts }, { id })).toBe(veil);
  expect(dateLine({ ...house, ...facts })).toBe(date);
});

it('shows the most important tags first', () => {
  // The facts for 审 and 验 both hold here, so `verifySwitch` alone decides which of them appears.
  // `havingCommittee` is left out on purpose of the second 独, which needs `exclusiveCommittee`
  // alone.
  const rich = {
    ...house,
    goodRoom: true,
    toVerify: true,
    roomProcessStatusEnum: 'TO_AUDIT',
    havingEntrust: true,
    exclusiveEntrust: true,
    exclusiveCommittee: true,
    hasPassword: true,
  };
  expect(houseTags(rich, { verifySwitch: true })).toEqual(['优选好房', '验', '独', '独', '钥']);
  expect(houseTags(rich, { verifySwitch: false })).toEqual(['优选好房', '审', '独', '独', '钥']);
});

it('shows the address and the kind of a house', () => {
  const facts = {
    buildingName: 'A座',
    floors: [{ name: '5层' }, { name: '6层' }],
    factoryUseTypeEnumDesc: '生产',
  };
  // `\s` also matches the wide space U+2003 that `placeLine` puts before the kind.
  expect(placeLine({ ...house, ...facts, roomPropertyRightTypeEnumDesc: '开发商' }, 'BUILDING')).toMatch(
    /^A座\/5层,6层\s开发商$/,
  );
  expect(placeLine({ ...house, ...facts }, 'FACTORY')).toMatch(/^A座\/5层,6层\s生产$/);
});

it('shows prices in the units of rents and sales', () => {
  // A rent of 85,000 is divided by 10,000 to give 8.5, whereas the sale price of 1250 below is
  // already in units of 10,000 and stays as it is. Unit prices are rounded: 120.4 to 120 and
  // 30,000.6 to 30,001.
  expect(housePrice({ ...house, price: 85_000, unitPrice: 120.4 }, 'RENT')).toEqual({
    amount: '8.5',
    unit: '万元/月',
    note: '120元/m²·月',
  });
  expect(housePrice({ ...house, price: 1250, unitPrice: 30_000.6 }, 'SALE')).toEqual({
    amount: '1250',
    unit: '万元',
    note: '30001元/m²',
  });
});

const office = {
  shareRoomId: '1',
  productNo: 'G1',
  type: 'PRIVATE_OFFICE',
  productAmount: 0,
} as ShareRoomListRecord;

// `perUnit` is compared just in the rows that name one, because an undefined value is left out of
// the expected object. The row with "0.00" makes sure that a platform price of zero, even as text,
// falls back to the outlet's price of 5000.
it.each([
  [
    { minPrice: 5000, maxPrice: 10000, minUnitPrice: 500, maxUnitPrice: 600 },
    '5000~10000',
    '500~600元/工位·月',
  ],
  [{ minPrice: 5000, maxPrice: 5000, minUnitPrice: 500, maxUnitPrice: 500 }, '5000', '500元/工位·月'],
  [{ minPrice: 5000, vmrUnitPrice: 1500.4 }, '1500', undefined],
  // The office may write numbers as texts.
  [{ minPrice: 5000, vmrUnitPrice: '0.00' as unknown as number }, '5000', undefined],
  [{ type: 'CUSTOMIZABLE', minPrice: 5000 } as const, '价格面议', undefined],
])('shows the price of a shared office with %o', (facts, amount, perUnit) =>
  expect(shareRoomPrice({ ...office, ...facts })).toMatchObject({ amount, ...(perUnit && { perUnit }) }),
);

it('shows how much of a shared office is left, in its own unit', () => {
  expect(remainsLine(office)).toBe('剩余数量:0间');
  expect(remainsLine({ ...office, type: 'CUSTOMIZABLE', customWay: 'AREA' })).toBe('剩余数量:0平米');
});
