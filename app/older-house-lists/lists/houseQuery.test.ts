/*
 * Pins down what the older lists send, display, reject and offer, without rendering anything. Full
 * lists, brief lists and sales are the three base cases, and rows vary them by use, page type or
 * found place. The query is checked through `sent`, labels through `rangeLabel`, faults through
 * `priceFaultOf` and the sections under 更多 through `moreForm`.
 */
import { withoutEmpty } from '../../core/tool/emptiness';
import type { ListedHouses } from './houseKinds';
import { type HouseFilter, houseQuery, noFilter } from './houseQuery';
import { moreForm } from './moreForm';
import { areas, priceFaultOf, pricesOf, rangeLabel } from './ranges';

const toLet: ListedHouses = { lease: 'RENT', pageType: 'HOUSE', use: 'BUILDING' };
const brief: ListedHouses = { ...toLet, isBrief: true };
const forSale: ListedHouses = { ...toLet, lease: 'SALE' };

/**
 * Filters that a row doesn't name come from `noFilter`. Empty fields are then removed, so a row
 * can assert that a field isn't sent at all.
 */
const sent = (list: ListedHouses, filter: Partial<HouseFilter> = {}) =>
  withoutEmpty(houseQuery(list, { ...noFilter, ...filter }));
const area = { value: '10202', label: '后海' };
/**
 * A position is nested: the type of place, then the region, then the business area. This one gives
 * region 102 and area 10202.
 */
const region = { value: 'quyu', label: '', children: [{ value: '102', label: '南山区', children: [area] }] };
/**
 * The only station has an empty value, which stands for the whole line, so no `metroStationIds`
 * may be sent.
 */
const line = {
  value: 'line',
  label: '',
  children: [{ value: '201', label: '1号线', all: true, children: [{ value: '', label: '不限' }] }],
};

// A row holds its name, the list, the filter, the fields that must be sent and one field that must
// not be. In the row with typed unit prices, 1.1 × 10,000 has to arrive as 11000 and 2.3 × 10,000
// as 23000, as whole numbers.
it.each([
  ['offices together with 商住', toLet, {}, { operation: true, roomRentTypeEnum: 'NORMAL' }, 'actualUseEnum'],
  ['offices alone in a brief list', brief, {}, { actualUseEnum: 'BUILDING' }, 'typeIndex'],
  ['the broker’s own', { ...toLet, pageType: 'myHouse' }, {}, { operation: false, myExpand: true }, 'quit'],
  ['those that he keeps up', { ...brief, pageType: 'myMaintain' }, {}, { pageSize: 20 }, 'operation'],
  ['claims', { ...forSale, pageType: 'resignationHouse' }, {}, { quit: true }, 'myExpand'],
  [
    'a business area by its id',
    toLet,
    { position: region },
    { regionId: '102', businessAreaId: '10202' },
    'lineId',
  ],
  [
    'a business area by its name',
    brief,
    { position: region },
    { regionId: '102', businessAreaName: '后海' },
    'businessAreaId',
  ],
  ['a whole metro line', toLet, { position: line }, { lineId: '201' }, 'metroStationIds'],
  ['the same in a brief list', brief, { position: line }, { metroLineId: '201' }, 'regionId'],
  [
    'a monthly total in 元',
    toLet,
    { price: { kind: 'total', min: 5000, max: 10000 } },
    { minPrice: 5000, maxPrice: 10000 },
    'minUnitPrice',
  ],
  [
    'a typed unit price in 万, rounded',
    forSale,
    { price: { kind: 'unit', typed: true, min: '1.1', max: '2.3' } },
    { minUnitPrice: 11000, maxUnitPrice: 23000 },
    'minTotalPrice',
  ],
  [
    'a total in 万元',
    forSale,
    { price: { kind: 'total', min: 200, max: 300 } },
    { minTotalPrice: 200, maxTotalPrice: 300 },
    'minPrice',
  ],
  [
    'a price by the seat',
    { ...brief, pageType: 'BUSINESS_AREA' },
    { price: { kind: 'station', min: 1000, max: 2000 } },
    { roomRentTypeEnum: 'BUSINESS_AREA', minStationPrice: 1000 },
    'minUnitPrice',
  ],
  [
    'what a search has found',
    { ...forSale, use: 'SHOP', found: { gardenId: '1001', companyId: '601', keyword: '云' } },
    {},
    { gardenId: '1001', keyword: '云', actualUseEnum: 'SHOP' },
    'companyId',
  ],
] as [string, ListedHouses, Partial<HouseFilter>, object, string][])(
  'asks for %s',
  (_name, list, filter, fields, leftOut) => {
    expect(sent(list, filter)).toMatchObject(fields);
    // `toMatchObject` ignores additional fields, so an unwanted one is noticed only by this second
    // check.
    expect(sent(list, filter)).not.toHaveProperty(leftOut);
  },
);

// The third column is the label that the panel passes in, the last one what the tab must show.
// Full lists to let spell out both ends, 50000-100000元/月, where brief ones keep 5-10万元/月. Rows
// with '…' have typed ends, from which the label must be built. An empty end gives 以下 or 以上, but a
// typed 0 is a real end, hence 0-0元.
it.each([
  [toLet, { kind: 'unit', min: 50, max: 80 }, '50-80元/㎡/月', '50-80元/㎡/月'],
  [toLet, { kind: 'total', min: 50000, max: 100000 }, '5-10万元/月', '50000-100000元/月'],
  [toLet, { kind: 'total', typed: true, min: '', max: '8000' }, '…', '8000元以下'],
  [toLet, { kind: 'total', typed: true, min: '0', max: '0' }, '…', '0-0元'],
  [toLet, {}, '', ''],
  [brief, { kind: 'total', min: 50000, max: 100000 }, '5-10万元/月', '5-10万元/月'],
  [brief, { kind: 'unit', typed: true, min: '60', max: '' }, '…', '60元/㎡/月以上'],
  [forSale, { kind: 'unit', min: 0, max: 2 }, '2万/㎡以下', '2万/㎡以下'],
  [forSale, { kind: 'total', min: 5000, max: '' }, '5000万元以上', '5000万以上'],
  [forSale, { kind: 'unit', typed: true, min: '', max: '3' }, '…', '3.0000万/㎡以下'],
  [forSale, { kind: 'unit', typed: true, min: '2', max: '3' }, '…', '2-3万/㎡'],
] as const)('labels a price in %j: %j, which the panel calls %s', (list, price, label, shown) => {
  expect(rangeLabel(list, pricesOf(list), price, label)).toBe(shown);
});

it('labels an area by its ends, but in brief lists as the panel does', () => {
  // The same choice is labelled twice, so the difference between `-` and `~` can come only from
  // the list.
  const chosen = { kind: 'area', min: 100, max: 200 };
  expect(rangeLabel(forSale, areas, chosen, '100~200㎡')).toBe('100-200㎡');
  expect(rangeLabel(brief, areas, chosen, '100~200㎡')).toBe('100~200㎡');
});

// `undefined` means that the range is accepted, as with 0 to 0 in a full list. Reversed ends such
// as 80 and 50 are refused in both kinds of list, but with different messages.
it.each([
  [toLet, ['1.2.3', ''], '请输入数字'],
  [toLet, ['', '-5'], '请输入大于0的数字'],
  [toLet, ['80', '50'], '输入不合法'],
  [toLet, ['0', '0'], undefined],
  [brief, ['', ''], '总价请输入7位以内数字'],
  [brief, ['80', '50'], '请输入正确总价区间'],
] as const)('checks in %j the range %j: %s', (list, range, fault) => {
  expect(priceFaultOf(list)(range, 'total')).toBe(fault);
});

// Titles are compared in order, so moving a section in `moreForm` breaks these rows. Two rows have
// no use: the full list then gets the sections of offices, the brief one doesn't.
it.each([
  [{ ...toLet, use: 'SHOP' }, ['一手代理', '租赁方式', '特色', '商铺类型']],
  [
    { ...forSale, use: 'FACTORY', pageType: 'noHouse' },
    ['房源状态', '一手代理', '出售方式', '特色', '厂房用途'],
  ],
  [{ ...brief, pageType: 'BUSINESS_AREA' }, ['租赁方式', '装修', '特色']],
  [{ lease: 'RENT', pageType: 'myMaintain', isBrief: true }, ['租赁方式', '特色']],
  [
    { lease: 'RENT', pageType: 'HOUSE' },
    ['一手代理', '租赁方式', '装修', '特色', '房产用途', '楼层', '格局筛选', '格局'],
  ],
  [{ ...brief, pageType: 'myHouse' }, ['实勘状态', '租赁方式', '装修', '特色', '楼层', '格局筛选', '格局']],
] as [ListedHouses, string[]][])('offers under 更多 in %j: %j', (list, titles) => {
  expect(moreForm(list).map(({ title }) => title)).toEqual(titles);
});
