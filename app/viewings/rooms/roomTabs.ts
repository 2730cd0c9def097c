import type { CustomerDemand } from '../../domain/customers/customerOrder';
import type { BusinessSegment, IntentionType, RequirementType } from '../../domain/customers/customers';
import type { ActualUse } from '../../domain/houses/houses';
import type { BusinessLeaseType } from '../../domain/viewings/viewingPlans';

export type RoomTab = {
  type: BusinessLeaseType;
  kind: { leaseTypeEnum: 'RENT' | 'SALE'; actualUseEnum: ActualUse };
  requirementTypeEnum: RequirementType;
  intentionType: IntentionType;
  /** The tab is there only for customers who want one of these. */
  segments: BusinessSegment[];
};

const office = { requirementTypeEnum: 'GARDEN' } as const;
const shop = { requirementTypeEnum: 'SHOP' } as const;

/** What a viewing plan can hold. */
export const roomTabs: RoomTab[] = [
  {
    type: 'BUILDING_RENT',
    kind: { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' },
    ...office,
    intentionType: 'NORMAL',
    segments: ['LEASE'],
  },
  {
    type: 'BUILDING_SALE',
    kind: { leaseTypeEnum: 'SALE', actualUseEnum: 'BUILDING' },
    ...office,
    intentionType: 'SALE',
    segments: ['TRANSACTION'],
  },
  {
    type: 'SHOP_RENT',
    kind: { leaseTypeEnum: 'RENT', actualUseEnum: 'SHOP' },
    ...shop,
    intentionType: 'NORMAL',
    segments: ['LEASE', 'RENT_SHOP'],
  },
  {
    type: 'SHOP_SALE',
    kind: { leaseTypeEnum: 'SALE', actualUseEnum: 'SHOP' },
    ...shop,
    intentionType: 'SALE',
    segments: ['TRANSACTION', 'SALE_SHOP'],
  },
];

type Order = Pick<CustomerDemand, 'businessSegmentsEnum' | 'requirementTypeEnum'>;

/**
 * The tabs for a customer: what he wants by now or, if he hasn't said whether shops or offices, what his plan has. All tabs
 * if there is no customer yet.
 */
export function tabsFor(order: Order | null, stored?: BusinessLeaseType) {
  if (!order) return roomTabs;
  const tabs = roomTabs.filter(({ segments }) =>
    (segments as string[]).includes(order.businessSegmentsEnum ?? ''),
  );
  // Whoever rents or buys a shop has said it already.
  if (tabs.length < 2) return tabs;
  const planned = roomTabs.find(({ type }) => type === stored);
  const requirement = order.requirementTypeEnum || planned?.requirementTypeEnum;
  return tabs.filter(({ requirementTypeEnum }) =>
    // The tab of shops is for customers who want shops or haven't said; the others are for all who don't want shops.
    requirementTypeEnum === 'SHOP' ? !requirement || requirement === 'SHOP' : requirement !== 'SHOP',
  );
}
