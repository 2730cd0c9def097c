import type { RoomContactRelation } from '../houses/houses.ts';
import type { Told } from '../told.ts';

// What the office keeps of a house beside the texts that details show: the forms start from these.

export type StoredValues = {
  roomRentTypeEnum: string;
  /** Of a house in a business centre (`BUSINESS_AREA`). */
  businessCenterName: string;
  cityId: string;
  cityName: string;
  roomSourceEnum: string;
  propertyRightStatusEnum: string;
  hasLease: string;
  developerId: string;
  trusteeshipCompany: Told<{ trusteeshipCompanyId: string; trusteeshipCompanyName: string }>;
  brandId: string;
  brandName: string;
  websiteId: string;
  roomStructureEnum: string;
  roomDirectionEnum: string;
  bankArrearEnum: string;
  roomLeaseTaxEnumDesc: string;
  includeAirConditioningFee: boolean;
  expandOrgId: string;
  expandPositionLinkId: string;
  maintainName: string;
  auditTime: number;
};

export type StoredContact = {
  /** Only entries that are no contacts of the owner's carry one, such as the broker himself. */
  id: string;
  roomContactRelationEnum: RoomContactRelation;
  major: boolean;
};

export type StoredTerms = {
  saleRoomPriceTypeEnum: string;
  roomPaymentWayEnum: string;
  roomPaymentMoneyEnum: string;
  roomTenancyTypeEnum: 'MONTH' | 'YEAR';
};

export type StoredShop = {
  shopTypeEnum: string;
  shopDetailTypeEnum: string;
  shopIndustryTypeEnum: string[];
  shopFeaturesTypeEnum: string[];
  managementStatusEnum: string;
  smokePipe: boolean;
  sewagePipe: boolean;
};

export type StoredFactory = {
  factoryUseTypeEnum: string;
  factoryTypeEnum: string;
  floorStructureEnum: string;
  newOldDegreeEnum: string;
  factoryElevator: boolean;
};
