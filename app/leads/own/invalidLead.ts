import type { LeadForCustomer } from '../../domain/customers/customerSources';
import { maskPhone } from '../../domain/persons/phoneMasks';

type Bound = number | string | null | undefined;

const textOf = (bound: Bound) => (bound == null ? '' : String(bound));

/** The name of its field is told twice: what the lead has under `from`, the office looks for under `to`. */
const copies = [
  ['regionId', 'intentionRegionIds', 'regionName', 'intentionRegionNames'],
  ['businessId', 'intentionBusinessAreaIds', 'businessAreaName', 'intentionBusinessAreaNames'],
  ['webSiteId', 'intentionWebsiteIds', 'webSiteName', 'intentionWebsiteNames'],
  ['gardenId', 'intentionGardenIds', 'gardenName', 'intentionGardenNames'],
] as const;

/** Seats where there are any, else the ㎡. A most without a least counts only beside a number of seats. */
function totalsOf({
  intentionType,
  minWorkStation,
  maxWorkStation,
  area,
  minPrice,
  maxPrice,
}: LeadForCustomer) {
  const [low, high] = [textOf(minPrice), textOf(maxPrice)];
  if (!low && !high) return {};
  const hasSeats = !!minWorkStation && !!maxWorkStation;
  if (!low && !hasSeats) return {};
  const isShared = intentionType === 'SHARE' && hasSeats;
  if (!isShared && !area) return {};
  const [least, most] = isShared ? [minWorkStation, maxWorkStation] : [area, area];
  const product = (...factors: Bound[]) =>
    String(factors.reduce<number>((result, factor) => result * Math.trunc(Number(factor)), 1));
  return { minTotalRent: product(least, low || high), maxTotalRent: product(most, high || low) };
}

/** A lead as it goes out when it is of no use: all that is known of it, in the fields of a customer. */
export function invalidLead(lead: LeadForCustomer) {
  const { callerNumber, area, minPrice, maxPrice, decoration, minWorkStation, maxWorkStation } = lead;
  const places = copies
    .filter(([id]) => lead[id])
    .map(([id, ids, name, names]) => ({ [ids]: lead[id], [names]: lead[name] }));
  return {
    ...lead,
    callerNumber: maskPhone(textOf(callerNumber), 'lead'),
    ...Object.assign({}, ...places),
    ...(area && { minArea: String(area), maxArea: String(area) }),
    ...((minPrice || maxPrice) && {
      orderPriceEnum: 1,
      minUnitRent: textOf(minPrice),
      maxUnitRent: textOf(maxPrice),
      ...totalsOf(lead),
    }),
    ...(decoration && { roomDecorationEnum: decoration }),
    ...((minWorkStation || maxWorkStation) && {
      minWorkStation: textOf(minWorkStation),
      maxWorkStation: textOf(maxWorkStation),
    }),
  };
}
