import type { Takes } from './Takes.ts';

type Spot = { latitude: number; longitude: number };

export type CityRecord = { id: string; name: string; code: string };
type RegionRecord = Spot & { id: string; name: string };
type MetroLineRecord = { metroLineId: string; name: string };
type MetroStationRecord = Spot & { metroStationId: string; name: string };

/** A business area with the number of houses that it has. */
export type CountedAreaRecord = RegionRecord & { more: number };

/** A building as searches find it. Its other names follow after commas. */
type GardenRecord = {
  gardenId: string;
  gardenName: string;
  regionName: string;
  businessAreaName: string;
};

/** A tower; `more` is its use. */
export type TowerItem = { id: string; name: string; more: string };

/** What a drawn map shows behind the houses. */
export type CityMap = {
  regions: (RegionRecord & { outline: [latitude: number, longitude: number][] })[];
  lines: (MetroLineRecord & { colour: string; stations: MetroStationRecord[] })[];
  landmarks: RegionRecord[];
};

/** Which houses are counted. */
export type CountedRooms = {
  regionId: string;
  roomKivPageTypeEnum: string;
  operation?: boolean;
  actualUseEnum?: string;
  roomStatusEnum?: string;
};

export type PlaceReplies = {
  '/security/room/room/queryCitiesForAppFilter': CityRecord[] | null;
  '/openapi/combo/area/queryCitiesForCityCompany': CityRecord[] | null;
  '/security/room/room/queryRegionsByCityIds': RegionRecord[] | null;
  '/openapi/combo/area/queryRegions': RegionRecord[] | null;
  '/openapi/combo/area/queryBusinessAreaByRegionIds': RegionRecord[] | null;
  '/security/room/room/selectRegionRoomAmountByRegionId': CountedAreaRecord[] | null;
  /** The same for the whole region. */
  '/security/room/room/getRegionRoomTotalAmount': Takes<CountedRooms, number>;
  '/security/room/saleRoom/selectRegionSaleRoomAmountByRegionId': CountedAreaRecord[] | null;
  '/security/shareRoom/shareOffice/selectRegionShareRoomAmountByRegionId': CountedAreaRecord[] | null;
  '/openapi/combo/area/queryCityMap': CityMap;
  '/openapi/combo/metro/selectMetroLineByCityCode': MetroLineRecord[] | null;
  '/openapi/combo/metro/selectMetroStationByCityCode': MetroStationRecord[] | null;

  '/openapi/combo/garden/queryGardensForLocalPerfect': GardenRecord[] | null;
  '/security/garden/garden/queryBuildingList': TowerItem[] | null;
  '/openapi/combo/garden/queryBuildingUnitByGardenId': TowerItem[] | null;
  '/openapi/combo/garden/queryFloorList':
    { id: string; name: string; floorNum: number; actualUse: string }[] | null;
  '/security/room/room/queryBandLookRoomGarden': { id: string; name: string }[] | null;
  '/security/room/room/queryBandLookRoomBuilding': { id: string; name: string }[] | null;
};
