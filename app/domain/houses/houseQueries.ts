import type { MapPlace, MapRoomLevel } from '../mapPlaces.ts';
import type { Nullable } from '../nullable.ts';

/** Filters that are on or off. */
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

/** Filters for one value, or for part of a text. */
type HouseText =
  | 'leaseTypeEnum'
  | 'actualUseEnum'
  /** The same as `actualUseEnum`; lists of favourites call it this. */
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

/** Filters for any of several values. */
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

/** The unit of prices depends on the list that sends them. */
type HouseNumber =
  | 'officePattern'
  | 'openPattern'
  | `${'min' | 'max'}${'Price' | 'TotalPrice' | 'UnitPrice' | 'CoveredArea' | 'Floor'}`;

export type SiteQuery = Nullable<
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

/** The broker who brought the house in, and the days ("2026-01-31") between which he did. */
export type ExpandQuery = Nullable<Record<'expandName' | 'expandStartTime' | 'expandEndTime', string>>;

/** The filters for houses, which lists, their counts and the map share. */
export type HouseQuery = SiteQuery &
  ExpandQuery &
  Nullable<
    Record<HouseFlag, boolean> &
      Record<HouseText, string> &
      Record<HouseList, readonly string[]> &
      Record<HouseNumber, number | string> & {
        /** Only the broker's favourites */
        isRoomCollecte: 'YES' | 'NO';
      }
  >;

/** What lists send beside the filters. */
export type HouseListQuery = HouseQuery &
  Nullable<{
    imgSize: string;
    /** False for lists of the broker's own houses. */
    operation: boolean;
    myExpand: boolean;
    quit: boolean;
    roomRentTypeEnum: string;
    typeIndex: string;
    unitType: string;
    /** Whether the last range was typed. */
    input: boolean;
    businessCenterId: string;
    minStationPrice: number;
    maxStationPrice: number;
    /** The names of what was searched by id. */
    gardenName: string;
    buildingName: string;
  }>;

/** Filters for products of shared offices. Flags are sent as "Y" or true. */
export type ProductQuery = SiteQuery &
  ExpandQuery &
  Nullable<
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
      > &
      Record<'buildingIds' | 'websiteIds', readonly string[]>
  >;

/** What the map sends: the filters, and what it shows. */
export type HouseMapQuery = HouseQuery & {
  mapRoomLevelEnum: MapRoomLevel | MapPlace['mapRoomLevelEnum'];
  /** A place that was searched by name. */
  searchParams?: MapPlace | null;
};
