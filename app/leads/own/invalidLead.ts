import { isSome } from '../../core/tool/numbers';
import type { LeadForCustomer } from '../../domain/customers/customerSources';
import { maskPhone } from '../../domain/persons/phoneMasks';

type Bound = number | string | null | undefined;

const textOf = (bound: Bound) => (bound == null ? '' : String(bound));

/** Places of a lead and the fields of a customer into which they are copied: id to ids, name to names. */
const copies = [
  ['regionId', 'intentionRegionIds', 'regionName', 'intentionRegionNames'],
  ['businessId', 'intentionBusinessAreaIds', 'businessAreaName', 'intentionBusinessAreaNames'],
  ['webSiteId', 'intentionWebsiteIds', 'webSiteName', 'intentionWebsiteNames'],
  ['gardenId', 'intentionGardenIds', 'gardenName', 'intentionGardenNames'],
] as const;

/**
 * The unit prices multiplied by the seats of a shared office, or else by the ㎡. A maximum price without a
 * minimum counts only if the lead has seats.
 */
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
  const hasSeats = isSome(minWorkStation) && isSome(maxWorkStation);
  if (!low && !hasSeats) return {};
  const isShared = intentionType === 'SHARE' && hasSeats;
  if (!isShared && !isSome(area)) return {};
  const [least, most] = isShared ? [minWorkStation, maxWorkStation] : [area, area];
  const product = (...factors: Bound[]) =>
    String(factors.reduce<number>((result, factor) => result * Math.trunc(Number(factor)), 1));
  return { minTotalRent: product(least, low || high), maxTotalRent: product(most, high || low) };
}

/** The request for an invalid lead needs it in the fields of a customer. */
export function invalidLead(lead: LeadForCustomer) {
  const { callerNumber, area, minPrice, maxPrice, decoration, minWorkStation, maxWorkStation } = lead;
  const places = copies
    .filter(([id]) => lead[id])
    .map(([id, ids, name, names]) => ({ [ids]: lead[id], [names]: lead[name] }));
  return {
    ...lead,
    callerNumber: maskPhone(textOf(callerNumber), 'lead'),
    ...Object.assign({}, ...places),
    ...(isSome(area) && { minArea: String(area), maxArea: String(area) }),
    ...((isSome(minPrice) || isSome(maxPrice)) && {
      orderPriceEnum: 1,
      minUnitRent: textOf(minPrice),
      maxUnitRent: textOf(maxPrice),
      ...totalsOf(lead),
    }),
    ...(decoration && { roomDecorationEnum: decoration }),
    ...((isSome(minWorkStation) || isSome(maxWorkStation)) && {
      minWorkStation: textOf(minWorkStation),
      maxWorkStation: textOf(maxWorkStation),
    }),
  };
}
