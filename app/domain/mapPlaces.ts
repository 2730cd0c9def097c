import type { RoomRecord } from './houses/roomRecord.ts';
import type { Told } from './told.ts';

/** What the map marks: places that hold houses, or the buildings themselves. */
export type MapRoomLevel = 'REGION' | 'BUSINESS' | 'GARDEN' | 'METRO_LINE' | 'METRO_STATION';

/** A place that was found by its name. */
export type MapPlace = {
  id: string;
  name: string;
  mapRoomLevelEnum: MapRoomLevel | 'LANDMARK';
  latitude: number;
  longitude: number;
};

/** The same as a search shows it. */
export type FoundPlace = MapPlace & { areaName: string; businessName: string; roomCount: number };

/** What stands on the map for the houses of a place. */
export type HouseMark = MapPlace & {
  mapRoomLevelEnum: MapRoomLevel;
  roomCount: number;
  /** The unit price of the cheapest house there, in 元/㎡ */
  minUnitPrice: number | null;
  /** Only buildings have these. */
  cityCode?: string;
  gardenId?: string;
  buildingId?: string;
};

/** What kind of house, and whether for rent or for sale. */
export type HouseKind = Pick<
  RoomRecord,
  'actualUseEnum' | 'actualUseEnumDesc' | 'leaseTypeEnum' | 'leaseTypeEnumDesc'
>;

/** A building near a house, where houses of the same kind are to be had. */
export type NearbyBuilding = { gardenId: string; gardenName: string } & HouseKind;

/** A place that the map page shows. Of a house it is the whole record. */
export type PlaceToShow = Told<
  {
    gardenName: string;
    gardenLatitude: number | string;
    gardenLongitude: number | string;
  } & Pick<RoomRecord, 'roomId' | 'roomNo' | 'gardenId'> &
    HouseKind
>;
