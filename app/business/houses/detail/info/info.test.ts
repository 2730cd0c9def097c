/*
 * Checks the texts of single facts and the choice of lines for a house. Each case spreads a few
 * fields over the same plain office to let, so that the result depends on those fields alone. The
 * functions under test are pure, so the cases need no set-up and no particular order.
 */
import type { RoomRecord } from '../../../../domain/houses/roomRecord';
import { detailedLines, furtherParts, hiddenFacts } from './catalogues';
import { type FactName, facts } from './facts';

/**
 * Holds just the fields that decide the catalogue and the state, hence the cast.
 */
const office = { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING', roomStatusEnum: 'RENT' } as RoomRecord;

// Each row has the label, the fields that differ and the expected text. Where undefined is
// expected, the fact returns no `text`, only its words for an empty value.
it.each<[FactName, Partial<RoomRecord>, unknown]>([
  ['格局', { officePattern: 2, openPattern: null }, '2+'],
  ['格局', { officePattern: 0, openPattern: 1 }, '0+1'],
  ['格局', { officePattern: 0, openPattern: 0 }, undefined],
  ['容纳工位', { minStation: 10, maxStation: 20 }, '10-20'],
  ['容纳工位', { minStation: 10 }, ''],
  ['递增点', { roomRentInfoModel: { increasePoint: 5, increasePointRemark: '次年起' } }, '5%,次年起'],
  ['递增点', { roomRentInfoModel: { increasePointRemark: '次年起' } }, '0%'],
  ['最短租期', { roomRentInfoModel: { roomTenancyAmount: 2, roomTenancyTypeEnum: 'YEAR' } }, '2年'],
  ['最短租期', { roomRentInfoModel: { roomTenancyAmount: 6 } }, '6月'],
  ['楼层', { floors: [{ name: '3层' }, { name: '4层' }] }, '3层,4层'],
  ['楼层', { roomRentWayEnum: 'BUILDING', floors: [{ name: '1层' }] }, '整栋'],
  ['物业费', { propertyFee: '', propertyFeeForBuilding: '16元' }, '16元'],
  ['消防防护', { roomFactoryModel: { fireControl: false } }, '无'],
  ['消防防护', {}, ''],
])('shows %s of %j', (name, record, text) => {
  // Units and limits aren't compared, only `text`.
  expect(facts[name]({ ...office, ...record }).text).toBe(text);
});

it('leaves out facts that are outdated or missing', () => {
  expect(hiddenFacts(office)).toEqual([]);
  expect(hiddenFacts({ ...office, roomProcessStatusEnum: 'RENTED' })).toEqual(['拓房人']);
  // Invalid data also counts as off the market, which is why 拓房人 follows the three facts about the
  // place.
  expect(hiddenFacts({ ...office, roomStatusEnum: 'INVALID_DATA' })).toEqual([
    '楼层',
    '房号',
    '钥匙',
    '拓房人',
  ]);
  expect(hiddenFacts({ ...office, roomPropertyRightTypeEnum: 'SHAEWDOFFICE' })).toEqual(['钥匙']);
});

it('shows homes used as offices like offices', () => {
  // The detailed lines fall back to those of BUILDING, but the further parts ask for that exact
  // use, so 电梯数量 is missing.
  const flat = { ...office, actualUseEnum: 'LIVINGBUILDING' } as const;
  expect(detailedLines(flat)).toEqual(detailedLines(office));
  expect(JSON.stringify(furtherParts(office))).toContain('电梯数量');
  expect(JSON.stringify(furtherParts(flat))).not.toContain('电梯数量');
});

const own = { commissionContent: '一个月' };
/**
 * Has a scheme of its own as well, so the last case proves that it doesn't step in for a shared
 * one that is switched off.
 */
const shared = { ...own, saasCommissionContent: '半个月' };
it.each([
  ['none', {}, undefined],
  ['its own', own, [['佣金方案']]],
  ['a shared one', { ...shared, saas: true }, [['佣金方案'], ['结佣条件'], ['结佣时间']]],
  ['a shared one that is switched off', { ...shared, saas: false }, undefined],
])('shows the commission scheme of a house with %s', (_, record, lines) => {
  // A part without lines is dropped as a whole, so `find` gives undefined and not an empty list.
  expect(furtherParts({ ...office, ...record }).find(({ title }) => title === '佣金方案')?.lines).toEqual(
    lines,
  );
});
