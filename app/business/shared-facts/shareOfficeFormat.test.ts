/*
 * Checks the texts shown for shared offices, both the general ones and those for posters. Five
 * sample products, covering the three types and the ways of customizing, run through two tables in
 * which a row holds a function name and its expected texts. The remaining tests cover what the
 * tables leave out: unknown amounts, a missing type, and ranges with a limit that is absent or 0.
 */
import type { SharedProduct } from '../../domain/sharing';
import { posterOfficeFormat } from './posterOfficeFormat';
import * as shareOfficeFormat from './shareOfficeFormat';

const { showMinMax, showMinMaxInt, showSaleMinMax, showCount, showTitle } = shareOfficeFormat;

const product = (facts: Partial<SharedProduct>): SharedProduct => ({
  shareRoomId: '1',
  name: '8人间',
  brandName: '聚点',
  websiteName: '云澜店',
  minPrice: 8000,
  productAmount: 3,
  ...facts,
});
/**
 * The 8.5 tells the two formats apart: `showOffice` cuts it to "8-10个", while posters keep
 * "8.5-10个".
 */
const office = product({
  type: 'PRIVATE_OFFICE',
  patternOpen: 8,
  patternOffice: 1,
  minStorageStation: 8.5,
  maxStorageStation: 10,
});
const seats = product({ type: 'OPEN_STATION', rentLeast: 2 });
const madeToOrder = { type: 'CUSTOMIZABLE', customIntervalMin: 20, customIntervalMax: 80 } as const;
const byArea = product({ ...madeToOrder, customWay: 'AREA' });
const bySeat = product({ ...madeToOrder, customWay: 'STATION' });
/**
 * Without `customWay`, texts given only for AREA and STATION can't match, so such formats return
 * "".
 */
const inNoWay = product(madeToOrder);

type Format = typeof posterOfficeFormat;
type Row = [keyof Format, ...string[]];
/**
 * Expected texts are matched by position, so a change of order here means reordering the columns
 * of both tables.
 */
const products = [office, seats, byArea, bySeat, inNoWay];
const textsOf = (format: Format, name: keyof Format) =>
  products.map((each) => (format[name] as (product: SharedProduct) => string)(each));

it.each<Row>([
  ['showTypeText', '格局(工位+办公室）', '起租数量', '定制区间', '定制区间', '定制区间'],
  ['showType', '8+1', '起租2个', '20-80平米', '20-80工位', ''],
  ['showOfficeLabel', '容纳人数', '起租人数', '可定制区间', '可定制区间', '可定制区间'],
  ['showOffice', '8-10个', '2个', '20-80㎡', '20-80个工位', ''],
  ['showTypeText2', '剩余数量', '剩余数量', '定制条件', '定制条件', '定制条件'],
  ['showCount', '3间', '3个', '20㎡起', '20个工位起', '20㎡起'],
  ['showTitle', '8人间 聚点', '8人间 云澜店', '8人间 云澜店', '8人间 云澜店', '8人间 云澜店'],
  ['showBrandLabel', '剩余数量', '剩余工位', '定制面积', '定制工位', ''],
  ['showBrandName', '3间', '3个', '20-80㎡', '20-80个', ''],
  ['showBrandNameUnit', '', '个', '㎡起', '个工位起', ''],
  ['showPrice', '8000', '8000', '价格面议', '价格面议', '价格面议'],
  ['showPriceUnit', '元/月起', '元/月起', '', '', ''],
])('%s', (name, ...texts) => expect(textsOf(shareOfficeFormat as Format, name)).toEqual(texts));

it.each<Row>([
  ['showTitle', '8人间', '8人间 云澜店', '8人间 云澜店', '8人间 云澜店', '8人间 云澜店'],
  ['showPrice', '8000元/月起', '8000元/月起', '价格面议', '价格面议', '价格面议'],
  ['showBrandLabel', '品牌', '起租人数', '定制条件', '定制条件', '定制条件'],
  ['showBrandName', '聚点', '2个', '20㎡起', '20个工位起', ''],
  ['showOffice', '8.5-10个', '2个', '20-80㎡', '20-80个工位', ''],
])('%s for posters', (name, ...texts) => expect(textsOf(posterOfficeFormat, name)).toEqual(texts));

it('shows how much is left only if that is known', () => {
  // 0 is a known amount and keeps its unit. With null, even made-to-order seats show nothing,
  // although their text is built from `customIntervalMin`. Without a type the number stands alone.
  expect(showCount({ ...seats, productAmount: 0 })).toBe('0个');
  expect(showCount({ ...bySeat, productAmount: null })).toBe('');
  expect(showCount(product({}))).toBe('3');
  expect(showTitle(product({}))).toBe('');
});

it('writes ranges, even if a limit is missing or 0', () => {
  expect(
    [
      { minArea: 12.7, maxArea: 30.2 },
      { minArea: 20, maxArea: 20 },
      { minArea: 0, maxArea: 30.9 },
      { minArea: 0 },
    ].map((record) => showMinMax(record, 'Area')),
  ).toEqual(['12-30', '20', '30', '0']);
  expect(posterOfficeFormat.showMinMax({ minArea: 12.7, maxArea: 30.2 }, 'Area')).toBe('12.7-30.2');
  // Each limit is rounded by itself: 12.5 goes up to 13, 30.4 down to 30.
  expect(showMinMaxInt({ beginUnitPrice: 12.5, endUnitPrice: 30.4 }, 'UnitPrice')).toBe('13-30');
  expect(showMinMaxInt(null, 'UnitPrice')).toBe('0');
  expect(showSaleMinMax({ saleMinUnitRent: 35000, saleMaxUnitRent: 52000 }, 'UnitRent', true)).toBe(
    '3.5-5.2',
  );
  expect(showSaleMinMax({ saleMaxUnitRent: 52000.5 }, 'UnitRent')).toBe('52000');
});
