import type { Told } from '../told.ts';
import type { RoomPropertyRightType } from './houses.ts';

/** What a house is like, and what it costs. Texts for brokers end in "Desc", values for forms in "Enum". */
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

/** Whose house it is, and where the broker has it from. */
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
  rentCompany: Told<{ rentalCompanyId: string; rentalCompanyName: string }>;
  trusteeshipCompany: Told<{ trusteeshipCompanyId: string; trusteeshipCompanyName: string }>;
  /** The brand and the outlet of a shared office. */
  brandId: string;
  brandName: string;
  websiteId: string;
  websiteName: string;
};

/** Prices for rent in 元 a month, for sale in 万元; unit prices in 元 per ㎡. */
export type RoomTerms = Told<{
  price: number;
  unitPrice: number;
  saleRoomPriceTypeEnum: string;
  saleRoomPriceTypeEnumDesc: string;
  /** Counted in `roomTenancyTypeEnum`. */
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

/** What the shortest lease is counted in. */
export const tenancyUnit = ({ roomTenancyTypeEnum }: Pick<RoomTerms, 'roomTenancyTypeEnum'>) =>
  roomTenancyTypeEnum === 'YEAR' ? '年' : '月';

export type ShopFacts = Told<{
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

export type FactoryFacts = Told<{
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
