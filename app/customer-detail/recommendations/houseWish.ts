import type { CustomerDemand } from '../../domain/customers/customerOrder';

/** "不限" narrows nothing, and the server doesn't know the word. */
const known = (ids?: string | null) => (ids === '不限' ? null : ids);

const kindAndPrices = (order: CustomerDemand) => ({
  requirementTypeEnum: order.requirementTypeEnum,
  businessSegmentsEnum: order.businessSegmentsEnum,
  minPrice: order.minTotalRent,
  maxPrice: order.maxTotalRent,
});

/** What a customer wants, as recommended houses are asked for. */
export const houseWish = (order: CustomerDemand) => ({
  ...kindAndPrices(order),
  intentionGardenIds: order.intentionGardenIds,
  intentionRegionIds: known(order.intentionRegionIds),
  intentionBusinessAreaIds: known(order.intentionBusinessAreaIds),
  minArea: order.minArea,
  maxArea: order.maxArea,
  minUnitRent: order.minUnitRent,
  maxUnitRent: order.maxUnitRent,
  roomDecorationEnum: order.roomDecorationEnum,
});

/** The same for a customer who wants a shared office. */
export const outletWish = (order: CustomerDemand) => ({
  ...kindAndPrices(order),
  regionIds: known(order.intentionRegionIds),
  businessAreaIds: known(order.intentionBusinessAreaIds),
  websiteIds: known(order.intentionWebsiteIds),
  minWorkStation: order.minWorkStation,
  maxWorkStation: order.maxWorkStation,
  minUnitPrice: order.minUnitRent,
  maxUnitPrice: order.maxUnitRent,
  isRecommend: true,
});
