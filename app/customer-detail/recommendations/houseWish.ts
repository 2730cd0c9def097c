/*
 * Turns a customer's demand into the two queries for recommendations, one for houses and one for
 * shared offices. Kind and total price are common to both, while regions and unit prices go out
 * under different names: `minUnitRent` keeps its name for houses and becomes `minUnitPrice` for
 * shared offices. Neither query holds a page number or size, so the callers add them.
 */
import type { CustomerDemand } from '../../domain/customers/customerOrder';

/** The server doesn't know "不限" (any). */
const known = (ids?: string | null) => (ids === '不限' ? null : ids);

/**
 * The total rent goes out as `minPrice` and `maxPrice`. The rent per unit is a separate limit that
 * each query adds itself.
 */
const kindAndPrices = (order: CustomerDemand) => ({
  requirementTypeEnum: order.requirementTypeEnum,
  businessSegmentsEnum: order.businessSegmentsEnum,
  minPrice: order.minTotalRent,
  maxPrice: order.maxTotalRent,
});

/** The query for recommended houses. */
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

/** The query for recommended shared offices. */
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
