/*
 * Checks the texts for prices, remaining amounts and basic facts against small records that differ
 * by kind. The expected strings join all figures, so a change to any value, unit or caption shows
 * up.
 */
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { basicFacts, figuresOf, summaryOf } from './productFacts';

const product = (facts: Partial<ShareRoomRecord>): ShareRoomRecord => ({ shareRoomId: '1', ...facts });
/**
 * Equal unit prices must shrink to a single 950, and an amount of 0 must still be told.
 */
const office = product({
  type: 'PRIVATE_OFFICE',
  typeDesc: '独立办公室',
  minPrice: 9500,
  maxPrice: 10000,
  minUnitPrice: 950,
  maxUnitPrice: 950,
  productAmount: 0,
});
const madeToOrder = product({ type: 'CUSTOMIZABLE', customWay: 'AREA', productAmount: 420 });

it.each([
  ['an office', office, '9500-10000 总价·元/月 | 950 单价·元/工位/月 | 剩0间 独立办公室', '9500-10000元/月'],
  [
    "an office at the platform's own price",
    { ...office, vmrUnitPrice: 8550 },
    '8550元/月 9500-10000元/月 | 950 单价·元/工位/月 | 剩0间 独立办公室',
    '9500-10000元/月',
  ],
  ['a space made to order', madeToOrder, '价格面议 总价·元/月 | 价格面议 单价 | 剩420平米 ', '价格面议'],
  [
    'one with the platform’s own price',
    { ...madeToOrder, vmrUnitPrice: 30000 },
    '30000元/月 总价·元/月 | 价格面议 单价 | 剩420平米 ',
    '价格面议',
  ],
  ['one of which little is known', product({}), '-- 总价·元/月 | -- 单价·元/工位/月 |  ', '--元/月'],
])('prices %s', (_, record, figures, summary) => {
  // The unit is left out by the later figures, hence the default.
  const told = figuresOf(record).map(({ value, unit = '', caption }) => `${value}${unit} ${caption}`);
  expect(told.join(' | ')).toBe(figures);
  expect(summaryOf(record)).toBe(summary);
});

it('shows for each kind only the facts that it has', () => {
  // A fact counts as shown unless it says otherwise, so only an explicit false hides it.
  const labels = (record: ShareRoomRecord) =>
    basicFacts(record)
      .flat()
      .filter(({ shown = true }) => shown)
      .map(({ label }) => label)
      .join('');
  // The tail that open seats and customised spaces have in common. Offices put two more facts in
  // between.
  const always = '装修:支持租赁备案:钥匙:房源编码:';
  expect(labels(office)).toBe(
    '位置:格局:标准工位:最大容纳工位:结构:上下水:装修:支持租赁备案:可增加工位:加工位需付费:钥匙:房源编码:',
  );
  expect(labels(madeToOrder)).toBe(`位置:定制区间:定制方式:上下水:${always}`);
  expect(labels(product({ type: 'OPEN_STATION' }))).toBe(`位置:起租数量:${always}`);
});
