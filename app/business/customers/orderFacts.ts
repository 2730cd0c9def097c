import { bfcPrice, rangeText, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { CustomerDemand, CustomerListRecord, CustomerOrder } from '../../domain/customers/customerOrder';
import { pricedAs } from '../../domain/customers/customerPrices';

type Bound = number | string | null | undefined;
type Words = 'row' | 'detail';

/** Rows are written more tightly than details. */
const words = { row: { to: '~', area: 'm²' }, detail: { to: '-', area: '平米' } };

/** "100~300m²", or the one bound that there is. */
const range = (least: Bound, most: Bound, unit: string, to = words.detail.to) =>
  withUnit(
    rangeText(least, most, (bound) => bfcPrice(bound), to),
    unit,
  );

/** What the customer wants to do with which kind of house: "租写字楼", "买新房(写字楼)". */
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
  // A maximum of -1 means that there is none.
  return Number(maxArea) === -1 ? range(minArea, null, area + '以上') : range(minArea, maxArea, area, to);
}

export const stationText = ({ minWorkStation, maxWorkStation }: CustomerDemand) =>
  range(minWorkStation, maxWorkStation, '工位');

const unitPrices = {
  seat: { form: '元/位/月', row: '元/位月', detail: '元/位·月' },
  factory: { form: '元/㎡/天', row: '元/m²·天', detail: '元/平·天' },
  lease: { form: '元/㎡/月', row: '元/m²·月', detail: '元/平·月' },
  sale: { form: '万元/㎡', row: '万元/平', detail: '万元/平' },
};

const totals = { sale: '万元', factory: '万元/月', seat: '元/月', lease: '元/月' };

/** The unit of a customer's prices, in which the form asks for them and the server keeps them. */
export function priceUnit(
  order: Parameters<typeof pricedAs>[0],
  kind: 'total' | 'unit',
  style: Words | 'form' = 'form',
) {
  const price = pricedAs(order);
  return kind === 'total' ? totals[price] : unitPrices[price][style];
}

/** What the customer can spend in all, else what a ㎡ or a seat may cost. */
export function priceText(order: CustomerDemand, style: Words = 'detail') {
  const { to } = words[style];
  const total = [order.minTotalRent || order.minPrice, order.maxTotalRent || order.maxPrice];
  return (
    range(total[0], total[1], priceUnit(order, 'total'), to) ||
    range(order.minUnitRent, order.maxUnitRent, priceUnit(order, 'unit', style), to)
  );
}

/** "不限" alone would not say of what. */
export const placeText = (kind: '区域' | '商圈', names?: string | null) =>
  names === '不限' ? kind + names : (names ?? '');

/** All that a row tells of what the customer wants. */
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

/** How far the broker has got with the customer, and whether that is the end of it. */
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

/** Viewing plans hold offices and shops only. */
export const canHavePlan = ({ businessSegmentsEnum, requirementTypeEnum }: CustomerDemand) =>
  PLANNED.includes(businessSegmentsEnum ?? '') && !UNPLANNED.includes(requirementTypeEnum ?? '');
