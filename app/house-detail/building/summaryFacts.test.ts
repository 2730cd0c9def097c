/*
 * Pins the exact wording of the offers, with their rounding and the texts for an amount of zero.
 */
import { houseOffers, outletOffer } from './summaryFacts';

it('sums up what a building offers', () => {
  const garden = {
    roomAmount: 12,
    minCoveredArea: 80,
    maxCoveredArea: 300.5,
    minUnitRent: 5000,
    maxUnitRent: 5000,
    saleRoomAmount: 3,
    saleMinCoveredArea: 120.9,
    saleMinUnitRent: 35_000,
    saleMaxUnitRent: 42_500,
  };
  // 300.5 is cut to 300, two equal rents become one number, and without a largest sale area only
  // 120 is left of 120.9.
  expect(houseOffers(garden)).toEqual([
    { count: '在租房源12套\u00a0\u00a080-300m²', price: '5000元/平米/月' },
    { count: '在售房源3套\u00a0\u00a0120m²', price: '3.5-4.25万元/平米' },
  ]);
  expect(houseOffers({ roomAmount: 0 })).toEqual([{ count: '在租房源0套' }, { count: '在售房源0套' }]);
  expect(outletOffer({ websiteAmount: 2, minUnitPrice: 800 }).price).toBe('800元/位/月');
  // The known price is dropped too when there are no outlets.
  expect(outletOffer({ websiteAmount: 0, minPrice: 800 })).toEqual({ count: '暂无共享办公网点' });
});
