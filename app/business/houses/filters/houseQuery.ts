import { withoutEmpty } from '../../../core/tool/emptiness';
import type { HouseListQuery, HouseQuery, ProductQuery } from '../../../domain/houses/houseQueries';
import type { LeaseType } from '../../../domain/houses/houses';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { positionQuery, rangeQuery } from '../../../widgets/filters/filterQuery';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import type { PriceChoice } from '../../../widgets/filters/ranges/PriceRangePanel';
import type { HouseFilter, HousePageType, RoomStatusFilter, ShareTypes } from './houseFilter';
import { chosenRoles, myRoles } from './more/roles';

/** Brokers with this right only see houses of primary agents. */
export const PRIMARY_AGENT_ONLY = 'PRIMARY_AGENT_ROOM_SELECT';

type Asker = HouseKind & {
  /** Whether the broker holds `PRIMARY_AGENT_ONLY`. */
  isPrimaryAgent: boolean;
};

/** The part of the query that lists and the map share. Empty fields aren't sent. */
export function houseQuery({ position, price, area, more }: HouseFilter, asker: Asker): HouseQuery {
  return {
    ...positionQuery(position),
    ...priceQuery(price, asker.leaseTypeEnum),
    ...rangeQuery(area, ['minCoveredArea', 'maxCoveredArea']),
    ...moreQuery(more, asker),
  };
}

export type SearchFields = Partial<HouseQuery & ProductQuery>;

type ListAsker = Asker & {
  pageType: HousePageType;
  roomStatusEnums: readonly RoomStatusFilter[];
  /** Fields of a search. They replace the same fields of the filters. */
  searchParams?: SearchFields;
};

type Listed = (HouseListQuery | ProductQuery) & { pageSize: number };

/** Everything but the page number. */
export function houseListQuery(filter: HouseFilter, asker: ListAsker): Listed {
  const { leaseTypeEnum, pageType, roomStatusEnums, searchParams = {} } = asker;
  const common = houseQuery(filter, asker);
  // Empty fields of the search must not remove those of the filters.
  const searched = withoutEmpty(searchParams);
  const isMine = pageType === 'myHouse';
  if (leaseTypeEnum === 'SHARE') {
    return {
      pageSize: 20,
      ...typesQuery(filter.types),
      ...common,
      shareRoomSortEnum: filter.roomKivSortEnum,
      ...searched,
    };
  }
  return {
    pageSize: 20,
    // For the broker's own houses any role counts, unless he has chosen some.
    ...(isMine && { roomRolesEnums: myRoles(leaseTypeEnum) }),
    ...common,
    ...(isMine && { roomPropertyEnum: 'PERSONAL' }),
    imgSize: '210x160',
    operation: !isMine,
    roomStatusEnums,
    roomKivSortEnum: filter.roomKivSortEnum,
    ...searched,
  };
}

function priceQuery(price: PriceChoice, leaseType: LeaseType) {
  if (price.kind === 'total') return rangeQuery(price, ['minPrice', 'maxPrice']);
  // Brokers choose sale prices in 万元/㎡, the server takes 元/㎡.
  return rangeQuery(price, ['minUnitPrice', 'maxUnitPrice'], leaseType === 'SALE' ? 10_000 : undefined);
}

const SENT_AS_Y = ['incStation', 'myExtension', 'havingKey', 'water', 'record'];

function moreQuery(more: FilterValues, { leaseTypeEnum, actualUseEnum, isPrimaryAgent }: Asker) {
  const { noPrimaryAgent, noProtectRoom, leaseAll, actualUseEnum: use, ...query } = more;

  if (leaseTypeEnum === 'SHARE') {
    for (const field of SENT_AS_Y) if (query[field]) query[field] = 'Y';
  } else {
    query.actualUseEnumList = use ? [use] : usesUnder(actualUseEnum);
  }
  const roles = chosenRoles(query);
  if (roles.length) query.roomRolesEnums = roles;
  if (query.entrustQueryEnum === 'HAVE_ENTRUST') query.HAVE_ENTRUST = true;

  // Only brokers' own houses have this protection, and those of primary agents have another one.
  if (query.protectRoom || noProtectRoom) {
    Object.assign(query, { protectRoom: !noProtectRoom, roomPropertyEnum: 'PERSONAL', primaryAgent: false });
  }
  if (noPrimaryAgent) query.primaryAgent = false;
  if (query.noNote) query.roomNote = false;
  if (query.noImg) query.havingImg = false;
  if (leaseAll) query.leaseAll = true;
  if (leaseAll === false) query.leaseEnum = 'NO_LEASE';

  return isPrimaryAgent ? { ...query, primaryAgent: true, noPrimaryAgent: false } : query;
}

/** Lists of offices also show homes that may be used as offices. */
const usesUnder = (actualUse?: HouseKind['actualUseEnum']) =>
  actualUse === 'BUILDING' ? ['BUILDING', 'LIVINGBUILDING'] : actualUse && [actualUse];

function typesQuery({ type, amountType, minAmount = '', maxAmount = '', ...types }: ShareTypes) {
  const hasSeats = minAmount !== '' || maxAmount !== '';
  // The server's numbers for "open seats" and "seats of an office".
  const seatsOf = { OPEN_STATION: 4, PRIVATE_OFFICE: 5, CUSTOMIZABLE: undefined };
  const amount = (hasSeats && type && seatsOf[type]) || amountType;
  return { ...types, type, amountType: amount, minAmount, maxAmount };
}
