import type { HouseQuery } from '../../../app/domain/houses/houseQueries';
import type { MapPlace } from '../../../app/domain/mapPlaces';

/** The app's filters for houses, and what the map itself needs to know. */
export type MapRoomQuery = HouseQuery & {
  leaseTypeEnum: string;
  /** The level of the chosen place. */
  mapRoomLevelEnum: MapPlace['mapRoomLevelEnum'];
  searchParams: MapPlace | null;
  /** The last change was to a filter, not to the place. The map then stays where it is. */
  isSelectedFilter: boolean;
  /** The time of the last change, which tells apart two queries with the same filters. */
  currentTime: number;
};
