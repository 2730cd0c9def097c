import type { Fields } from '../answers.ts';

/** What the values of each field are called, in the order in which pickers offer them. */
export const labels = {
  leaseTypeEnum: { RENT: '出租', SALE: '出售' },
  actualUseEnum: { BUILDING: '写字楼', LIVINGBUILDING: '商住', SHOP: '商铺', FACTORY: '厂房' },
  roomStatusEnum: {
    RENT: '在租',
    RENTED: '已租',
    PUBLIC: '司租',
    INFORMATION: '资料',
    SALE: '在售',
    SOLD: '已售',
    PUBLIC_SALE: '司售',
    INVALID_DATA: '无效',
  },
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
  roomPropertyRightTypeEnum: {
    PERSONAL: '个人产权',
    COMPANY: '公司产权',
    DEVELOPER: '开发商',
    RENTAL: '包租公司',
    SHAEWDOFFICE: '共享办公',
    OTHER: '其他',
  },
  propertyRightStatusEnum: { HYPOTHECATE: '抵押', EVIDENCE: '现证' },
  hasLease: { NO_TERMINATION: '不解约', HARMONIZABLE: '可协调', NO_LEASE: '无租约' },
  roomRentWayEnum: { BUILDING: '整栋', FLOOR: '整层', ROOM: '房源分租' },
  roomDecorationEnum: { WORKBLANK: '毛坯', NORMAL: '普通装修', HARDCOVER: '精装修', DECORATING: '装修中' },
  roomStructureEnum: { FLAT_BED: '平层', DOUBLE: '复式' },
  roomDirectionEnum: {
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
  },
  roomLeaseTaxEnum: { INCLUDING_TAX: '含税', ACTUAL_RECEIVED: '实收' },
  keyTypeEnum: { KEY: '实体钥匙', PASSWORD: '密码钥匙' },
  // The server's own spelling of OTHERS. The entry form knows no other.
  roomSourceEnum: {
    ONESELF: '自拓房源',
    OTHRERS: '他人提供',
    VMRA_ENTRUST: 'Velmora委托',
    PLATFORM: '平台导入',
  },
  roomContactRelationEnum: {
    OWNER: '产权人',
    AGENT: '代理人',
    KINSFOLK: '亲属',
    FRIEND: '朋友',
    EMPLOYEE: '公司员工',
    OTHER: '其他',
  },
  shopTypeEnum: { ROAD_SIDE: '临街', INNER_SHOP: '内铺' },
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
  factoryUseTypeEnum: { PRODUCTION: '生产', DEPOSITORY: '厂库' },
  factoryTypeEnum: {
    STANDARD: '标准厂房',
    SINGLE_STOREY: '单层厂房',
    STEEL: '钢构厂房',
    RESEARCH: '研发厂房',
  },
};

export type Labelled = keyof typeof labels;

export const valuesOf = Object.fromEntries(
  Object.entries(labels).map(([field, words]) => [field, Object.keys(words)]),
) as Record<Labelled, string[]>;

/** The record with the text of each of its enumerated values beside it. */
export function described<Thing extends Fields>(record: Thing): Thing & Fields {
  const texts: Fields = {};
  for (const field in record) {
    if (!(field in labels)) continue;
    const words: Record<string, string> = labels[field as Labelled];
    texts[`${field}Desc`] = [record[field]]
      .flat()
      .map((value) => words[value])
      .filter(Boolean)
      .join(',');
  }
  return { ...record, ...texts };
}
