import { bfcPrice, rangeText, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { CustomerDemand, CustomerListRecord, CustomerOrder } from '../../domain/customers/customerOrder';
import { priceUnit } from '../../domain/customers/customerPrices';

type Bound = number | string | null | undefined;
type Words = 'row' | 'detail';

/** Rows of lists have less room than details. */
const words = { row: { to: '~', area: 'm²' }, detail: { to: '-', area: '平米' } };

/** As in "100~300m²". If there is only one limit, just that. */
const range = (least: Bound, most: Bound, unit: string, to = words.detail.to) =>
  withUnit(
    rangeText(least, most, (bound) => bfcPrice(bound), to),
    unit,
  );

/** As in "租写字楼" or "买新房(写字楼)". */
export function businessTypeText(order: CustomerDemand) {
  const { businessSegmentsEnum: segment, businessSegmentsEnumDesc, newRequirementTypeEnumDesc: kind } = order;
  switch (segment) {
    case 'LEASE':
    case 'RENT_SHOP':
      return '租' + (kind ?? '');
    case 'TRANSACTION':
    case 'SALE_SHOP':
      return '买' + (kind ?? '');
    case 'RENT_NEW_HOUSE':
    case 'SALE_NEW_HOUSE':
    case 'RENT_FACTORY':
    case 'SALE_FACTORY':
      return (businessSegmentsEnumDesc ?? '') + (kind ? `(${kind})` : '');
    default:
      return '';
  }
}

export function areaText({ minArea, maxArea }: CustomerDemand, style: Words = 'detail') {
  const { to, area } = words[style];
  // -1 means no upper limit.
  return Number(maxArea) === -1 ? range(minArea, null, area + '以上') : range(minArea, maxArea, area, to);
}

export const stationText = ({ minWorkStation, maxWorkStation }: CustomerDemand) =>
  range(minWorkStation, maxWorkStation, '工位');

/** The customer's total budget. Without one, his limit for each ㎡ or seat. */
export function priceText(order: CustomerDemand, style: Words = 'detail') {
  const { to } = words[style];
  const total = [order.minTotalRent || order.minPrice, order.maxTotalRent || order.maxPrice];
  return (
    range(total[0], total[1], priceUnit(order, 'total'), to) ||
    range(order.minUnitRent, order.maxUnitRent, priceUnit(order, 'unit', style), to)
  );
}

/** "不限" alone wouldn't say what it is about. */
export const placeText = (kind: '区域' | '商圈', names?: string | null) =>
  names === '不限' ? kind + names : (names ?? '');

/** Everything that a row says about the customer's wishes. */
export const demandSummary = (order: CustomerListRecord) =>
  joined(
    [
      businessTypeText(order),
      placeText('区域', order.regionName),
      Number(order.minArea) ? areaText(order, 'row') : '',
      priceText(order, 'row'),
      order.roomDecorationEnumDesc,
    ],
    '/',
  );

type Followed = Pick<
  CustomerOrder,
  'orderFollowTypeEnum' | 'orderFollowTypeEnumDesc' | 'orderFollowStatusEnum' | 'orderFollowStatusEnumDesc'
>;

/** The broker's progress with the customer. `isOver`: nothing more is to be done. */
export function stateTag(order: Followed) {
  const { orderFollowTypeEnum: type, orderFollowTypeEnumDesc, orderFollowStatusEnum } = order;
  const status = type === 'FOLLOWING' && orderFollowStatusEnum && order.orderFollowStatusEnumDesc;
  return {
    text: status || orderFollowTypeEnumDesc || (type === 'FOLLOWING' ? '跟进中' : ''),
    isOver: type !== 'FOLLOWING' && type !== 'PUT_OFF',
  };
}

const PLANNED = ['LEASE', 'TRANSACTION', 'RENT_SHOP', 'SALE_SHOP'];
const UNPLANNED = ['FACTORY', 'APARTMENT', 'VILLA', 'STOREHOUSE', 'LAND', 'PARKING_LOT', 'OTHER'];

/** Viewing plans are only for offices and shops. */
export const canHavePlan = ({ businessSegmentsEnum, requirementTypeEnum }: CustomerDemand) =>
  PLANNED.includes(businessSegmentsEnum ?? '') && !UNPLANNED.includes(requirementTypeEnum ?? '');
