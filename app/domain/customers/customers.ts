// The keys are the server's codes. Records also carry the labels, in fields that end in "Desc".

export const customerTypes = { PLATFORM: '平台客', ONESELF: '自拓客' };
export type CustomerType = keyof typeof customerTypes;

/** Classes of customers. */
export const orderFollowTypes = {
  FOLLOWING: '跟进中',
  PUT_OFF: '暂缓跟进',
  NO_NEED: '无需求',
  OTHER_RENTED: '他司成交',
  DEAL: '已成交',
};
export type OrderFollowType = keyof typeof orderFollowTypes;

/** Progress with a customer in the class FOLLOWING. */
export const orderFollowStatuses = {
  RECOMMENDED: '已配盘',
  DATE_TO_TAKE_SEE: '约带看',
  HAD_TAKE_SEE: '已带看',
  TALKING: '谈单',
};
export type OrderFollowStatus = keyof typeof orderFollowStatuses;

export const orderPutOffReasons = {
  NO_ROOM_RESOURCE: '无房源',
  NO_NEED: '无需求',
  OTHER_RENTED: '他司已租',
  OTHER: '其他',
};
export type OrderPutOffReason = keyof typeof orderPutOffReasons;

export const orderRequirementTypes = { URGENCY: '紧急', PRIORITY: '优先', NORMAL: '普通' };
export type OrderRequirementType = keyof typeof orderRequirementTypes;

export const businessSegments = {
  LEASE: '租赁',
  TRANSACTION: '售卖',
  SALE_NEW_HOUSE: '买新房',
  RENT_NEW_HOUSE: '租新房',
  RENT_SHOP: '租商铺',
  SALE_SHOP: '买商铺',
  RENT_FACTORY: '租厂房',
  SALE_FACTORY: '买厂房',
};
export type BusinessSegment = keyof typeof businessSegments | 'NEW_HOUSE';

export const requirementTypes = {
  GARDEN: '写字楼',
  SHOP: '商铺',
  FACTORY: '厂房',
  APARTMENT: '公寓',
  VILLA: '别墅',
  STOREHOUSE: '仓库',
  LAND: '土地',
  PARKING_LOT: '车位',
  OTHER: '其他',
};
export type RequirementType = keyof typeof requirementTypes;

export const intentionTypes = { NORMAL: '普通租赁', SHARE: '共享办公' };
/** `SALE` occurs only in customers that come from the viewing plan of a sale. */
export type IntentionType = keyof typeof intentionTypes | 'SALE';

export const orderChannels = {
  VMRA: 'Velmora',
  TRIZ: 'Triz',
  LINEFOR400: 'Ostrel',
  WUBA: '58',
  NESTLE_CUSTOMER: '安居客',
  THE_ROOM: '房天下',
  TELEMARKETING: '电销',
  REGULAR_CUSTOMER: '老客户',
  OTHERS_INTRODUCTION: '他人介绍',
  MEDIUM: '中介/同行/包租客',
  MARKETING: '营销工具',
  MARKETING_TOOL: '营销工具',
  HOTLINE: '服务热线',
  OTHER: '其他',
  IMPORT_DATA: '导入数据',
};

/** Leads of promoted houses come through these. Forms don't offer them. */
export const extensionChannels = {
  VMRA_EXTENSION_ROOM: 'Velmora推广房源',
  TRIZ_EXTENSION_ROOM: 'Triz推广房源',
  LINEFOR400_EXTENSION_ROOM: 'Ostrel推广房源',
};
export type OrderChannel = keyof typeof orderChannels | keyof typeof extensionChannels;

/** The site, app or hotline through which a customer of the platform came. */
export const orderSources = {
  EXTRANET_PC: 'pc',
  PC: 'PC',
  WAP: 'WAP',
  EXTRANET_WAP: 'WAP',
  EXTRANET_KIV: 'APP',
  MIN_PROGRAM: '小程序',
  MPWEIXIN: '微信小程序',
  SUBSCRIPTIO: '微信公众号',
  DOUYIN_APPLET: '抖音小程序',
  HEADLINES_APPLET: '头条小程序',
  HEADLINES_SPEED_APPLET: '头条极速版小程序',
  APP: 'APP',
  CUSTOMER_BAG: '潜客包',
  OTHER: '其他',
};
export type OrderSource = keyof typeof orderSources;

/** The line on which the customer called. */
export const orderLineTypes = {
  FOUR_HUNDRED: '400',
  VIRTUAL_SMALL: '虚拟小号',
  VMRA_IM: 'VelmoraIM',
  ENTRUST: '预约看房',
  OTHER: '其他',
};
export type OrderLineType = keyof typeof orderLineTypes;

/** What the broker had paid for or promoted to get this customer. */
export const intoLineTypes = { PAY_BOOTH: '付费展位', EXTENSION_ROOM: '推广房源', CUSTOMER_BAG: '潜客包' };
export type IntoLineType = keyof typeof intoLineTypes;
