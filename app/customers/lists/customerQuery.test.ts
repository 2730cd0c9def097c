/*
 * Checks the way from chosen filters to the query, the sections and sort orders on offer, the
 * tracked attributes and the faults of typed ranges. The table of queries changes one part of an
 * empty filter at a time and names the place of the list, because both places treat the same
 * choice differently.
 */
import { withoutEmpty } from '../../core/tool/emptiness';
import { customerFilterForm, customerSorts } from '../../domain/filters/customerFilters';
import { areaFault, priceFault } from '../../widgets/filters/ranges/namedFaults';
import { type CustomerFilter, customerListQuery, type ListPlace } from './customerQuery';
import { moreAttributes } from './customerUsage';

/**
 * A filter in which only the city is set. It has no children, so neither a region nor a business
 * area is asked for.
 */
const clean: CustomerFilter = {
  position: { value: 'SHENZHEN', label: '' },
  price: {},
  area: {},
  more: {},
  demandTypes: [],
  orderSortEnum: 'DEFAULT_SORT',
};
/**
 * These fields are expected in every query of the table, and the page size is added case by case.
 */
const start = { orderFollowTypeEnum: 'FOLLOWING', orderSortEnum: 'DEFAULT_SORT' };
/**
 * Puts the given business areas under region 7. The one with an empty value stands for the whole
 * region, so only `regionId` is left of it.
 */
const inRegion = (...children: CustomerFilter['position'][]) => ({
  ...clean.position,
  children: [{ value: '7', label: '南山区', children }],
});

// In the tab a price is multiplied by 10 000, so 1.1 is asked for as 11 000. Elsewhere bounds are
// cut to whole numbers, not rounded: 79.9 to 100.5 becomes 79 to 100. A price from 0 has no
// `minPrice` in either place, whereas an area from 0 in the tab does send `minArea: 0`.
it.each<[string, ListPlace, Partial<CustomerFilter>, object]>([
  ['nothing', 'tab', {}, { pageSize: 20 }],
  ['nothing, over other screens', 'stacked', {}, { pageSize: 15 }],
  ['a region', 'tab', { position: inRegion({ value: '', label: '不限' }) }, { regionId: '7', pageSize: 20 }],
  [
    'a business area',
    'stacked',
    { position: inRegion({ value: '71', label: '科技园' }) },
    { regionId: '7', businessAreaId: '71', pageSize: 15 },
  ],
  ['at most 1万', 'tab', { price: { min: 0, max: 1 } }, { maxPrice: 10_000, pageSize: 20 }],
  [
    'a typed total',
    'tab',
    { price: { min: '1.1', max: '5' } },
    { minPrice: 11_000, maxPrice: 50_000, pageSize: 20 },
  ],
  ['a price by ㎡', 'stacked', { price: { min: 50, max: 80 } }, { minPrice: 50, maxPrice: 80, pageSize: 15 }],
  [
    'typed prices by ㎡',
    'stacked',
    { price: { min: '79.9', max: '100.5', typed: true } },
    { minPrice: 79, maxPrice: 100, pageSize: 15 },
  ],
  ['at most 50 by ㎡', 'stacked', { price: { min: 0, max: 50 } }, { maxPrice: 50, pageSize: 15 }],
  ['a small area', 'tab', { area: { min: 0, max: 20 } }, { minArea: 0, maxArea: 20, pageSize: 20 }],
  [
    'both kinds of need',
    'tab',
    { demandTypes: ['PRIORITY', 'URGENCY'] },
    { orderRequirementTypeEnums: ['PRIORITY', 'URGENCY'], pageSize: 20 },
  ],
  [
    'shared ones',
    'tab',
    { more: { customerTypeEnum: 'COOPERATION' } },
    { customerTypeEnum: 'COOPERATION', pageSize: 20 },
  ],
  [
    'shared ones by a flag',
    'stacked',
    { more: { customerTypeEnum: 'COOPERATION' } },
    { cooperation: true, pageSize: 15 },
  ],
])('asks for %s (%s)', (_, place, chosen, asked) => {
  // Empty fields are taken out before comparing, as the query of the tab holds an empty list of
  // needs when nothing is chosen. A bound of 0 survives this step.
  expect(withoutEmpty(customerListQuery({ ...clean, ...chosen }, 'FOLLOWING', place))).toEqual({
    ...start,
    ...asked,
  });
});

it('offers the filters that each class of customers has', () => {
  // Only titles are compared, in their order, so a change to the choices within a section goes
  // unnoticed here.
  const titles = (...given: Parameters<typeof customerFilterForm>) =>
    customerFilterForm(...given).map(({ title }) => title);
  expect(titles('FOLLOWING')).toEqual(['客户类型', '端口进客', '客户状态', '意向板块', '来电时间']);
  expect(titles('FOLLOWING', true)).toEqual(['客户类型', '客户状态', '需求', '来电时间']);
  expect(titles('DEAL')).toEqual(['客户类型', '来电时间']);
  expect(customerSorts('DEAL')).toHaveLength(8);
  expect(customerSorts('PUT_OFF')).toHaveLength(6);
});

it('tracks the labels of the choices, but not the port', () => {
  const form = customerFilterForm('FOLLOWING');
  // Only the start of the call time is given, so no attribute for its end may appear. 渠道 is not
  // among the titles listed above; it comes in as a follow-up section.
  const more = { customerTypeEnum: 'ONESELF', orderChannelEnum: 'MARKETING', minCallTime: '2026-01-02' };
  expect(moreAttributes({ ...more, intoLineTypeEnum: 'PAY_BOOTH' }, form)).toEqual({
    客户类型: '自拓客',
    渠道: '营销工具',
    '来电时间-开始': '2026-01-02',
  });
  // With the port as the only choice nothing is left to track, and the result is an empty object.
  expect(moreAttributes({ intoLineTypeEnum: 'PAY_BOOTH' }, form)).toEqual({});
});

// For an area, six digits are too many and descending bounds are refused, but equal ones pass; an
// empty range is a fault as well. A fault in a price names the bound at issue: with ['',
// '1234567.5'] it is the upper one.
it.each([
  [areaFault, [], '面积请输入5位以内数字'],
  [areaFault, ['123456'], '面积请输入5位以内数字'],
  [areaFault, ['100', '50'], '请输入正确面积区间'],
  [areaFault, ['50', '50'], undefined],
  [priceFault('单价'), ['12.345'], '最低单价请输入7位以内数字'],
  [priceFault('单价'), ['', '1234567.5'], '最高单价请输入7位以内数字'],
  [priceFault('单价'), ['12.5'], undefined],
])('checks a typed range', (faultOf, range, fault) => expect(faultOf(range)).toBe(fault));
