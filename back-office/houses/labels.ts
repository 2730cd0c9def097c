/*
 * Holds, for the coded fields of a house, the values they may take and their Chinese names. Some
 * of these maps come from the app's own domain module, so both sides share the words, and the
 * others are written out here. The lists of values and the function that adds names to a record
 * are both derived from this one table. needKnownWords checks forms against it as well, so a value
 * added here is accepted and described without a change elsewhere.
 */
import {
  actualUses,
  factoryUseTypes,
  keyTypes,
  leaseStates,
  leaseTypes,
  managementStatuses,
  propertyRightStatuses,
  roomContactRelations,
  roomDecorations,
  roomDirections,
  roomLeaseTaxes,
  roomPropertyRightTypes,
  roomRentWays,
  roomStatuses,
  roomStructures,
  shopTypes,
} from '../../app/domain/houses/houses.ts';
import { describer } from '../tables/described.ts';

/** Names of the values of each field. Pickers offer them in this order. */
export const labels = {
  leaseTypeEnum: leaseTypes,
  actualUseEnum: actualUses,
  roomStatusEnum: { ...roomStatuses, RENT: '在租', SALE: '在售', INVALID_DATA: '无效' },
  roomProcessStatusEnum: {
    TO_AUDIT: '待审核',
    TO_CHECK: '首次待复核',
    TO_DOUBLE_CHECK: '二次待复核',
    TO_MAINTAIN: '待维护',
    DELAY_MAINTAIN: '维护延迟',
    PUT_AWAY: '已上架',
    RENTED: '已租',
    PUBLIC: '司租',
    INFORMATION: '资料',
    SOLD: '已售',
    PUBLIC_SALE: '司售',
    INVALID_ROOM: '无效',
  },
  roomSurveyStatusEnum: {
    TO_SURVEY: '待实勘',
    TO_AUDIT: '待审核',
    END_SURVEY: '已通过',
    AUDIT_REJECT: '驳回',
  },
  roomPropertyEnum: { PERSONAL: '个人房', COMPANY: '平台房' },
  roomPropertyRightTypeEnum: roomPropertyRightTypes,
  propertyRightStatusEnum: propertyRightStatuses,
  hasLease: leaseStates,
  roomRentWayEnum: roomRentWays,
  roomDecorationEnum: roomDecorations,
  roomStructureEnum: roomStructures,
  roomDirectionEnum: roomDirections,
  roomLeaseTaxEnum: roomLeaseTaxes,
  keyTypeEnum: keyTypes,
  // OTHRERS is the server's spelling. The entry form knows no other.
  roomSourceEnum: {
    ONESELF: '自拓房源',
    OTHRERS: '他人提供',
    VMRA_ENTRUST: 'Velmora委托',
    PLATFORM: '平台导入',
  },
  roomContactRelationEnum: roomContactRelations,
  shopTypeEnum: shopTypes,
  shopDetailTypeEnum: {
    STREET_SHOP: '商业街商铺',
    MALL_SHOP: '购物中心商铺',
    COMMUNITY_SHOP: '社区底商',
    OFFICE_SHOP: '写字楼配套',
    MARKET_STALL: '市场摊位',
  },
  shopIndustryTypeEnum: {
    CATERING: '餐饮美食',
    RETAIL: '百货零售',
    CLOTHING: '服饰鞋包',
    BEAUTY: '美容美发',
    EDUCATION: '教育培训',
    LEISURE: '休闲娱乐',
    CAR_SERVICE: '汽车服务',
    OTHER: '其他',
  },
  factoryUseTypeEnum: factoryUseTypes,
  factoryTypeEnum: {
    STANDARD: '标准厂房',
    SINGLE_STOREY: '单层厂房',
    STEEL: '钢构厂房',
    RESEARCH: '研发厂房',
  },
  managementStatusEnum: managementStatuses,
  shopFeaturesTypeEnum: {
    FLAME: '明火',
    UP_WATER: '上水',
    DOWN_WATER: '下水',
    NATURAL_GAS: '天然气',
    OUT_AREA: '外摆区',
    HIGH_380V: '380V',
  },
  floorStructureEnum: { SINGLE: '单层', DOUBLE: '双层', MULTI: '多层', HIGH_RISE: '高层' },
  newOldDegreeEnum: { BRAND_NEW: '全新', NEARLY_NEW: '九成新', USED: '八成新', OLD: '七成新及以下' },
  bankArrearEnum: {
    STATE_BANK: '国有银行',
    CITY_BANK: '城市商业银行',
    OTHER_BANK: '其他银行',
    NONE: '无欠款',
  },
  saleRoomPriceTypeEnum: { ACTUAL_RECEIVED: '实收价', INCLUDING_TAX: '含税价', EACH_PAYS: '各付税费' },
  roomPaymentWayEnum: { ONE: '押一', TWO: '押二', THREE: '押三', NONE: '免押' },
  roomPaymentMoneyEnum: { ONE: '付一', TWO: '付二', THREE: '付三', SIX: '付六', TWELVE: '年付' },
  roomTenancyTypeEnum: { MONTH: '月', YEAR: '年' },
};

/**
 * The field names that have labels, taken from the table itself so that the two can't drift apart.
 */
export type Labelled = keyof typeof labels;

/**
 * The keys of each field's map in their written order: roomPropertyEnum gives PERSONAL, then
 * COMPANY. Object.fromEntries forgets which keys belong to which field, and the cast restores
 * that. It holds because each list is made from the map of its own field.
 */
export const valuesOf = Object.fromEntries(
  Object.entries(labels).map(([field, words]) => [field, Object.keys(words)]),
) as { [Field in Labelled]: (keyof (typeof labels)[Field])[] };

/**
 * Built once from the whole table. Records get the names in fields ending in Desc, such as
 * roomRentWayEnumDesc, which both listRecord functions adjust afterwards.
 */
export const described = describer(labels);
