import type { Takes } from './Takes.ts';

/** Lists of choices, by the last part of their path under /openapi/combo/enums/. */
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
  /** `type` is the use of the house, which lists of photo kinds need. */
  Takes<{ type?: string }, { id: string; name: string }[] | null>
>;
