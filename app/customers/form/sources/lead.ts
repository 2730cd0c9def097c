/*
 * Turns a lead into the part of the customer form that it can fill, with one function each for a
 * single lead, a lead from a package and one from the common pool. They rename the lead's fields
 * to those of the form and pass them through `known`. Each shows the caller's number masked in
 * `callerNumber` and keeps the unmasked one beside it in `callerNumberNature`, so both must be set
 * together. The order of the spreads matters, since later ones replace earlier values.
 */
import { bfcPrice, isSome } from '../../../core/tool/numbers';
import { isLease } from '../../../domain/customers/customerPrices';
import type {
  LeadForCustomer,
  PackageClueRecord,
  PoolLeadForCustomer,
} from '../../../domain/customers/customerSources';
import type { BusinessLeaseType } from '../../../domain/leads/poolLeads';
import { maskPhone } from '../../../domain/persons/phoneMasks';
import { localPhone } from '../../../domain/persons/phoneNumbers';
import { type CustomerForm, known } from '../customerForm';

type Known = Partial<CustomerForm>;

/**
 * Converts unit prices for sales and marks them as the entered kind only if the lead has one;
 * otherwise `orderPriceEnum` is left out. A price at one end is enough.
 */
export function fromLead(lead: LeadForCustomer): Known {
  const { minPrice, maxPrice, gardenName, webSiteId, webSiteName } = lead;
  // Whoever wants seats is asked for neither, and the broker wouldn't see what is stored.
  const { area, gardenId } = lead.intentionType === 'SHARE' ? {} : lead;
  const callerNumber = localPhone(lead.callerNumber);
  // Leads have prices in 元/㎡, the form has them in 万元/㎡ for sales.
  const price = (value?: string | number | null) => bfcPrice(value, !isLease(lead));
  // The whole lead is spread into `known`, including its raw `callerNumber`. The masked number
  // must therefore come after it, or the form would show the full one. A lead has a single area,
  // which becomes both ends of the range: 120 gives 120 to 120.
  return {
    ...known({
      ...lead,
      callTime: lead.callTimeDesc,
      intentionRegionIds: lead.regionId,
      intentionRegionNames: lead.regionName,
      intentionBusinessAreaIds: lead.businessId,
      intentionBusinessAreaNames: lead.businessAreaName,
      minArea: area,
      maxArea: area,
      minUnitRent: price(minPrice),
      maxUnitRent: price(maxPrice),
      roomDecorationEnum: lead.decoration,
    }),
    callerNumber: maskPhone(callerNumber, 'lead'),
    callerNumberNature: callerNumber,
    ...((isSome(minPrice) || isSome(maxPrice)) && { orderPriceEnum: 1 as const }),
    ...(gardenId && { gardens: [{ id: gardenId, name: gardenName ?? '', type: 'intentionGarden' }] }),
    ...(webSiteId && { websites: [{ id: webSiteId, name: webSiteName ?? '', type: 'intentionWebsite' }] }),
  };
}

/**
 * Each code travels with the label that the form shows for it, so the two can't drift apart when
 * they are combined below.
 */
const LEASE = { businessSegmentsEnum: 'LEASE', businessSegmentsEnumDesc: '租赁' };
const SALE = { businessSegmentsEnum: 'TRANSACTION', businessSegmentsEnumDesc: '售卖' };
const OFFICE = { requirementTypeEnum: 'GARDEN', requirementTypeEnumDesc: '写字楼' };
const SHOP = { requirementTypeEnum: 'SHOP', requirementTypeEnumDesc: '商铺' };
const FACTORY = { requirementTypeEnum: 'FACTORY', requirementTypeEnumDesc: '厂房' };

/** For a factory the broker has to choose himself between renting and buying. */
const businesses: Partial<Record<BusinessLeaseType, Known>> = {
  BUILDING_RENT: { ...LEASE, ...OFFICE },
  BUILDING_SALE: { ...SALE, ...OFFICE },
  SHOP_RENT: { ...LEASE, ...SHOP },
  SHOP_SALE: { ...SALE, ...SHOP },
  FACTORY_RENT: FACTORY,
  FACTORY_SALE: FACTORY,
};

/** A lead from a lead package. */
export function structureParams(lead: PackageClueRecord): Known {
  const callerNumber = localPhone(lead.customerNumber);
  // A business type that isn't in `businesses` adds nothing, and the broker then chooses for
  // himself. The city is taken only with its id: a name or code alone would leave the form with a
  // city that has no id.
  return {
    customerTypeEnum: 'PLATFORM',
    customerTypeEnumDesc: '平台客',
    ...businesses[lead.businessType],
    orderChannelEnum: 'VMRA',
    orderChannelEnumDesc: 'Velmora',
    orderSourceEnum: 'CUSTOMER_BAG',
    orderSourceEnumDesc: '潜客包',
    orderLineTypeEnum: 'OTHER',
    orderLineTypeEnumDesc: '其他',
    callerNumber: maskPhone(callerNumber, 'leadPackage'),
    callerNumberNature: callerNumber,
    ...known({
      callTime: lead.allocateTimeDesc,
      ...(lead.cityId && {
        intentionCityId: lead.cityId,
        intentionCityCode: lead.cityCode,
        intentionCityName: lead.cityName,
      }),
      intentionRegionIds: lead.areaId,
      intentionRegionNames: lead.areaName,
      intentionBusinessAreaIds: lead.businessAreaId,
      intentionBusinessAreaNames: lead.businessAreaName,
    }),
  };
}

/** What the form takes from a lead of the common pool. The broker himself asks for the rest. */
const poolFields = [
  'customerTypeEnum',
  'customerTypeEnumDesc',
  'businessSegmentsEnum',
  'businessSegmentsEnumDesc',
  'requirementTypeEnum',
  'requirementTypeEnumDesc',
  'orderChannelEnum',
  'orderChannelEnumDesc',
  'orderSourceEnum',
  'orderSourceEnumDesc',
  'orderLineTypeEnum',
  'orderLineTypeEnumDesc',
  'intentionCityName',
  'intentionRegionIds',
  'intentionRegionNames',
  'intentionBusinessAreaIds',
  'intentionBusinessAreaNames',
  'minArea',
  'maxArea',
  'minTotalRent',
  'maxTotalRent',
  'minUnitRent',
  'maxUnitRent',
] as const satisfies (keyof PoolLeadForCustomer)[];

/** In the pool a price of 0 means none. The number is shown masked, because the pool counts who uncovers it. */
export function fromPoolLead(lead: PoolLeadForCustomer): Known {
  // The number is brought into its local form before masking, so that the mask and the full number
  // start from the same digits.
  const callerNumber = localPhone(lead.callerNumber);
  // The line type 'OTHER' comes first so that the lead's own can replace it. `Number` turns 0,
  // '0', '0.00' and an empty text into 0, so these become null, while a name gives NaN and is
  // kept. This applies to the areas as well as the prices. Of several cities only the first id is
  // used: '12,34' gives '12'. Unit prices are preset as the entered kind, but `enteredPrice` still
  // picks the totals when only those are filled.
  return {
    orderLineTypeEnum: 'OTHER',
    orderLineTypeEnumDesc: '其他',
    ...known(
      Object.fromEntries(poolFields.map((field) => [field, Number(lead[field]) === 0 ? null : lead[field]])),
    ),
    callerNumber: maskPhone(callerNumber, 'lead'),
    callerNumberNature: callerNumber,
    ...(lead.intentionCityIds && { intentionCityId: lead.intentionCityIds.split(',')[0] }),
    orderPriceEnum: 1,
  };
}
