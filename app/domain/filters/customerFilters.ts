/*
 * Builds the filter sections and sort choices of a customer list as plain data. Sections used by
 * more than one form are built once, when the module loads, and shared, so they must not be
 * changed in place. The two exported functions choose among them by the customer's class.
 */
import {
  businessSegments,
  customerTypes,
  intoLineTypes,
  orderChannels,
  orderFollowStatuses,
  type OrderFollowType,
  orderRequirementTypes,
} from '../customers/customers.ts';
import { options } from '../enumItems.ts';
import type { FilterForm } from './FilterForm.ts';
import { oneOf } from './sections.ts';

/**
 * Hangs below the ONESELF choice, so it shows only while that is selected.
 */
const channels = oneOf(
  '渠道',
  'orderChannelEnum',
  options(orderChannels, 'MARKETING', 'REGULAR_CUSTOMER', 'OTHERS_INTRODUCTION', 'OTHER'),
);

/** Shared customers (合作客) are a type of their own here, though each of them is also one of the other two. */
const types = oneOf('客户类型', 'customerTypeEnum', [
  ...options(customerTypes, 'PLATFORM'),
  { value: 'ONESELF', label: customerTypes.ONESELF, children: channels },
  { value: 'COOPERATION', label: '合作客' },
]);

/**
 * The spread replaces one label for this filter only; the shared table keeps "已带看".
 * DATE_TO_TAKE_SEE is not offered.
 */
const statuses = oneOf(
  '客户状态',
  'orderFollowStatusEnum',
  options(
    { ...orderFollowStatuses, HAD_TAKE_SEE: '有带看' },
    ...(['RECOMMENDED', 'HAD_TAKE_SEE', 'TALKING'] as const),
  ),
);

/**
 * Without `as const`, `type` would widen to string and `fields` to an array, and neither would fit
 * `DateRangeSection`.
 */
const callTimes = {
  title: '来电时间',
  type: 'daterange',
  fields: ['minCallTime', 'maxCallTime'],
  placeholders: ['开始时间', '结束时间'],
  required: true,
} as const;

/** The filters under "更多". Only customers in the class FOLLOWING have a progress to filter by. */
export function customerFilterForm(followType: OrderFollowType, isStacked = false): FilterForm {
  // `isStacked` has no effect here: DEAL gives the same two sections either way.
  if (followType !== 'FOLLOWING') return [types, callTimes];
  return isStacked
    ? [types, statuses, oneOf('需求', 'orderRequirementTypeEnum', options(orderRequirementTypes)), callTimes]
    : [
        types,
        oneOf('端口进客', 'intoLineTypeEnum', options(intoLineTypes)),
        statuses,
        oneOf(
          '意向板块',
          'businessSegmentsEnum',
          options(businessSegments, 'LEASE', 'TRANSACTION', 'SALE_NEW_HOUSE', 'RENT_NEW_HOUSE'),
        ),
        callTimes,
      ];
}

/**
 * Key order is display order, because `options` without values lists the keys as written.
 */
const sorts = {
  DEFAULT_SORT: '默认排序',
  MIN_TO_MAX_FOLLOW_TIME: '跟进时间',
  MAX_TO_MIN_COVERED_AREA: '需求面积从大到小',
  MIN_TO_MAX_COVERED_AREA: '需求面积从小到大',
  MAX_TO_MIN_UNIT_PRICE: '需求单价从大到小',
  MIN_TO_MAX_UNIT_PRICE: '需求单价从小到大',
};
const contractSorts = {
  MIN_TO_MAX_CONTRACT_EXPIRE: '合同到期天数从小到大',
  MAX_TO_MIN_CONTRACT_EXPIRE: '合同到期天数从大到小',
};
export type OrderSort = keyof typeof sorts | keyof typeof contractSorts;

/**
 * DEAL gets 6 + 2 = 8 entries, other classes 6.
 */
export const customerSorts = (followType: OrderFollowType): ReturnType<typeof options<OrderSort>> => [
  ...options(sorts),
  ...(followType === 'DEAL' ? options(contractSorts) : []),
];
