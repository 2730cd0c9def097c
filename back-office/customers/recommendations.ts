import { yuanIn } from '../../app/domain/customers/customerPrices.ts';
import { type Answers, page, type Queried, withRight } from '../answers.ts';
import { listRecord } from '../houses/lists/listRecord.ts';
import { findHouses } from '../houses/lists/pages.ts';
import { entryIn } from '../tables/entries.ts';
import { buys, uses } from './wantedHouses.ts';

/**
 * Turns what a customer looks for into a query for lists of houses, which want totals in 万元. Of the place it
 * keeps only the region: houses near the wanted ones suit him, too.
 */
function houseQuery({
  businessSegmentsEnum,
  requirementTypeEnum,
  ...wish
}: Queried<'/security/room/room/pageRoomKivForRecommend'>['query']) {
  const { total } = yuanIn({ businessSegmentsEnum, requirementTypeEnum });
  const lease = buys(businessSegmentsEnum) ? 'SALE' : 'RENT';
  return {
    leaseTypeEnum: lease,
    roomStatusEnums: [lease],
    actualUseEnum: entryIn(uses, requirementTypeEnum),
    regionIds: String(wish.intentionRegionIds ?? '')
      .split(',')
      .filter(Boolean),
    minCoveredArea: wish.minArea,
    maxCoveredArea: Number(wish.maxArea) > 0 ? wish.maxArea : null,
    maxPrice: Number(wish.maxPrice) ? (Number(wish.maxPrice) * total) / 10_000 : null,
  };
}

export const recommendationAnswers: Answers = {
  'GET /security/room/room/pageRoomKivForRecommend': withRight('KIV_ROOM_SELECT', (ask) => {
    const found = page(findHouses(ask, houseQuery(ask.query)), ask.query);
    return { ...found, items: found.items.map((house) => listRecord(house, ask.person)) };
  }),
};
