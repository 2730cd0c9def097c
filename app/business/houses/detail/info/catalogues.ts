/*
 * Decides which facts a house's detail shows, in which order and under which titles, but holds no
 * values. Most lines come from tables chosen by use and by lease type; the part that can be opened
 * is put together from conditions on the record. `hiddenFacts` is a separate list: the line
 * functions don't apply it, so the caller has to take those names out.
 */
import type { RoomRecord } from '../../../../domain/houses/roomRecord';
import { isInvalidData, isOnMarket, isSharedOffice } from '../../../../domain/houses/roomStates';
import type { FactName } from './facts';

/** Facts that the section draws itself, because they have to be looked up or come from elsewhere. */
export type DrawnName = '房号' | '钥匙' | '配套特色' | '空调费' | '网络' | '车位数' | '停车费';
/**
 * The facts that share one row. A name has to be a key of `facts` or a `DrawnName`, so a misspelt
 * label doesn't compile.
 */
export type Line = (FactName | DrawnName)[];
type Catalogue = Record<'BUILDING' | 'SHOP' | 'FACTORY', Record<'RENT' | 'SALE', Line[]>>;

/** The lines of the section "基础信息". */
const basic: Catalogue = {
  BUILDING: {
    RENT: [
      ['容纳工位', '格局'],
      ['装修', '使用率'],
      ['朝向', '结构'],
      ['净层高', '物业费'],
      ['电梯口', '地铁口'],
      ['租赁备案', '上下水'],
      ['房源编号'],
    ],
    SALE: [
      ['价格类型', '物业费'],
      ['容纳工位', '格局'],
      ['装修', '朝向'],
      ['套内面积', '上下水'],
      ['电梯口', '地铁口'],
      ['净层高', '结构'],
      ['房源编号'],
    ],
  },
  SHOP: {
    RENT: [
      ['最短租期', '免租期'],
      ['付款方式', '递增点'],
      ['使用率', '结构'],
      ['净层高', '物业费'],
      ['朝向', '装修'],
      ['电费', '水费'],
      ['租赁备案'],
      ['房源编号'],
    ],
    // 物业费 is here twice on purpose: beside the price, and where shops to let have it.
    SALE: [
      ['价格类型', '物业费'],
      ['欠款银行', '按揭欠款'],
      ['使用率', '结构'],
      ['净层高', '物业费'],
      ['朝向', '装修'],
      ['电费', '水费'],
      ['房源编号'],
    ],
  },
  FACTORY: {
    RENT: [['最短租期', '免租期'], ['付款方式', '递增点'], ['净层高', '物业费'], ['装修'], ['房源编号']],
    SALE: [['价格类型', '物业费'], ['欠款银行', '按揭欠款'], ['套内面积', '净层高'], ['装修'], ['房源编号']],
  },
};

/**
 * These come first in the detailed section, whatever the use of the house.
 */
const place: Line[] = [['楼层'], ['房号'], ['钥匙']];

/**
 * Shared by shops to let and shops for sale, so a change here shows in both.
 */
const shop: Line[] = [
  ['商铺类型', '商铺子类型'],
  ['是否转角铺', '适合行业'],
  ['经营状态', '商铺进深'],
];

/**
 * Factories to let and for sale differ in the third line alone, which is therefore passed in.
 */
const factory = (third: Line): Line[] => [
  ['厂房用途', '厂房类型'],
  ['楼层结构', '厂房面积'],
  third,
  ['办公室面积', '宿舍面积'],
  ['空地面积', '新旧程度'],
  ['供电电压', '房屋来源'],
  ['房源属性', '拓房人'],
];

/** The lines of the section "详细信息", between the address and the part that can be opened. */
const detailed: Catalogue = {
  BUILDING: {
    RENT: [
      ['房源属性', '房屋来源'],
      ['最短租期', '免租期'],
      ['付款方式', '递增点'],
      ['租赁税', '拓房人'],
    ],
    SALE: [
      ['按揭欠款', '欠款银行'],
      ['房源属性', '房屋来源'],
      ['租约情况', '拓房人'],
    ],
  },
  SHOP: {
    RENT: [
      ...shop,
      ['门面宽度', '进场/转让费'],
      ['配套特色'],
      ['租赁税', '房屋来源'],
      ['房源属性', '拓房人'],
    ],
    SALE: [...shop, ['门面宽度'], ['配套特色'], ['房屋来源'], ['房源属性', '拓房人']],
  },
  FACTORY: {
    RENT: factory(['可分割', '消防防护']),
    SALE: factory(['消防防护']),
  },
};

/**
 * A use without a table of its own, such as LIVINGBUILDING, gets the lines of BUILDING. The lease
 * type has no such fallback and must be RENT or SALE.
 */
const linesOf = (catalogue: Catalogue, { actualUseEnum, leaseTypeEnum }: RoomRecord) =>
  (catalogue[actualUseEnum as keyof Catalogue] ?? catalogue.BUILDING)[leaseTypeEnum];

export const basicLines = (house: RoomRecord) => linesOf(basic, house);
export const detailedLines = (house: RoomRecord) => [...place, ...linesOf(detailed, house)];

/** Facts that aren't shown for such a house. */
export function hiddenFacts(house: RoomRecord): Line {
  // The conditions are independent, so 钥匙 can be in the list twice, for a shared office with
  // invalid data.
  const hidden: Line = [];
  if (isInvalidData(house)) hidden.push('楼层', '房号', '钥匙');
  if (isSharedOffice(house)) hidden.push('钥匙');
  if (!isOnMarket(house)) hidden.push('拓房人');
  return hidden;
}

/**
 * Compared by exact name, so a label renamed in `facts` has to be renamed here too.
 */
const freeTexts: Line = ['佣金方案', '结佣条件', '结佣时间', '备注说明'];

/** Facts in a broker's own words have a label without a colon. */
export const labelOf = (name: Line[number]) => (freeTexts.includes(name) ? name : `${name}:`);

type Part = { title?: string; lines: Line[] };

/** The facts that "查看更多" opens. */
export function furtherParts(house: RoomRecord): Part[] {
  // This compares the use itself, without the fallback to BUILDING: a LIVINGBUILDING gets neither
  // 电梯数量 nor 网络.
  const { actualUseEnum, leaseTypeEnum, roomPropertyRightTypeEnum: owner } = house;
  const isRental = owner === 'RENTAL' || isSharedOffice(house);
  // Gives the lines if the condition holds and otherwise an empty list, which vanishes when it is
  // spread.
  const when = (holds: unknown, ...lines: Line[]) => (holds ? lines : []);
  // A shared scheme takes precedence over the house's own. If its text is there but `saas` is off,
  // no scheme is shown at all, even if `commissionContent` is filled.
  const scheme = house.saasCommissionContent
    ? when(house.saas, ['佣金方案'], ['结佣条件'], ['结佣时间'])
    : when(house.commissionContent, ['佣金方案']);

  const parts: Part[] = [
    {
      lines: [
        ['空调费', '加班空调'],
        ...when(actualUseEnum === 'BUILDING', ['电梯数量']),
        ...when(actualUseEnum === 'SHOP', ['网络']),
        ['物业电话'],
        ['车位数'],
        ['停车费'],
      ],
    },
    {
      title: '产权信息',
      lines: [
        ['产权类型', leaseTypeEnum === 'RENT' ? '是否直租' : '产权状态'],
        ...when(owner === 'DEVELOPER', ['开发商']),
        ...when(owner === 'COMPANY', ['公司名称']),
        ...when(isRental, ['包租公司']),
        ...when(isSharedOffice(house), ['网点名称']),
      ],
    },
    { title: '佣金方案', lines: scheme },
    { title: '备注说明', lines: when(house.remark, ['备注说明']) },
  ];
  // Without this, a house that has no scheme or remark would get a title with nothing below it.
  return parts.filter(({ lines }) => lines.length);
}
