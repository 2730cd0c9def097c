/*
 * Builds the input of the customer form by laying partial records over the facts of a lead.
 * Helpers derive one aspect each, from the lead's type, its demand, its house or its segment, and
 * return an empty record where they have nothing to say. The order of the spreads in
 * `mapClueToOrder` decides conflicts, since later ones win.
 */
import type { LeadForCustomer } from '../../domain/customers/customerSources';
import type { ClueRecord } from '../../domain/leads/leads';

type Known = Partial<LeadForCustomer>;

const PLATFORM: Known = { customerTypeEnum: 'PLATFORM', customerTypeEnumDesc: '平台客' };
const HOTLINE: Known = { orderLineTypeEnum: 'FOUR_HUNDRED', orderLineTypeEnumDesc: '400' };
const LEASE: Known = { businessSegmentsEnum: 'LEASE', businessSegmentsEnumDesc: '租赁' };
const SALE: Known = { businessSegmentsEnum: 'TRANSACTION', businessSegmentsEnumDesc: '售卖' };
const OFFICE: Known = { requirementTypeEnum: 'GARDEN', requirementTypeEnumDesc: '写字楼' };
const SHOP: Known = { requirementTypeEnum: 'SHOP', requirementTypeEnumDesc: '商铺' };
const FACTORY: Known = { requirementTypeEnum: 'FACTORY', requirementTypeEnumDesc: '厂房' };

/** A lead without wishes counts as looking for an office to rent. */
const wished = ({ businessSegmentsEnum, requirementTypeEnum }: ClueRecord): Known => ({
  ...(!businessSegmentsEnum && LEASE),
  ...(!requirementTypeEnum && OFFICE),
});

/**
 * Rent is tested first, so FACTORY_RENT wins even beside a segment of SALE_FACTORY. The empty
 * record leaves the values set before it alone.
 */
function factoryOf({ businessSegmentsEnum, leaseTypeEnum }: ClueRecord): Known {
  if (leaseTypeEnum === 'FACTORY_RENT' || businessSegmentsEnum === 'RENT_FACTORY')
    return { ...LEASE, ...FACTORY };
  if (leaseTypeEnum === 'FACTORY_SALE' || businessSegmentsEnum === 'SALE_FACTORY')
    return { ...SALE, ...FACTORY };
  return {};
}

/** Customers of the segments of their own could get no houses into their viewings. */
const shops: Partial<Record<string, Known>> = {
  RENT_SHOP: { ...LEASE, ...SHOP },
  SALE_SHOP: { ...SALE, ...SHOP },
};

function originOf(lead: ClueRecord): Known {
  switch (lead.clueTypeEnum) {
    case 'EXTRANET':
      return { ...PLATFORM, orderLineTypeEnum: 'ENTRUST', orderLineTypeEnumDesc: '预约看房' };
    case 'TICKET':
      // `factoryOf` has to follow `wished`: for FACTORY_RENT without a requirement, `wished` puts
      // in GARDEN, which FACTORY then replaces.
      return { ...PLATFORM, ...HOTLINE, ...wished(lead), ...factoryOf(lead) };
    case 'TICKET_ME':
      return { customerTypeEnum: 'ONESELF', customerTypeEnumDesc: '自拓客', ...HOTLINE, ...wished(lead) };
    default:
      return {};
  }
}

function demandOf(lead: ClueRecord): Known {
  if (lead.demandType === 'SHOP') return SHOP;
  if (lead.demandType === 'BUILDING') return OFFICE;
  return lead.demandType === 'FACTORY' ? factoryOf(lead) : {};
}

function intentionOf({ roomId, webSiteId }: ClueRecord) {
  // Tested before `roomId`, because a seat has both ids and would otherwise pass for a normal
  // house.
  if (webSiteId)
    return { intentionType: 'SHARE', intentionTypeDesc: '共享办公', typeName: '共享办公网点' } as const;
  if (roomId)
    return { intentionType: 'NORMAL', intentionTypeDesc: '普通租赁', typeName: '普通房源' } as const;
  // Sets no `intentionType`, so one that the lead brings along stays.
  return { typeName: '大厦' };
}

/**
 * Turns a lead into what the customer form takes. Its city goes along, because its regions belong to that
 * city.
 */
export function mapClueToOrder(lead: ClueRecord): LeadForCustomer {
  // `callTime` is taken out only to keep it from the customer.
  const { requirementTypeEnum, callTime, ...facts } = lead;
  // The lead's own facts come first, to be overridden. `shops` comes after the demand because SHOP
  // alone leaves the segment at RENT_SHOP, which has to become LEASE.
  return {
    ...facts,
    requirementTypeEnum: requirementTypeEnum === 'BUILDING' ? 'GARDEN' : requirementTypeEnum,
    intentionCityId: lead.cityId,
    intentionCityCode: lead.cityCode,
    intentionCityName: lead.cityName,
    ...originOf(lead),
    ...intentionOf(lead),
    ...demandOf(lead),
    ...shops[lead.businessSegmentsEnum ?? ''],
    lineRoom: lead.title,
  };
}
