import type { MapPlace, MapRoomLevel } from '../mapPlaces.ts';
import type { Told } from '../told.ts';

/** What a house has or is, or where it stands with the broker. */
type HouseFlag =
  | 'primaryAgent'
  | 'noPrimaryAgent'
  | 'protectRoom'
  | 'noProtectRoom'
  | 'newRoom'
  | 'highQualityRoom'
  | 'havingImg'
  | 'noImg'
  | 'hasVideo'
  | 'hasPlaneImg'
  | 'hasGardenVideo'
  | 'roomNote'
  | 'noNote'
  | 'meNote'
  | 'havingKey'
  | 'havingEntrust'
  | 'HAVE_ENTRUST'
  | 'nonRole'
  | 'leaseAll'
  | 'directRent'
  | 'metro'
  | 'elevator'
  | 'water'
  | 'record'
  | 'doubleStructure'
  | 'customPattern'
  | 'division'
  | 'transferShop'
  | 'flame'
  | 'upWater'
  | 'downWater'
  | 'naturalGas'
  | 'outArea'
  | 'high380V'
  | 'evidence';

/** One value, or a part of a text. */
type HouseText =
  | 'leaseTypeEnum'
  | 'actualUseEnum'
  /** The use, as lists of favourites name it */
  | 'landTypeEnum'
  | 'roomPropertyEnum'
  | 'propertyRightStatusEnum'
  | 'shopTypeEnum'
  | 'factoryUseTypeEnum'
  | 'roomRentWayEnum'
  | 'roomDecorationEnum'
  | 'roomSurveyStatusEnum'
  | 'roomProcessStatusEnum'
  | 'entrustQueryEnum'
  | 'leaseEnum'
  | 'buildingId'
  | 'companyId'
  | 'companyName'
  | 'roomNo'
  | 'roomNumber'
  | 'keyword'
  | 'roomKivSortEnum';

/** Any of some values */
type HouseList =
  | 'roomStatusEnums'
  | 'actualUseEnumList'
  | 'roomPropertyRightTypeEnums'
  | 'roomRentWayEnums'
  | 'roomDirectionEnums'
  | 'roomDecorationEnums'
  | 'shopDetailTypeEnums'
  | 'shopIndustryTypeEnum'
  | 'factoryTypeEnums'
  | 'roomRolesEnums'
  | 'buildingIds'
  | 'websiteIds';

/** Prices are in the units of the list that asks. */
type HouseNumber =
  | 'officePattern'
  | 'openPattern'
  | `${'min' | 'max'}${'Price' | 'TotalPrice' | 'UnitPrice' | 'CoveredArea' | 'Floor'}`;

/** Where something is. */
export type SiteQuery = Told<
  Record<
    | 'cityCode'
    | 'regionId'
    | 'geographyName'
    | 'businessAreaId'
    | 'businessAreaName'
    | 'lineId'
    | 'metroLineId'
    | 'gardenId',
    string
  > &
    Record<'regionIds' | 'businessAreaIds' | 'lineIds' | 'metroStationIds' | 'gardenIds', readonly string[]>
>;

/** Who brought it in, and when: "2026-01-31" */
export type ExpandQuery = Told<Record<'expandName' | 'expandStartTime' | 'expandEndTime', string>>;

/** What lists of houses, their counts and the map are narrowed by. */
export type HouseQuery = SiteQuery &
  ExpandQuery &
  Told<
    Record<HouseFlag, boolean> &
      Record<HouseText, string> &
      Record<HouseList, readonly string[]> &
      Record<HouseNumber, number | string> & {
        /** Only the broker's favourites */
        isRoomCollecte: 'YES' | 'NO';
      }
  >;

/** What a list of houses says beside that: how it wants its pictures, and which list it is. */
export type HouseListQuery = HouseQuery &
  Told<{
    imgSize: string;
    /** False in lists of the broker's own houses */
    operation: boolean;
    myExpand: boolean;
    quit: boolean;
    roomRentTypeEnum: string;
    typeIndex: string;
    unitType: string;
    businessCenterId: string;
    minStationPrice: number;
    maxStationPrice: number;
    /** The names of what was searched for by its id */
    gardenName: string;
    buildingName: string;
  }>;

/** What lists of shared offices are narrowed by. Their flags are "Y" or true. */
export type ProductQuery = SiteQuery &
  ExpandQuery &
  Told<
    Record<
      | 'record'
      | 'incStation'
      | 'water'
      | 'metro'
      | 'havingKey'
      | 'haveVmrPrice'
      | 'haveImage'
      | 'saasRoom'
      | 'myExtension',
      'Y' | boolean
    > &
      Record<'type' | 'companyName' | 'roomNo' | 'keyword' | 'shareRoomSortEnum', string> &
      Record<
        | 'amountType'
        | 'patternOffice'
        | 'patternOpen'
        | `${'min' | 'max'}${'Amount' | 'Price' | 'UnitPrice'}`,
        number | string
      > & { websiteIds: readonly string[] }
  >;

/** The houses that a map shows, and where it looks. */
export type HouseMapQuery = HouseQuery & {
  mapRoomLevelEnum: MapRoomLevel | MapPlace['mapRoomLevelEnum'];
  /** A place that was found by its name */
  searchParams?: MapPlace | null;
};
