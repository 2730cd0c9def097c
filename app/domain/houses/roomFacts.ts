import type { Nullable } from '../nullable.ts';
import type { RoomPropertyRightType } from './houses.ts';

/** Facts and costs of a house. "Desc" fields are texts for brokers, "Enum" fields codes for forms. */
export type RoomFacts = {
  roomRentInfoModel: RoomTerms;
  roomShopModel: ShopFacts;
  roomFactoryModel: FactoryFacts;

  propertyFee: string;
  propertyFeeForBuilding: string;
  includeAirConditioningFee: boolean;
  minStation: number;
  maxStation: number;
  officePattern: number;
  openPattern: number;
  roomDecorationEnum: string;
  roomDecorationEnumDesc: string;
  /** Percent */
  usageRate: number;
  roomDirectionEnum: string;
  roomDirectionEnumDesc: string;
  roomStructureEnum: string;
  roomStructureEnumDesc: string;
  water: boolean;
  elevator: boolean;
  metro: boolean;
  record: boolean;
  /** Metres */
  floorHeight: number;
  bankArrearEnum: string;
  bankArrearEnumDesc: string;
  mortgageArrears: string | number;
  roomLeaseTaxEnum: string;
  roomLeaseTaxEnumDesc: string;
  hasLease: string;
  hasLeaseDesc: string;
  extraAircondition: string;
  elevatorNum: string | number;
  propertyCompanyTel: string;
  propertyCompanyAddress: string;

  commissionContent: string;
  saas: boolean;
  saasCommissionContent: string;
  settlementCondition: string;
  settlementTime: string;
  remark: string;
};

/** The owner of a house, and where the broker has the house from. */
export type RoomOwner = {
  roomSourceEnum: string;
  roomSourceEnumDesc: string;
  roomPropertyRightTypeEnum: RoomPropertyRightType;
  roomPropertyRightTypeEnumDesc: string;
  propertyRightStatusEnum: string;
  propertyRightStatusEnumDesc: string;
  directRent: boolean;
  developerId: string;
  developerName: string;
  companyName: string;
  rentCompany: Nullable<{ rentalCompanyId: string; rentalCompanyName: string }>;
  trusteeshipCompany: Nullable<{ trusteeshipCompanyId: string; trusteeshipCompanyName: string }>;
  /** The outlet of a shared office, and its brand. */
  brandId: string;
  brandName: string;
  websiteId: string;
  websiteName: string;
};

/** Prices to let in 元 a month, for sale in 万元. Unit prices in 元 for each ㎡. */
export type RoomTerms = Nullable<{
  price: number;
  unitPrice: number;
  saleRoomPriceTypeEnum: string;
  saleRoomPriceTypeEnumDesc: string;
  /** In the unit of `roomTenancyTypeEnum`. */
  roomTenancyAmount: number;
  roomTenancyTypeEnum: 'MONTH' | 'YEAR';
  freeDays: number;
  roomPaymentWayEnum: string;
  roomPaymentWayEnumDesc: string;
  roomPaymentMoneyEnum: string;
  roomPaymentMoneyEnumDesc: string;
  /** Percent a year */
  increasePoint: number;
  increasePointRemark: string;
  waterPrice: number;
  powerPrice: number;
}>;

/** The unit of the shortest lease. */
export const tenancyUnit = ({ roomTenancyTypeEnum }: Pick<RoomTerms, 'roomTenancyTypeEnum'>) =>
  roomTenancyTypeEnum === 'YEAR' ? '年' : '月';

export type ShopFacts = Nullable<{
  shopTypeEnum: string;
  shopTypeEnumDesc: string;
  shopDetailTypeEnum: string;
  shopDetailTypeEnumDesc: string;
  transferShop: boolean;
  shopIndustryTypeEnum: readonly string[];
  shopIndustryTypeEnumDesc: readonly string[];
  managementStatusEnum: string;
  managementStatusEnumDesc: string;
  smokePipe: boolean;
  sewagePipe: boolean;
  shopDeep: number;
  facadeWidth: number;
  entranceFees: number;
  shopFeaturesTypeEnum: readonly string[];
  shopFeaturesTypeEnumDesc: readonly string[];
}>;

export type FactoryFacts = Nullable<{
  factoryUseTypeEnum: string;
  factoryUseTypeEnumDesc: string;
  factoryTypeEnum: string;
  factoryTypeEnumDesc: string;
  floorStructureEnum: string;
  floorStructureEnumDesc: string;
  factoryArea: number;
  division: boolean;
  fireControl: boolean;
  officeArea: number;
  dormitoryArea: number;
  openSpaceArea: number;
  newOldDegreeEnum: string;
  newOldDegreeEnumDesc: string;
  factoryElevator: boolean;
  supplyVoltage: number;
}>;
