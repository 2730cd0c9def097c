import type { Takes } from './Takes.ts';

/** The lists of choices under /openapi/combo/enums/. */
export type Enumeration =
  | 'queryAppointImageTypeEnum'
  | 'queryAppointImageTypeFactoryEnum'
  | 'queryAppointImageTypeShopEnum'
  | 'queryBankArrearEnum'
  | 'queryFactoryTypeEnum'
  | 'queryFactoryUseTypeEnum'
  | 'queryFloorStructureEnum'
  | 'queryKeyTypeEnum'
  | 'queryNewAppointStatusEnum'
  | 'queryNewOldDegreeEnum'
  | 'queryPropertyRightStatusEnum'
  | 'queryRoomContactRelationEnum'
  | 'queryRoomDecorationEnum'
  | 'queryRoomDirectionEnum'
  | 'queryRoomLeaseTaxEnum'
  | 'queryRoomPaymentMoneyEnum'
  | 'queryRoomPaymentWayEnum'
  | 'queryRoomRentWayEnum'
  | 'queryRoomSourceEnum'
  | 'queryRoomSourceTypeEnumEnum'
  | 'queryRoomStatusEnumKiv'
  | 'queryRoomStructureEnum'
  | 'queryRoomTenancyTypeEnum'
  | 'querySaleRoomPriceTypeEnum'
  | 'querySaleRoomStatusEnum'
  | 'queryShareOfficeAreaTypeEnum'
  | 'queryShopDetailTypeEnum'
  | 'queryShopFeaturesTypeEnum'
  | 'queryShopIndustryTypeEnum'
  | 'queryShopTypeEnum';

export type EnumerationReplies = Record<
  `/openapi/combo/enums/${Enumeration}`,
  /** Photo kinds are asked for with the use of the house. */
  Takes<{ type?: string }, { id: string; name: string }[] | null>
>;
