/*
 * Answers the paged list of outlets. A query mixes fields about the outlet itself with fields
 * about its products, so findOutlets first filters by the outlet's own rules, then attaches the
 * products and drops outlets without a fitting one. What is left is sorted, cut to a page and only
 * then turned into records.
 */
import type { SiteQuery } from '../../../app/domain/houses/houseQueries.ts';
import type { OutletListQuery, OutletSort } from '../../../app/domain/houses/outlets/outletQueries.ts';
import type { OutletListRecord } from '../../../app/domain/houses/outlets/outlets.ts';
import { type Answers, type Asker, page, withRight } from '../../answers.ts';
import { homeCity } from '../../geography/cities.ts';
import { picture } from '../../pictures/address.ts';
import { entryIn, hasEntry } from '../../tables/entries.ts';
import { choicesIn, isPartOf, matcher, type Rules } from '../../tables/matching.ts';
import { siteRules } from '../lists/siteRules.ts';
import { areasOf, hasPictures, offeredBy } from './outletRecord.ts';
import { type Outlet, outlets } from './outlets.ts';
import type { Product } from './product.ts';
import { priceRules } from './products.ts';

/**
 * Fields that are checked on the outlet itself. The rest of OutletListQuery has to get a rule in
 * productRules, as its type takes these fields out.
 */
type OutletField = keyof SiteQuery | 'websiteIds' | 'name' | 'brandId' | 'shareOfficeAreas';
const outletMatches = matcher<Outlet, Record<OutletField, unknown>>({
  ...siteRules,
  websiteIds: ({ websiteId }, ids) => ids.includes(websiteId),
  name: ({ websiteName }, text) => isPartOf(websiteName, text),
  brandId: ({ brandId }, id) => brandId === id,
  // One of the asked areas is enough; the outlet needn't have them all.
  shareOfficeAreas: (outlet, ids) => areasOf(outlet).some(({ id }) => ids.includes(id)),
});

/** An outlet matches if one of its products does. */
const productRules: Rules<Product, Omit<OutletListQuery, OutletField>> = {
  ...priceRules,
  shareRoomTypeEnum: ({ type }, wanted) => type === wanted,
  customWay: ({ customWay }, wanted) => customWay === wanted,
  minOpenStationAmount: ({ productAmount }, least) => productAmount >= Number(least),
  maxOpenStationAmount: ({ productAmount }, most) => productAmount <= Number(most),
  minPrivateStationAmount: ({ stationAmount }, least) => stationAmount >= Number(least),
  maxPrivateStationAmount: ({ stationAmount }, most) => stationAmount <= Number(most),
  patternOffice: ({ patternOffice }, count) => patternOffice === Number(count),
  // The amount is in seats or ㎡, depending on customWay, and these four rules don't look at the
  // unit. Without a customWay in the query, a space of 300 ㎡ passes a minimum of 60 seats.
  minCustomizableStationAmount: ({ productAmount }, least) => productAmount >= Number(least),
  maxCustomizableStationAmount: ({ productAmount }, most) => productAmount <= Number(most),
  customIntervalMin: ({ productAmount }, least) => productAmount >= Number(least),
  customIntervalMax: ({ productAmount }, most) => productAmount <= Number(most),
  // Ignores the asked value, so a false must not get this far. findOutlets deletes it beforehand.
  vmrUnitPrice: ({ vmrUnitPrice }) => !!vmrUnitPrice,
};
const productMatches = matcher(productRules);

/** Whether the query names a place or asks for recommendations. Other lists show the brokers' own city. */
const isAnywhere = (wanted: object) =>
  Object.keys(wanted).some(
    (field) => hasEntry(siteRules, field) || ['websiteIds', 'isRecommend'].includes(field),
  );

function findOutlets({ office, person, query }: Asker & { query: object }) {
  const wanted = choicesIn(query);
  // With only a sort order or a price asked, the list stays in the home city. A region, a metro
  // line or isRecommend lifts that limit.
  if (!isAnywhere(wanted)) wanted.cityCode = homeCity;
  // Has to come before the next line: the mere presence of the field counts as asking for products
  // and would drop outlets without a platform price.
  if (!wanted.vmrUnitPrice) delete wanted.vmrUnitPrice;
  // A single product has to pass the product rules; a cheap seat and a large office don't add up
  // to a match. Without such fields, outlets that let nothing stay in, too. The prices and seats
  // attached below cover the whole outlet, not just the fitting products.
  const asksForProducts = Object.keys(wanted).some((field) => hasEntry(productRules, field));
  return outlets
    .filter((outlet) => outletMatches(outlet, wanted, person))
    .map((outlet) => ({ outlet, ...offeredBy(office, outlet) }))
    .filter(
      ({ products }) =>
        !asksForProducts || products.some((product) => productMatches(product, wanted, person)),
    );
}

type Found = ReturnType<typeof findOutlets>[number];

const directions: Record<Exclude<OutletSort, 'DEFAULT_SORT'>, 1 | -1> = {
  MIN_TO_MAX_STORAGE_STATION: 1,
  MAX_TO_MIN_STORAGE_STATION: -1,
};

function sortedBy(found: Found[], sort?: string | null) {
  const direction = entryIn(directions, sort);
  // DEFAULT_SORT has no direction, so the outlets keep their order.
  if (!direction) return found;
  // Outlets without free seats have null here and count as 0, so they come first when ascending
  // and last when descending.
  return found.toSorted((one, other) => direction * ((one.rentAmount ?? 0) - (other.rentAmount ?? 0)));
}

/**
 * Takes the products out by name, so that only the prices and the number of free seats are spread
 * into the record.
 */
function listRecord({ outlet, products, ...offered }: Found): OutletListRecord {
  const { websiteId, websiteName, garden, tower } = outlet;
  return {
    ...offered,
    id: websiteId,
    name: websiteName,
    imgUrl: hasPictures(outlet) ? picture('room', `W${websiteId}`) : null,
    gardenId: garden.gardenId,
    buildingName: tower.name,
    cityCode: garden.cityCode,
    regionName: garden.regionName,
    businessAreaName: garden.businessAreaName,
  };
}

export const outletPages: Answers = {
  'GET /security/website/shareOffice/pageKivWebsite': withRight('KIV_ROOM_SELECT', (ask) => {
    const found = page(sortedBy(findOutlets(ask), ask.query.websiteSortEnum), ask.query);
    return { ...found, items: found.items.map(listRecord) };
  }),
};
