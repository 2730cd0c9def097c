import { yuanIn } from '../../app/domain/customers/customerPrices.ts';
import { type Answers, page, type Queried, withRight } from '../answers.ts';
import { homeCity } from '../geography/cities.ts';
import { listRow } from '../houses/lists/listRecord.ts';
import { findHouses } from '../houses/lists/pages.ts';
import type { House } from '../houses/stock/house.ts';
import { entryIn } from '../tables/entries.ts';
import { buys, uses, wantsNew } from './wantedHouses.ts';

/** Customers without a limit have none, 0 or -1. */
const limit = (value: unknown, worth = 1) => (Number(value) > 0 ? Number(value) * worth : null);

const idsIn = (ids?: string) =>
  String(ids ?? '')
    .split(',')
    .filter(Boolean);

type Wish = Queried<'/security/room/room/pageRoomKivForRecommend'>['query'];

/** The highest price for each ㎡, in yuan. */
const unitLimit = (wish: Wish) => limit(wish.maxUnitRent, yuanIn(wish).unit);

/**
 * Turns what a customer looks for into a query for lists of houses, which want totals in 万元. Of the place it
 * keeps only the region: houses near the wanted ones suit him, too. So do cheaper ones. If he has named a total,
 * the price for each ㎡ only follows from it.
 */
function houseQuery(wish: Wish) {
  const { businessSegmentsEnum, requirementTypeEnum } = wish;
  const maxPrice = limit(wish.maxPrice, yuanIn(wish).total / 10_000);
  const lease = buys(businessSegmentsEnum) ? 'SALE' : 'RENT';
  const regionIds = idsIn(wish.intentionRegionIds);
  return {
    leaseTypeEnum: lease,
    roomStatusEnums: [lease],
    actualUseEnum: entryIn(uses, requirementTypeEnum),
    regionIds,
    // The app doesn't say in which city he would take any region. It is mostly the brokers' own.
    cityCode: regionIds.length ? null : homeCity,
    minCoveredArea: limit(wish.minArea),
    maxCoveredArea: limit(wish.maxArea),
    maxPrice,
    maxUnitPrice: maxPrice ? null : unitLimit(wish),
  };
}

export const recommendationAnswers: Answers = {
  'GET /security/room/room/pageRoomKivForRecommend': withRight('KIV_ROOM_SELECT', (ask) => {
    // He can have a house done up, so those with the decoration that he wants only come first.
    const isDoneUp = (house: House) => Number(house.roomDecorationEnum === ask.query.roomDecorationEnum);
    const areaIds = idsIn(ask.query.intentionBusinessAreaIds);
    const isWhereAsked = ({ garden }: House) => Number(areaIds.includes(garden.businessAreaId));
    const dearest = unitLimit(ask.query) ?? Infinity;
    const isDear = (house: House) => Number(house.unitPrice > dearest);
    const found = wantsNew(ask.query.businessSegmentsEnum) ? [] : findHouses(ask, houseQuery(ask.query));
    const suited = found.toSorted(
      (one, other) =>
        isDoneUp(other) - isDoneUp(one) ||
        isWhereAsked(other) - isWhereAsked(one) ||
        isDear(one) - isDear(other),
    );
    const shown = page(suited, ask.query);
    return { ...shown, items: shown.items.map((house) => listRow(house, ask.person)) };
  }),
};
