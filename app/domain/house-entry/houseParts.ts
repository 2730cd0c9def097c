import type { KeyType, RoomPropertyRightType, RoomRentWay } from '../houses/houses.ts';

/** What a broker has typed as a number. It goes out as it stands. */
export type Typed = string;

export type Place = {
  cityId: string;
  cityCode: string;
  cityName: string;
  gardenId: string;
  buildingId: string;
  /** "整栋" and "整层" stand for a whole tower or floor, "**" for a number that this broker may not see. */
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

/** Who brought the house in, and when. */
export type Expander = {
  expandId: string;
  expandName: string;
  expandOrgId: string;
  expandPositionLinkId: string;
  expandTime: number;
  auditTime: number;
};
