import type { MapPlace } from '../../../app/domain/mapPlaces';

/** Which houses the map shows, and how it came to that. Its further fields narrow the houses. */
export type MapRoomQuery = {
  leaseTypeEnum: string;
  /** The level that belongs to the chosen position. */
  mapRoomLevelEnum: MapPlace['mapRoomLevelEnum'];
  searchParams: MapPlace | null;
  /** The last change left the position alone, so the map stays where it is. */
  isSelectedFilter: boolean;
  isRoomCollecte?: 'YES' | 'NO' | null;
  roomRolesEnums?: string[];
  /** The chosen position */
  regionIds?: string[];
  businessAreaIds?: string[];
  lineIds?: string[];
  metroStationIds?: string[];
  /** Tells two queries with the same choices apart. */
  currentTime: number;
};
