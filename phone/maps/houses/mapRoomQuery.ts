import type { HouseQuery } from '../../../app/domain/houses/houseQueries';
import type { MapPlace } from '../../../app/domain/mapPlaces';

/** Which houses the map shows, and how it came to that. */
export type MapRoomQuery = HouseQuery & {
  leaseTypeEnum: string;
  /** The level that belongs to the chosen position. */
  mapRoomLevelEnum: MapPlace['mapRoomLevelEnum'];
  searchParams: MapPlace | null;
  /** The last change left the position alone, so the map stays where it is. */
  isSelectedFilter: boolean;
  /** Tells two queries with the same choices apart. */
  currentTime: number;
};
