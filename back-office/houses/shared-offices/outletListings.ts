/*
 * Answers what a single outlet lets: a sorted page of its products, and how many it has of each
 * type. Both start from the office's whole list of products and keep those of the asked outlet.
 * The page shares its price rules, size limits and sorting with the general product lists, but has
 * a shorter record of its own.
 */
import type { OutletListingQuery } from '../../../app/domain/houses/outlets/outletQueries.ts';
import type { OutletListingRecord } from '../../../app/domain/houses/outlets/outlets.ts';
import { type Answers, page, withRight } from '../../answers.ts';
import { choicesIn, matcher } from '../../tables/matching.ts';
import type { Product } from './product.ts';
import { limitsOf, priceRules, sorted } from './products.ts';

const matches = matcher<Product, OutletListingQuery>({
  ...priceRules,
  websiteId: ({ outlet }, id) => outlet.websiteId === id,
  type: ({ type }, wanted) => type === wanted,
  // Asking with false keeps products without a platform price, too, instead of looking for them.
  havingVmrUnitPrice: ({ vmrUnitPrice }, wanted) => !wanted || !!vmrUnitPrice,
});

const listingRecord = (product: Product): OutletListingRecord => ({
  ...limitsOf(product),
  id: product.shareRoomId,
  name: product.name,
  type: product.type,
  coverPicture: product.imgUrlList[0]?.imgUrl,
  vmrUnitPrice: product.vmrUnitPrice,
  minPrice: product.minPrice,
  maxPrice: product.maxPrice,
  minUnitPrice: product.minUnitPrice,
  maxUnitPrice: product.maxUnitPrice,
  shareRoomCustomWayEnum: product.customWay,
  productAmount: product.productAmount,
  patternOpen: product.patternOpen,
  patternOffice: product.patternOffice,
});

export const outletListings: Answers = {
  'GET /security/shareRoom/shareOffice/pageShareRoomForWebsiteDetail': withRight(
    'KIV_ROOM_SELECT',
    ({ office, person, query }) => {
      const wanted = choicesIn(query);
      // The outlet is just one more rule in the query, so without a websiteId nothing here limits
      // the products to one outlet.
      const products = office.houses.products.filter((product) => matches(product, wanted, person));
      // Sorting comes before paging, as otherwise each page would only be ordered within itself.
      const found = page(sorted(products, query.shareRoomForWebsiteDetailSortEnum), query);
      return { ...found, items: found.items.map(listingRecord) };
    },
  ),
  'GET /security/shareRoom/shareOffice/selectShareRoomAmountForWebsiteDetail'({ office, query }) {
    const types = office.houses.products
      .filter(({ outlet }) => outlet.websiteId === String(query.websiteId))
      .map(({ type }) => type);
    // Types come in the order in which they first appear: A, B, A gives A with 2 and B with 1. A
    // type the outlet doesn't let is left out, not counted as 0.
    return [...new Set(types)].map((type) => ({ type, amount: types.filter((one) => one === type).length }));
  },
};
