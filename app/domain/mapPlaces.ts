import type { RoomRecord } from './houses/roomRecord.ts';
import type { Nullable } from './nullable.ts';

/** What a mark on the map stands for. */
export type MapRoomLevel = 'REGION' | 'BUSINESS' | 'GARDEN' | 'METRO_LINE' | 'METRO_STATION';

/** A place that was searched by name. */
export type MapPlace = {
  id: string;
  name: string;
  mapRoomLevelEnum: MapRoomLevel | 'LANDMARK';
  latitude: number;
  longitude: number;
};

/** A result of the search for places. */
export type FoundPlace = MapPlace & { areaName: string; businessName: string; roomCount: number };

/** A mark on the map, with the houses that it stands for. */
export type HouseMark = MapPlace & {
  mapRoomLevelEnum: MapRoomLevel;
  roomCount: number;
  /** The lowest unit price there, in 元/㎡. */
  minUnitPrice: number | null;
  /** Set only for buildings. */
  cityCode?: string;
  gardenId?: string;
  buildingId?: string;
};

export type HouseKind = Pick<
  RoomRecord,
  'actualUseEnum' | 'actualUseEnumDesc' | 'leaseTypeEnum' | 'leaseTypeEnumDesc'
>;

/** A building near a house, with houses of the same kind. */
export type NearbyBuilding = { gardenId: string; gardenName: string } & HouseKind;

/** The place that the map page shows. If it is a house, its whole record is passed. */
export type PlaceToShow = Nullable<
  {
    gardenName: string;
    gardenLatitude: number | string;
    gardenLongitude: number | string;
  } & Pick<RoomRecord, 'roomId' | 'roomNo' | 'gardenId'> &
    HouseKind
>;
