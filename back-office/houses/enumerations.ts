/*
 * Serves the lists of choices that the app offers in forms and filters, each under its own path.
 * The table maps the end of a path to words by id, mostly the shared labels, so choices and
 * descriptions use the same wording. Its type demands an entry for every `Enumeration`, so a new
 * one without words fails the type check. Two names may share one list, as the two for the source
 * of a room do.
 */
import type { Enumeration } from '../../app/domain/replies/enumerations.ts';
import type { Answers } from '../answers.ts';
import { labels } from './labels.ts';
import { photoKinds } from './stock/photos.ts';

/** By the last part of the path under which the app asks for them. */
const lists: Record<Enumeration, Record<string, string>> = {
  queryRoomStatusEnumKiv: labels.roomStatusEnum,
  querySaleRoomStatusEnum: { SALE: '在售', SOLD: '已售', PUBLIC_SALE: '司售', INFORMATION: '资料' },
  queryRoomRentWayEnum: labels.roomRentWayEnum,
  queryRoomDecorationEnum: labels.roomDecorationEnum,
  queryRoomStructureEnum: labels.roomStructureEnum,
  queryRoomDirectionEnum: labels.roomDirectionEnum,
  queryRoomLeaseTaxEnum: labels.roomLeaseTaxEnum,
  queryKeyTypeEnum: labels.keyTypeEnum,
  queryRoomSourceEnum: labels.roomSourceEnum,
  queryRoomSourceTypeEnumEnum: labels.roomSourceEnum,
  queryRoomContactRelationEnum: labels.roomContactRelationEnum,
  queryPropertyRightStatusEnum: labels.propertyRightStatusEnum,
  queryShopTypeEnum: labels.shopTypeEnum,
  queryShopDetailTypeEnum: labels.shopDetailTypeEnum,
  queryShopIndustryTypeEnum: labels.shopIndustryTypeEnum,
  queryFactoryUseTypeEnum: labels.factoryUseTypeEnum,
  queryFactoryTypeEnum: labels.factoryTypeEnum,
  queryShopFeaturesTypeEnum: labels.shopFeaturesTypeEnum,
  queryFloorStructureEnum: labels.floorStructureEnum,
  queryNewOldDegreeEnum: labels.newOldDegreeEnum,
  queryBankArrearEnum: labels.bankArrearEnum,
  querySaleRoomPriceTypeEnum: labels.saleRoomPriceTypeEnum,
  queryRoomPaymentWayEnum: labels.roomPaymentWayEnum,
  queryRoomPaymentMoneyEnum: labels.roomPaymentMoneyEnum,
  queryRoomTenancyTypeEnum: labels.roomTenancyTypeEnum,
  queryNewAppointStatusEnum: labels.roomSurveyStatusEnum,
  queryAppointImageTypeEnum: photoKinds.BUILDING,
  queryAppointImageTypeShopEnum: photoKinds.SHOP,
  queryAppointImageTypeFactoryEnum: photoKinds.FACTORY,
  // Forms leave out the last one.
  queryShareOfficeAreaTypeEnum: {
    MEETING_ROOM: '会议室',
    ROADSHOW: '路演厅',
    PANTRY: '茶水间',
    PHONE_BOOTH: '电话间',
    LOUNGE: '休闲区',
    GYM: '健身房',
    OTHER: '其他',
  },
};

/**
 * `{ SALE: '在售' }` becomes `[{ id: 'SALE', name: '在售' }]`. The choices keep the order in which the
 * words are written, so moving a label also moves it in the app.
 */
const choices = (words: Record<string, string>) => Object.entries(words).map(([id, name]) => ({ id, name }));

/**
 * One handler arises for each entry of the table, so adding an entry is enough to open its path.
 */
export const enumerationAnswers: Answers = Object.fromEntries(
  Object.entries(lists).map(([name, words]) => [`GET /openapi/combo/enums/${name}`, () => choices(words)]),
);
