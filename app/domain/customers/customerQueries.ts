import type { OrderSort } from '../filters/customerFilters.ts';
import type { Nullable } from '../nullable.ts';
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

export type CustomerListQuery = Nullable<{
  orderFollowTypeEnum: OrderFollowType;
  orderFollowStatusEnum: OrderFollowStatus;
  orderRequirementTypeEnum: OrderRequirementType;
  orderRequirementTypeEnums: readonly OrderRequirementType[];
  orderChannelEnum: OrderChannel;
  intoLineTypeEnum: IntoLineType;
  businessSegmentsEnum: BusinessSegment;
  requirementTypeEnum: RequirementType;
  /** "COOPERATION" finds shared customers, as `cooperation` does. */
  customerTypeEnum: CustomerType | 'COOPERATION';
  cooperation: boolean;
  /** Only customers for whom the broker may make a plan. */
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
  /** Part of a name, phone number or wanted place. */
  keyword: string;
  orderSortEnum: OrderSort;
}>;

/** What the customer is looking for, to get houses recommended for him. */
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
