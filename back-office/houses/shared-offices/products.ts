/*
 * Filters, sorts and pages the products of shared offices and turns them into records.
 * findProducts picks what a person may see and has asked for; productPage and offeredPage then
 * sort, cut and convert it, each with its own kind of row. The price rules, limits and sorting are
 * exported, so that the lists of outlets and their products treat these fields alike.
 */
import type { ProductSort } from '../../../app/domain/filters/sorts.ts';
import { shareRoomTypes } from '../../../app/domain/houses/houseRecords.ts';
import type { ProductQuery } from '../../../app/domain/houses/houseQueries.ts';
import type { ListingSort } from '../../../app/domain/houses/outlets/outletQueries.ts';
import type { Person } from '../../account/persons.ts';
import { type Asker, page } from '../../answers.ts';
import { withCity } from '../../geography/cities.ts';
import { entryIn, hasEntry } from '../../tables/entries.ts';
import { choicesIn, isPartOf, matcher, type Rule, type Rules } from '../../tables/matching.ts';
import { expandRules, siteRules } from '../lists/siteRules.ts';
import { maySeeProducts } from '../whose.ts';
import type { Product } from './product.ts';

/** Lists of shared offices send "Y" where lists of houses send true. */
const isWanted = (wanted: unknown) => wanted === 'Y' || wanted === true;
/**
 * Makes a rule for a yes-or-no field. Anything but "Y" or true lets every product pass, so "N"
 * doesn't look for products that lack the feature. The person is handed on for tests such as
 * myExtension.
 */
const has =
  (test: (product: Product, person: Person) => boolean): Rule<Product> =>
  (product, wanted, _query, person) =>
    !isWanted(wanted) || test(product, person);

/** Seats of an office; of everything else how much is still free. */
export const sizeOf = ({ type, stationAmount, productAmount }: Product) =>
  type === 'PRIVATE_OFFICE' ? stationAmount : productAmount;

const customWays: Record<string, string> = { 2: 'STATION', 3: 'AREA' };

/** The product's price range has to overlap with the asked one. */
export const priceRules: Rules<
  Product,
  Pick<ProductQuery, 'minPrice' | 'maxPrice' | 'minUnitPrice' | 'maxUnitPrice'>
> = {
  // A product from 3200 to 4000 passes a minimum of 3500, as 4000 reaches it, but fails a maximum
  // of 3000. Without prices the defaults of -1 and Infinity fail any ordinary limit, so
  // made-to-order spaces drop out once a price is asked.
  minPrice: ({ maxPrice = -1 }, least) => maxPrice >= Number(least),
  maxPrice: ({ minPrice = Infinity }, most) => minPrice <= Number(most),
  minUnitPrice: ({ maxUnitPrice = -1 }, least) => maxUnitPrice >= Number(least),
  maxUnitPrice: ({ minUnitPrice = Infinity }, most) => minUnitPrice <= Number(most),
};

const rules: Rules<Product, ProductQuery> = {
  ...siteRules,
  ...expandRules,
  buildingIds: ({ outlet }, ids) => ids.includes(outlet.tower.id),
  websiteIds: ({ outlet }, ids) => ids.includes(outlet.websiteId),
  // One text searches two names: that of the rental company and that of the brand.
  companyName: ({ outlet }, name) =>
    isPartOf(outlet.rentalCompanyName, name) || isPartOf(outlet.brandName, name),
  roomNo: ({ productNo }, text) => isPartOf(productNo, text),
  keyword: ({ outlet, garden, productNo }, text) =>
    [outlet.websiteName, garden.gardenName, productNo].some((name) => isPartOf(name, text)),
  type: ({ type }, wanted) => type === wanted,
  // Kind 3 keeps spaces sold by ㎡ and kind 2 those by seats. A kind that isn't in customWays
  // filters nothing.
  amountType: ({ customWay }, kind) => !hasEntry(customWays, kind) || customWay === customWays[kind],
  // An office for 8 of which 3 are left counts as 8 here, but 3 free open seats count as 3.
  minAmount: (product, least) => sizeOf(product) >= Number(least),
  maxAmount: (product, most) => sizeOf(product) <= Number(most),
  patternOffice: ({ patternOffice }, count) => patternOffice === Number(count),
  patternOpen: ({ patternOpen }, count) => patternOpen === Number(count),
  ...priceRules,
  record: has(({ record }) => record === 'Y'),
  incStation: has(({ incStation }) => incStation === 'Y'),
  water: has(({ water }) => water),
  metro: has(({ metro }) => metro),
  havingKey: has(({ keyType }) => !!keyType),
  haveVmrPrice: has(({ vmrUnitPrice }) => !!vmrUnitPrice),
  haveImage: has(({ imgUrlList }) => imgUrlList.length > 0),
  saasRoom: has(({ saas }) => saas),
  myExtension: has(({ expandId }, { id }) => expandId === id),
};

const matches = matcher(rules);

/**
 * Takes any value under a known field name; the rules turn numbers given as text into numbers
 * themselves.
 */
type Wanted = { [Field in keyof ProductQuery]?: unknown };

export function findProducts({ office, person }: Asker, query: Wanted) {
  // Whoever may not see products gets an empty list, not a refusal.
  if (!maySeeProducts(person)) return [];
  const wanted = choicesIn(query);
  return office.houses.products.filter((product) => matches(product, wanted, person));
}

type Sort = Exclude<ProductSort | ListingSort, 'DEFAULT_SORT'>;

/**
 * Sorting is ascending throughout, so measures for descending orders are negated. The type demands
 * a measure for each sort order except DEFAULT_SORT.
 */
const measures: Record<Sort, (product: Product) => number> = {
  MIN_TO_MAX_STORAGE_STATION: ({ stationAmount }) => stationAmount,
  MAX_TO_MIN_STORAGE_STATION: ({ stationAmount }) => -stationAmount,
  NEW_EXPAND_ROOM: ({ expandTime }) => -expandTime,
  MAX_TO_MIN_UPDATE_TIME: ({ updateTime }) => -updateTime,
  MIN_TO_MAX_PRODUCT_AMOUNT: ({ productAmount }) => productAmount,
  MAX_TO_MIN_PRODUCT_AMOUNT: ({ productAmount }) => -productAmount,
  // Products without a price come last in both directions: 1e9 is above ordinary prices, and 0 is
  // above the negated ones.
  MIN_TO_MAX_UNIT_PRICE: ({ minUnitPrice = 1e9 }) => minUnitPrice,
  MAX_TO_MIN_UNIT_PRICE: ({ maxUnitPrice = 0 }) => -maxUnitPrice,
  MIN_TO_MAX_PRICE: ({ minPrice = 1e9 }) => minPrice,
  MAX_TO_MIN_PRICE: ({ maxPrice = 0 }) => -maxPrice,
};

/** The smallest and largest ㎡ of a made-to-order space, and how many seats have to be taken at least. */
export const limitsOf = ({ shareRoomId, type, customWay, productAmount }: Product) => ({
  customIntervalMin: customWay ? 10 : null,
  customIntervalMax: customWay ? productAmount : null,
  rentLeast: type === 'OPEN_STATION' ? 1 + (Number(shareRoomId) % 3) : null,
});

export function productRecord(product: Product) {
  // Takes out the nested objects, which are flattened below, and the lists of collectors and
  // shopkeepers, which don't belong in the answer. The other fields of the product pass through.
  const { outlet, garden, collectorIds, shopKeeperIds, ...facts } = product;
  return {
    ...facts,
    roomId: null,
    ...limitsOf(product),
    typeDesc: shareRoomTypes[facts.type],
    brandName: outlet.brandName,
    websiteId: outlet.websiteId,
    websiteName: outlet.websiteName,
    cityCode: garden.cityCode,
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    regionName: garden.regionName,
    businessName: garden.businessAreaName,
    latitude: garden.latitude,
    longitude: garden.longitude,
    buildingId: outlet.tower.id,
    buildingName: outlet.tower.name,
    floors: [{ name: `${outlet.floor}层` }],
  };
}

/** As it is shown in plans, and to choose for a chat. */
export function offeredRecord(product: Product) {
  // The same fields under another name: these answers call the custom way shareRoomCustomWayEnum,
  // as the listings of an outlet do.
  const { customWay, ...facts } = productRecord(product);
  return { ...facts, shareRoomCustomWayEnum: customWay };
}

export function sorted(products: Product[], sort = '') {
  const measure = entryIn(measures, sort);
  // Without a known sort order the same array comes back; otherwise a sorted copy does, and the
  // given one keeps its order.
  return measure ? products.toSorted((one, other) => measure(one) - measure(other)) : products;
}

type PageQuery = { currentPage?: string; pageSize?: string; shareRoomSortEnum?: string };

/** Rows name only the business area. */
const productRow = (product: Product) => ({
  ...productRecord(product),
  businessName: withCity(product.garden.businessAreaName, product.garden.cityCode),
});

/**
 * Both pages differ only in their rows: this one adds the city to the business area, while
 * offeredPage renames the custom way.
 */
export const productPage = (products: Product[], ask: { query: PageQuery }) =>
  recordPage(products, ask, productRow);
export const offeredPage = (products: Product[], ask: { query: PageQuery }) =>
  recordPage(products, ask, offeredRecord);

function recordPage<Row>(
  products: Product[],
  { query }: { query: PageQuery },
  recordOf: (product: Product) => Row,
) {
  // Sorts all products before cutting out the page, and builds records just for the rows on it.
  const found = page(sorted(products, query.shareRoomSortEnum), query);
  return { ...found, items: found.items.map(recordOf) };
}
