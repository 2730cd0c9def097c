/*
 * Suggests buildings, outlets, rental companies and business centres for the text that a broker
 * types. The candidates come from `findHouses`, `findProducts` or `centresIn`, and buildings are
 * offered only if a house or product was found in them. `roomSearchStatistics` adds counts made by
 * `tally`, while the older searches give just the places. Those older searches share
 * `olderSuggestions`, which is set up once with a lease type and fixed filters and then called for
 * each request.
 */
import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import { type Answers, type Queried, withRight } from '../../answers.ts';
import { centresIn } from '../../gardens/centres.ts';
import { gardens } from '../../geography/gardens.ts';
import { isPartOf } from '../../tables/matching.ts';
import { outlets } from '../shared-offices/outlets.ts';
import { findProducts } from '../shared-offices/products.ts';
import { rentalCompanies } from '../stock/companies.ts';
import type { House } from '../stock/house.ts';
import type { Wanted } from './matches.ts';
import { closedStates, findHouses } from './pages.ts';

/**
 * Ids that don't occur get no entry, so callers can test with `has`: `['a', 'b', 'a']` gives 2 for
 * a, 1 for b and nothing for c.
 */
const tally = (ids: string[]) => {
  const counts = new Map<string, number>();
  for (const id of ids) counts.set(id, (counts.get(id) ?? 0) + 1);
  return counts;
};

const gardensNamed = (text = '') => gardens.filter(({ gardenName }) => isPartOf(gardenName, text));

type Search = Queried<'/security/room/room/roomSearchStatistics'>;

/** Buildings by name. Without a chosen state, each can come twice: with houses on the market and off it. */
function houseSuggestions(ask: Search) {
  const { keyWord, leaseTypeEnum, actualUseEnum, myRoom, roomStatusEnum } = ask.query;
  // The state falls back on ALL_ROOM so that houses off the market are searched too. Without them
  // the second group below would have nothing to count.
  const query: Wanted = {
    leaseTypeEnum,
    actualUseEnum,
    roomStatusEnums: [roomStatusEnum ?? 'ALL_ROOM'],
    ...(myRoom && {
      roomPropertyEnum: 'PERSONAL',
      roomRolesEnums: ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM'],
    }),
  };
  const houses = findHouses(ask, query);
  const count = (wanted: (house: House) => boolean) =>
    tally(houses.filter(wanted).map(({ garden }) => garden.gardenId));
  // The state of a house on the market has the same name as its lease type, RENT or SALE, so one
  // comparison serves both.
  const isOpen = ({ roomStatusEnum: state }: House) => state === leaseTypeEnum;
  // A search among the broker's own houses or in a chosen state gets one group. Otherwise there
  // are two, and each house falls into exactly one, as the second takes what `isOpen` refuses.
  const groups: [string, Map<string, number>][] =
    myRoom || roomStatusEnum
      ? [['全部', count(() => true)]]
      : [
          [leaseTypeEnum === 'SALE' ? '在售' : '在租', count(isOpen)],
          ['无效', count((house) => !isOpen(house))],
        ];
  // Suggestions follow the order of `gardens`, then of the groups. A building with three houses to
  // let and two others gives 在租 with 3 and 无效 with 2. A group without houses there gives no
  // suggestion.
  return gardensNamed(keyWord).flatMap(({ gardenId, gardenName, businessAreaName }) =>
    groups
      .filter(([, counts]) => counts.has(gardenId))
      .map(([status, counts]) => ({
        gardenId,
        gardenName,
        businessName: businessAreaName,
        status,
        count: counts.get(gardenId),
      })),
  );
}

/** The app shows `businessName` and then searches for `gardenId`, also where these are an outlet's. */
function productSuggestions(ask: Search) {
  const { keyWord = '', searchEnum } = ask.query;
  // Products with an amount of zero go first, so a place that has only these gets no count and is
  // not suggested.
  const products = findProducts(ask, {}).filter(({ productAmount }) => productAmount > 0);
  const byOutlet = searchEnum === 'WEBSITE_NAME';
  // Each product adds one, whatever its amount. The ids must be of the same kind as those in
  // `named`, so `byOutlet` decides both.
  const counts = tally(products.map(({ outlet, garden }) => (byOutlet ? outlet.websiteId : garden.gardenId)));
  const named = byOutlet
    ? outlets
        .filter(({ websiteName }) => isPartOf(websiteName, keyWord))
        .map((one) => [one.websiteId, one.websiteName])
    : gardensNamed(keyWord).map(({ gardenId, gardenName }) => [gardenId, gardenName]);
  return named
    .filter(([id]) => counts.has(id))
    .map(([id, name]) => ({
      gardenId: id,
      gardenName: name,
      businessName: name,
      status: '',
      count: counts.get(id),
    }));
}

type OlderSearch = Queried<'/security/room/room/selectRoomOption'>;

/** The states that an older list shows. The list of houses off the market sends only its use. */
function statesOf(lease: HouseLease, { roomStatusEnum, operation, actualUseEnum }: OlderSearch['query']) {
  // A state in the query goes first. Otherwise a RENT request with a use but no `operation` gets
  // RENTED, PUBLIC and INFORMATION, and any other RENT request gets RENT alone.
  if (roomStatusEnum) return [roomStatusEnum];
  return actualUseEnum && !operation ? closedStates[lease] : [lease];
}

/** Buildings by name or by the code of a house in them, and rental companies by name. */
const olderSuggestions =
  (lease: HouseLease, fixed: Wanted = {}) =>
  (ask: OlderSearch) => {
    const { keyword = '', actualUseEnum, operation } = ask.query;
    // The keyword stays out of this search, because it may fit a building, a house code or a
    // company, which are checked separately below. `operation` is text, hence the comparison with
    // 'false'.
    const houses = findHouses(ask, {
      actualUseEnum,
      leaseTypeEnum: lease,
      roomStatusEnums: statesOf(lease, ask.query),
      ...(operation === 'false' && mine),
      ...fixed,
    });
    // A fitting name isn't enough: one of the houses found must be in the building. A fitting
    // house code brings in its building once, however many codes fit.
    const found = gardens.filter(({ gardenId, gardenName }) =>
      houses.some(
        ({ garden, roomNo }) =>
          garden.gardenId === gardenId && (isPartOf(gardenName, keyword) || isPartOf(roomNo, keyword)),
      ),
    );
    // For SALE the first test fails, so no company is offered. Houses are tied to companies by
    // name, which must be identical on both sides.
    const companies = rentalCompanies.filter(
      ({ rentalCompanyName: name }) =>
        lease === 'RENT' && isPartOf(name, keyword) && houses.some(({ companyName }) => companyName === name),
    );
    return [
      ...found.map(({ gardenId, gardenName, cityCode, businessAreaName }) => ({
        gardenId,
        gardenName,
        cityCode,
        businessAreaName,
        roomRentTypeEnum: 'NORMAL' as const,
      })),
      ...companies.map(({ rentalCompanyId, rentalCompanyName }) => ({
        companyId: rentalCompanyId,
        companyName: rentalCompanyName,
        flag: true,
      })),
    ];
  };

/**
 * `olderSuggestions` can use this although it stands higher up, because it reads it only when a
 * request comes in.
 */
const mine = { roomRolesEnums: ['MY_EXPAND_ROOM'] };

/** Also finds business centres, by their own names or their buildings'. */
const suggestionsWithCentres = (ask: OlderSearch) => {
  const { keyword, roomKivPageTypeEnum, operation, actualUseEnum } = ask.query;
  const centres = centresIn(ask, { keyword }).map(
    ({ businessCenterId, businessCenterName, gardenId, gardenName, cityCode, businessAreaName }) => ({
      businessCenterId,
      businessCenterName,
      gardenId,
      gardenName,
      cityCode,
      businessAreaName,
      roomRentTypeEnum: 'BUSINESS_AREA' as const,
    }),
  );
  // A page of business centres gets these alone. Elsewhere they come after buildings and
  // companies, and only if the request has neither an `operation` nor a use.
  return roomKivPageTypeEnum === 'BUSINESS_CENTER_TYPE'
    ? centres
    : [...olderSuggestions('RENT')(ask), ...(operation || actualUseEnum ? [] : centres)];
};

export const searchAnswers: Answers = {
  'GET /security/room/room/selectIndexRoomOption': suggestionsWithCentres,
  'GET /security/room/room/selectRoomOption': suggestionsWithCentres,
  'GET /security/room/room/selectMyMaintainRoomOption': olderSuggestions('RENT', mine),
  'GET /security/room/saleRoom/selectSaleRoomOption': olderSuggestions('SALE'),

  'GET /security/room/room/roomSearchStatistics': withRight('KIV_ROOM_SELECT', (ask) =>
    ask.query.leaseTypeEnum === 'SHARE' || ask.query.searchEnum === 'WEBSITE_NAME'
      ? productSuggestions(ask)
      : houseSuggestions(ask),
  ),
};
