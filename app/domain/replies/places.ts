import type { ActualUse, LeaseType } from '../houses/houses.ts';
import type { Nullable } from '../nullable.ts';
import type { Takes } from './Takes.ts';

/** The search for a house's building and tower sends all of these, whichever it looks for. */
type HouseSearchFields = {
  keyWord: string;
  searchEnum: 'BUILDING_NAME';
  leaseTypeEnum: LeaseType;
  actualUseEnum: ActualUse;
};

type Spot = { latitude: number; longitude: number };

export type CityRecord = { id: string; name: string; code: string };
type RegionRecord = Spot & { id: string; name: string };
type MetroLineRecord = { metroLineId: string; name: string };
type MetroStationRecord = Spot & { metroStationId: string; name: string };

/** A business area with its number of houses. */
export type CountedAreaRecord = RegionRecord & { more: number };

/** A building. Its name may be followed by further ones after commas. */
type GardenRecord = {
  gardenId: string;
  gardenName: string;
  regionName: string;
  businessAreaName: string;
};

/** `more` is the tower's use. */
export type TowerItem = { id: string; name: string; more: string };

/** The background of the map. */
export type CityMap = {
  regions: readonly (RegionRecord & {
    outline: readonly (readonly [latitude: number, longitude: number])[];
  })[];
  lines: readonly (MetroLineRecord & { colour: string; stations: readonly MetroStationRecord[] })[];
  landmarks: readonly RegionRecord[];
};

/** Filters for the houses that are counted. */
export type CountedRooms = {
  regionId: string;
  roomKivPageTypeEnum?: string;
  operation?: boolean;
  actualUseEnum?: string;
  roomStatusEnum?: string;
  /** What is asked for, in words. */
  type?: string;
};

type InCity = { cityCode: string };

export type PlaceReplies = {
  '/security/room/room/queryCitiesForAppFilter': Takes<object, CityRecord[] | null>;
  '/openapi/combo/area/queryCitiesForCityCompany': Takes<object, CityRecord[] | null>;
  '/security/room/room/queryRegionsByCityIds': Takes<
    { ids: string[]; operation?: boolean; myMaintain?: boolean; roomKivPageTypeEnum?: string },
    RegionRecord[] | null
  >;
  /** `parentId` is the city. */
  '/openapi/combo/area/queryRegions': Takes<{ parentId: string }, RegionRecord[] | null>;
  /** `ids` are joined by commas. */
  '/openapi/combo/area/queryBusinessAreaByRegionIds': Takes<{ ids: string }, RegionRecord[] | null>;
  '/security/room/room/selectRegionRoomAmountByRegionId': Takes<CountedRooms, CountedAreaRecord[] | null>;
  /** The same number for the whole region. */
  '/security/room/room/getRegionRoomTotalAmount': Takes<CountedRooms, number>;
  '/security/room/saleRoom/selectRegionSaleRoomAmountByRegionId': Takes<
    CountedRooms,
    CountedAreaRecord[] | null
  >;
  '/security/shareRoom/shareOffice/selectRegionShareRoomAmountByRegionId': Takes<
    CountedRooms,
    CountedAreaRecord[] | null
  >;
  '/openapi/combo/area/queryCityMap': Takes<InCity, CityMap>;
  '/openapi/combo/metro/selectMetroLineByCityCode': Takes<InCity, MetroLineRecord[] | null>;
  '/openapi/combo/metro/selectMetroStationByCityCode': Takes<
    InCity & { metroLineId: string },
    MetroStationRecord[] | null
  >;

  '/openapi/combo/garden/queryGardensForLocalPerfect': Takes<
    Nullable<{ keyword: string; cityCode: string }>,
    GardenRecord[] | null
  >;
  '/security/garden/garden/queryBuildingList': Takes<
    Nullable<{ cityCode: string; gardenId: string }>,
    TowerItem[] | null
  >;
  '/openapi/combo/garden/queryBuildingUnitByGardenId': Takes<
    Nullable<{ cityCode: string }> & { gardenId: string },
    TowerItem[] | null
  >;
  '/openapi/combo/garden/queryFloorList': Takes<
    Nullable<{ cityCode: string; buildingId: string }>,
    { id: string; name: string; floorNum: number; actualUse: string }[] | null
  >;
  '/security/room/room/queryBandLookRoomGarden': Takes<
    { keyword?: string },
    { id: string; name: string }[] | null
  >;
  '/security/room/room/queryBandLookRoomBuilding': Takes<
    { keyword?: string; gardenId: string } & Partial<HouseSearchFields>,
    { id: string; name: string }[] | null
  >;
};
