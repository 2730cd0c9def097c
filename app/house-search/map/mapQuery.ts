import { type HouseFilter, noFilter } from '../../business/houses/filters/houseFilter';
import { houseQuery } from '../../business/houses/filters/houseQuery';
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { HouseKind } from '../../domain/houses/houseTypeTabs';
import type { MapPlace } from '../../domain/mapPlaces';
import { idsOf } from '../../widgets/filters/filterQuery';

/** The panels of the map's filter bar */
export type MapPanel = keyof typeof isNarrowed;

/** What the map is narrowed by besides the filters of its bar. */
export type MapChoice = {
  /** What changed last: a panel, a switch on the map itself, or the houses, which were changed elsewhere in the app. */
  changed?: MapPanel | 'switch' | 'houses';
  /** The panel that changed last, whatever has changed since. */
  panel?: MapPanel;
  /** Only favourites, or no longer only them. */
  isRoomCollecte?: 'YES' | 'NO' | null;
  /** Found by its name. It holds until the next change. */
  place?: MapPlace;
  /** When the broker chose this. */
  at: number;
};

type Asker = HouseKind & { isPrimaryAgent: boolean };

/** The list's query with what the map needs to know besides: how close to look, and what has just changed. */
export function mapQuery(filter: HouseFilter, asker: Asker, choice: MapChoice) {
  const { leaseTypeEnum, actualUseEnum } = asker;
  const { changed, panel, isRoomCollecte, place, at } = choice;
  const { position } = filter;
  const isEverywhere = !position.children?.length;
  return {
    pageSize: 20,
    actualUseEnum: filter.more.actualUseEnum || actualUseEnum,
    ...nowhere,
    lineNames: position.value === 'line' ? (position.children ?? []).map(({ label }) => label) : [],
    ...houseQuery(filter, asker),
    leaseTypeEnum,
    imgSize: '210x160',
    operation: true,
    roomStatusEnums: [leaseTypeEnum],
    roomKivSortEnum: 'DEFAULT_SORT',
    mapRoomLevelEnum: place?.mapRoomLevelEnum ?? levelOf(position),
    searchParams: place ?? null,
    hasSelectedFilter: !!panel && isNarrowed[panel](filter),
    isSelectedFilter: !!changed && changed !== 'position',
    isRoomCollecte,
    resetPosition: changed === 'position' && isEverywhere,
    currentTime: at,
  };
}

/** The map expects each of these lists, whatever the position is made of. */
const nowhere = { regionIds: [], businessAreaIds: [], lineIds: [], metroStationIds: [] };

const hasRange = ({ min = '', max = '' }: HouseFilter['price' | 'area']) => min !== '' || max !== '';

const isNarrowed = {
  position: ({ position }: HouseFilter) => !!position.children?.length,
  price: ({ price }: HouseFilter) => hasRange(price),
  area: ({ area }: HouseFilter) => hasRange(area),
  more: ({ more }: HouseFilter) => Object.keys(more).length > 0,
};

/** One business area shows its buildings; several show how many houses each has. */
function levelOf({ value, children = [] }: FilterOption) {
  const inside = idsOf(children.flatMap((place) => place.children ?? []));
  if (!children.length) return 'REGION';
  if (value === 'line') return inside.length ? 'METRO_STATION' : 'METRO_LINE';
  return inside.length === 1 ? 'GARDEN' : 'BUSINESS';
}

/** The houses that are counted for each place that a search finds: those which the map would then show there. */
export const placeSearchQuery = (asker: Asker) => ({
  ...houseQuery(noFilter, asker),
  leaseTypeEnum: asker.leaseTypeEnum,
  roomTypeEnum: asker.leaseTypeEnum,
  roomStatusEnums: [asker.leaseTypeEnum],
  operation: true,
});
