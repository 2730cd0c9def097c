import type { KeyType, RoomPropertyRightType, RoomRentWay } from '../houses/houses.ts';

/** A number as the broker has typed it. It is sent as text. */
export type Typed = string;

export type Place = {
  cityId: string;
  cityCode: string;
  cityName: string;
  gardenId: string;
  buildingId: string;
  /** "整栋" means the whole tower, "整层" whole floors, "**" a number that this broker may not see. */
  roomNumber: string;
  roomRentWayEnum: RoomRentWay;
};

export type Owner = {
  roomSourceEnum: string;
  roomPropertyRightTypeEnum: RoomPropertyRightType;
  companyName: string;
  rentalCompanyId: string;
  rentalCompanyName: string;
  trusteeshipCompanyId: string;
  trusteeshipCompanyName: string;
  developerId: string;
  propertyRightStatusEnum: string;
  hasLease: string;
};

export type Space = {
  coveredArea: Typed;
  insideArea: Typed;
  minStation: Typed;
  maxStation: Typed;
  /** Percent */
  usageRate: Typed;
  floorHeight: Typed;
  roomStructureEnum: string;
  roomDecorationEnum: string;
  roomDirectionEnum: string;
};

export type Office = {
  officePattern: Typed;
  openPattern: Typed;
  elevator: boolean;
  water: boolean;
};

export type Shop = {
  shopTypeEnum: string;
  shopDetailTypeEnum: string;
  transferShop: boolean;
  managementStatusEnum: string;
  entranceFees: Typed;
  shopDeep: Typed;
  facadeWidth: Typed;
  smokePipe: boolean;
  sewagePipe: boolean;
};

export type ShopLists = {
  shopIndustryTypeEnum: readonly string[];
  shopFeaturesTypeEnum: readonly string[];
};

export type Factory = {
  factoryUseTypeEnum: string;
  factoryTypeEnum: string;
  floorStructureEnum: string;
  newOldDegreeEnum: string;
  factoryArea: Typed;
  division: boolean;
  fireControl: boolean;
  officeArea: Typed;
  dormitoryArea: Typed;
  openSpaceArea: Typed;
  supplyVoltage: Typed;
  factoryElevator: boolean;
};

/** What only some uses of a house have. */
export type OfOneUse = Office & Shop & ShopLists & Factory & Pick<Space, 'usageRate'>;

export type Papers = {
  mortgageArrears: Typed;
  bankArrearEnum: string;
  roomLeaseTaxEnum: string;
  record: boolean;
  keyTypeEnum: KeyType;
  keyRemark: string;
  propertyFee: Typed;
  commissionContent: string;
  remark: string;
};

/** The broker who brought the house in, and when. */
export type Expander = {
  expandId: string;
  expandName: string;
  expandOrgId: string;
  expandPositionLinkId: string;
  expandTime: number;
  auditTime: number;
};
