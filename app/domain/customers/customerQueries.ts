import type { OrderSort } from '../filters/customerFilters.ts';
import type { Told } from '../told.ts';
import type { CustomerDemand } from './customerOrder.ts';
import type {
  BusinessSegment,
  CustomerType,
  IntoLineType,
  OrderChannel,
  OrderFollowStatus,
  OrderFollowType,
  OrderRequirementType,
  RequirementType,
} from './customers.ts';

/** What lists of customers are narrowed by. */
export type CustomerListQuery = Told<{
  orderFollowTypeEnum: OrderFollowType;
  orderFollowStatusEnum: OrderFollowStatus;
  orderRequirementTypeEnum: OrderRequirementType;
  orderRequirementTypeEnums: readonly OrderRequirementType[];
  orderChannelEnum: OrderChannel;
  intoLineTypeEnum: IntoLineType;
  businessSegmentsEnum: BusinessSegment;
  requirementTypeEnum: RequirementType;
  /** "COOPERATION" finds customers whom several brokers share, as `cooperation` does. */
  customerTypeEnum: CustomerType | 'COOPERATION';
  cooperation: boolean;
  /** Customers for whom the broker may make a plan */
  isRoomPlan: boolean;
  regionId: string;
  businessAreaId: string;
  minArea: number;
  maxArea: number;
  /** Totals in 元, or 元/㎡ a month */
  minPrice: number;
  maxPrice: number;
  /** "2026-01-31" */
  minCallTime: string;
  maxCallTime: string;
  /** A part of a name, a number or a wanted place */
  keyword: string;
  orderSortEnum: OrderSort;
}>;

/** What a customer wants, as houses are recommended by it. */
export type CustomersWish = Pick<
  CustomerDemand,
  | 'businessSegmentsEnum'
  | 'requirementTypeEnum'
  | 'intentionGardenIds'
  | 'intentionRegionIds'
  | 'intentionBusinessAreaIds'
  | 'minArea'
  | 'maxArea'
  | 'minPrice'
  | 'maxPrice'
  | 'minUnitRent'
  | 'maxUnitRent'
  | 'roomDecorationEnum'
>;
