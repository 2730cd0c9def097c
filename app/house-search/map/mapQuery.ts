import { type HouseFilter, noFilter } from '../../business/houses/filters/houseFilter';
import { houseQuery } from '../../business/houses/filters/houseQuery';
import type { FilterOption } from '../../domain/filters/FilterOption';
import type { ActualUse } from '../../domain/houses/houses';
import type { HouseKind } from '../../domain/houses/houseTypeTabs';
import type { MapPlace } from '../../domain/mapPlaces';
import { idsOf } from '../../widgets/filters/filterQuery';

export type MapPanel = keyof typeof isNarrowed;

/** Filters of the map that aren't in its bar. */
export type MapChoice = {
  /**
   * The last change: a panel, a switch on the map ("switch"), or houses that were changed on another screen
   * ("houses").
   */
  changed?: MapPanel | 'switch' | 'houses';
  /** The panel that was changed last, even if something else has changed since. */
  panel?: MapPanel;
  /** "YES" shows only favourites. "NO" is sent when that is switched off. */
  isRoomCollecte?: 'YES' | 'NO' | null;
  /** A place found by name. Any further choice ends it. */
  place?: MapPlace;
  /** The time of the choice, in ms. */
  at: number;
};

type Asker = HouseKind & { isPrimaryAgent: boolean };

/**
 * The query of the house list, with what the phone's map needs: how close to look and what has just changed.
 */
export function mapQuery(filter: HouseFilter, asker: Asker, choice: MapChoice) {
  const { leaseTypeEnum, actualUseEnum } = asker;
  const { changed, panel, isRoomCollecte, place, at } = choice;
  const { position } = filter;
  const isEverywhere = !position.children?.length;
  return {
    pageSize: 20,
    actualUseEnum: (filter.more.actualUseEnum as ActualUse | undefined) || actualUseEnum,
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

/** The map expects all of these lists, even empty ones. */
const nowhere = { regionIds: [], businessAreaIds: [], lineIds: [], metroStationIds: [] };

const hasRange = ({ min = '', max = '' }: HouseFilter['price' | 'area']) => min !== '' || max !== '';

const isNarrowed = {
  position: ({ position }: HouseFilter) => !!position.children?.length,
  price: ({ price }: HouseFilter) => hasRange(price),
  area: ({ area }: HouseFilter) => hasRange(area),
  more: ({ more }: HouseFilter) => Object.keys(more).length > 0,
};

/** A single business area shows its buildings, several show their numbers of houses. */
function levelOf({ value, children = [] }: FilterOption) {
  const inside = idsOf(children.flatMap((place) => place.children ?? []));
  if (!children.length) return 'REGION';
  if (value === 'line') return inside.length ? 'METRO_STATION' : 'METRO_LINE';
  return inside.length === 1 ? 'GARDEN' : 'BUSINESS';
}

/** Counts only the houses that the map would show at the found place. */
export const placeSearchQuery = (asker: Asker) => ({
  ...houseQuery(noFilter, asker),
  leaseTypeEnum: asker.leaseTypeEnum,
  roomTypeEnum: asker.leaseTypeEnum,
  roomStatusEnums: [asker.leaseTypeEnum],
  operation: true,
});
