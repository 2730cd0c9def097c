type Spot = { latitude: number; longitude: number };

export type CityRecord = Spot & { id: string; name: string; code: string };
export type RegionRecord = Spot & { id: string; name: string };
export type MetroLineRecord = { metroLineId: string; name: string };
export type MetroStationRecord = Spot & { metroStationId: string; name: string };

/** A business area with the number of houses that it has. */
export type CountedAreaRecord = RegionRecord & { more: number };

/** A building as searches find it. Its other names follow after commas. */
export type GardenRecord = {
  gardenId: string;
  gardenName: string;
  regionName: string;
  businessAreaName: string;
};

export type PlaceReplies = {
  '/security/room/room/queryCitiesForAppFilter': CityRecord[] | null;
  '/openapi/combo/area/queryCitiesForCityCompany': CityRecord[] | null;
  '/security/room/room/queryRegionsByCityIds': RegionRecord[] | null;
  '/openapi/combo/area/queryBusinessAreaByRegionIds': RegionRecord[] | null;
  '/security/room/room/selectRegionRoomAmountByRegionId': CountedAreaRecord[] | null;
  '/openapi/combo/metro/selectMetroLineByCityCode': MetroLineRecord[] | null;
  '/openapi/combo/metro/selectMetroStationByCityCode': MetroStationRecord[] | null;
  '/openapi/combo/garden/queryGardensForLocalPerfect': GardenRecord[] | null;
};
