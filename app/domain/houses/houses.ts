// The keys are the server's codes. Records also carry the labels, in fields that end in "Desc".

export const leaseTypes = { RENT: '出租', SALE: '出售' };
/**
 * Derived from the keys, so a new entry in the table widens the type as well.
 */
export type HouseLease = keyof typeof leaseTypes;
/** Lists and searches treat shared offices as a third kind of lease. */
export type LeaseType = HouseLease | 'SHARE';

export const actualUses = { BUILDING: '写字楼', LIVINGBUILDING: '商住', SHOP: '商铺', FACTORY: '厂房' };
export type ActualUse = keyof typeof actualUses;

export const roomStatuses = {
  RENT: '租',
  RENTED: '已租',
  PUBLIC: '司租',
  INFORMATION: '资料',
  SALE: '售',
  SOLD: '已售',
  PUBLIC_SALE: '司售',
};
/**
 * The spread must come before RENT and SALE, or the short labels would win: RENT reads 在租 here but
 * 租 in `roomStatuses`. Overridden keys keep their place in the order, after ALL_ROOM. That key
 * belongs to the filter alone and isn't a `RoomStatus`.
 */
export const roomStatusFilters = { ALL_ROOM: '全部', ...roomStatuses, RENT: '在租', SALE: '在售' };
/**
 * INVALID_DATA has no label in `roomStatuses`, so a value of this type must be narrowed before it
 * can index that table.
 */
export type RoomStatus = keyof typeof roomStatuses | 'INVALID_DATA';
/** The state of a house after it has left the market. */
export type HouseEnding = 'RENTED' | 'SOLD' | 'INFORMATION';

/**
 * The keys have to match the server's codes letter for letter, even where the spelling is odd.
 */
export const roomPropertyRightTypes = {
  PERSONAL: '个人产权',
  COMPANY: '公司产权',
  DEVELOPER: '开发商',
  RENTAL: '包租公司',
  // The server's own spelling.
  SHAEWDOFFICE: '共享办公',
  OTHER: '其他',
};
export type RoomPropertyRightType = keyof typeof roomPropertyRightTypes;

export const roomDecorations = {
  WORKBLANK: '毛坯',
  NORMAL: '普通装修',
  HARDCOVER: '精装修',
  DECORATING: '装修中',
};

export const roomStructures = { FLAT_BED: '平层', DOUBLE: '复式' };

/**
 * EASTWEST and NORTHSOUTH are codes of their own, not pairs of the single directions.
 */
export const roomDirections = {
  EAST: '东',
  SOUTH: '南',
  WEST: '西',
  NORTH: '北',
  SOUTHEAST: '东南',
  SOUTHWEST: '西南',
  NORTHEAST: '东北',
  NORTHWEST: '西北',
  EASTWEST: '东西',
  NORTHSOUTH: '南北',
  WINDOWLESS: '无窗',
};

export const roomLeaseTaxes = { INCLUDING_TAX: '含税', ACTUAL_RECEIVED: '实收' };

export const keyTypes = { KEY: '实体钥匙', PASSWORD: '密码钥匙' };
export type KeyType = keyof typeof keyTypes;

export const roomRentWays = { BUILDING: '整栋', FLOOR: '整层', ROOM: '房源分租' };
/**
 * Overrides one label and adds no key, so `RoomRentWay` covers the codes for sales too.
 */
export const roomSaleWays = { ...roomRentWays, ROOM: '房源分售' };
export type RoomRentWay = keyof typeof roomRentWays;

export const roomContactRelations = {
  OWNER: '产权人',
  AGENT: '代理人',
  KINSFOLK: '亲属',
  FRIEND: '朋友',
  EMPLOYEE: '公司员工',
  OTHER: '其他',
};
export type RoomContactRelation = keyof typeof roomContactRelations;

export const shopTypes = { ROAD_SIDE: '临街', INNER_SHOP: '内铺' };
export const managementStatuses = { VACANT: '空置中', IN_OPERATION: '营业中' };
export const factoryUseTypes = { PRODUCTION: '生产', DEPOSITORY: '厂库' };
export const propertyRightStatuses = { HYPOTHECATE: '抵押', EVIDENCE: '现证' };
export const leaseStates = { NO_TERMINATION: '不解约', HARMONIZABLE: '可协调', NO_LEASE: '无租约' };
