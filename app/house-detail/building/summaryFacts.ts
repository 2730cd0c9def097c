/*
 * Turns the counts, areas and prices of a building into the texts of the summary card. houseOffers
 * gives two entries, rentals before sales, and outletOffer gives one for shared offices. An amount
 * that isSome rejects, zero included, leads to a text without a price.
 */
import { bfcPrice, isSome, rangeText, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { GardenStatistics, GardenWebsiteSummary } from '../../domain/houses/buildings/gardenRecords';

/** The number of houses and their price. */
type Offer = { count: string; price?: string };

/**
 * Cuts off the decimals before converting, so 42,500 gives 4.25. The unit is added by the caller.
 */
const inTenThousands = (value: number) => bfcPrice(Math.floor(value), true);

export function houseOffers(garden: GardenStatistics): Offer[] {
  const { roomAmount, minCoveredArea, maxCoveredArea, minUnitRent, maxUnitRent } = garden;
  const { saleRoomAmount, saleMinCoveredArea, saleMaxCoveredArea, saleMinUnitRent, saleMaxUnitRent } = garden;
  // An empty area takes its spaces and unit with it: 12 with '80-300' gives '在租房源12套', two
  // no-break spaces and '80-300m²', but 12 with '' ends after '套'.
  const offer = (name: string, amount: number | null | undefined, area: string, price: string): Offer =>
    isSome(amount)
      ? { count: `${name}${amount}套${area && `\u00a0\u00a0${area}m²`}`, price }
      : { count: `${name}0套` };
  return [
    offer(
      '在租房源',
      roomAmount,
      rangeText(minCoveredArea, maxCoveredArea, Math.floor),
      withUnit(rangeText(minUnitRent, maxUnitRent, Math.floor), '元/平米/月'),
    ),
    offer(
      '在售房源',
      saleRoomAmount,
      rangeText(saleMinCoveredArea, saleMaxCoveredArea, Math.floor),
      withUnit(rangeText(saleMinUnitRent, saleMaxUnitRent, inTenThousands), '万元/平米'),
    ),
  ];
}

export function outletOffer({ websiteAmount, ...prices }: GardenWebsiteSummary): Offer {
  if (!isSome(websiteAmount)) return { count: '暂无共享办公网点' };
  const { minPrice, maxPrice, minUnitPrice, maxUnitPrice } = prices;
  // Monthly prices and prices per seat are separate ranges. If only the smallest price per seat is
  // known, as 800, the text is '800元/位/月' without a separator.
  return {
    count: `含${websiteAmount}个共享办公网点`,
    price: joined(
      [
        withUnit(rangeText(minPrice, maxPrice, Math.floor), '元/月'),
        withUnit(rangeText(minUnitPrice, maxUnitPrice, Math.floor), '元/位/月'),
      ],
      '\u2003',
    ),
  };
}
