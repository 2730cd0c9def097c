/*
 * Maps each label to a function that reads the fact from a house's record and says how to show it:
 * text, unit, limit, what stands for an empty value, and sometimes an icon and a press. Most
 * entries are built with the small helpers `text` and `flag`; facts that combine several fields
 * have functions of their own. The functions keep no state, and a press either copies a text or
 * shows a toast. The keys are also the names that the catalogues may use.
 */
import { copyText } from '../../../../core/native/copyText';
import { formatDate } from '../../../../core/time/dates';
import { globalToast } from '../../../../core/toast';
import { isSome } from '../../../../core/tool/numbers';
import { joined } from '../../../../core/tool/texts';
import { floorNames } from '../../../../domain/houses/names';
import { tenancyUnit } from '../../../../domain/houses/roomFacts';
import type { RoomRecord } from '../../../../domain/houses/roomRecord';
import type { Nullable } from '../../../../domain/nullable';
import { roomsIn } from '../../../../domain/surveys/photoNeed';
import type { Fact } from '../../../../widgets/details/FactTable';

/**
 * The label is left out because it is the key in `facts`.
 */
type Source = Omit<Fact, 'label'>;
type Read = (house: RoomRecord) => Source;

const minutes = 'yyyy-MM-dd hh:mm';
/**
 * Turns a plain reader into a `Read`. The reader runs anew for each house, while `more` is fixed
 * when the table is built, so it suits units and limits but nothing that depends on the record.
 */
const text = (read: (house: RoomRecord) => Fact['text'], more: Source = {}): Read => {
  return (house) => ({ text: read(house), ...more });
};
/** If it isn't set, it counts as no. */
const flag = (read: (house: RoomRecord) => unknown) => text((house) => !!read(house));

/**
 * Both ends are needed: 10 and 20 give "10-20", but 10 alone gives an empty text instead of a
 * half-open range.
 */
const range = (least?: number | null, most?: number | null) =>
  isSome(least) && isSome(most) ? `${least}-${most}` : '';

/**
 * The layout, as separate offices plus open spaces. A press spells out what the two numbers mean.
 */
function pattern(house: RoomRecord): Source {
  const rooms = roomsIn(house);
  // With neither kind of room there is no `text` at all, just the words for an empty value.
  if (!rooms.offices && !rooms.spaces) return { empty: '可定制' };
  // `??` keeps a zero, so 0 offices and 1 open space read "0+1". A missing number becomes blank: 2
  // and null read "2+".
  const [offices, open] = [house.officePattern ?? '', house.openPattern ?? ''];
  return {
    text: `${offices}+${open}`,
    icon: 'tishi',
    press: () => globalToast.show(`${offices}个独立办公室+${open}个办公室开间`),
  };
}

/**
 * An amount of 2 with the type YEAR reads "2年". The unit is added only to an amount that is set,
 * so that it never stands alone.
 */
function shortestLease({ roomRentInfoModel: terms }: RoomRecord): Source {
  return { text: isSome(terms?.roomTenancyAmount) ? terms.roomTenancyAmount + tenancyUnit(terms) : '' };
}

/** The yearly rise of the rent. */
function increase({ roomRentInfoModel: terms }: RoomRecord): Source {
  // No terms at all leave the fact empty, whereas terms without a rise say "0%". A rise of 5 with
  // the remark 次年起 reads "5%,次年起".
  if (!terms) return { empty: '' };
  const { increasePoint, increasePointRemark } = terms;
  return { text: isSome(increasePoint) ? joined([`${increasePoint}%`, increasePointRemark], ',') : '0%' };
}

/**
 * Names just the three fields that are read, so any record that has them will do, not only a
 * house.
 */
type Expander = Nullable<Record<'expandName' | 'expandPositionName' | 'expandOrgName', string>>;

/** The broker who brought the house in. A press shows his position and team. */
export function expander({ expandName, expandPositionName, expandOrgName }: Expander): Source {
  // The administrator stands for no particular broker, so there is no icon and no press.
  if (expandName === '管理员') return { text: expandName };
  const office = expandOrgName ? `(${expandOrgName})` : '';
  return {
    text: expandName,
    icon: 'shenfenzheng',
    // The fallbacks keep the words "null" and "undefined" out of the toast when a name or position
    // is missing.
    press: () => globalToast.show(`${expandName ?? ''} ${expandPositionName ?? ''}${office}`),
  };
}

/**
 * A tax value that isn't listed here gives no text, so the fact counts as empty.
 */
const taxes: Record<string, string> = { INCLUDING_TAX: '租金已含', ACTUAL_RECEIVED: '实收' };

/** All facts of a house, by their labels. */
export const facts = {
  价格类型: text((house) => house.roomRentInfoModel?.saleRoomPriceTypeEnumDesc, { empty: '' }),
  物业费: text((house) => house.propertyFee || house.propertyFeeForBuilding, { limit: 5 }),
  容纳工位: text(({ minStation, maxStation }) => range(minStation, maxStation)),
  格局: pattern,
  装修: text((house) => house.roomDecorationEnumDesc),
  使用率: text((house) => house.usageRate, { unit: '%', empty: '0%' }),
  朝向: text((house) => house.roomDirectionEnumDesc),
  结构: text((house) => house.roomStructureEnumDesc),
  套内面积: text((house) => house.insideArea, { unit: '平米' }),
  上下水: text((house) => house.water),
  净层高: text((house) => house.floorHeight, { unit: '米' }),
  电梯口: text((house) => house.elevator),
  地铁口: text((house) => house.metro),
  租赁备案: text((house) => house.record),
  // Written without `text` because the press needs the record as well, to copy the same number
  // that is shown.
  房源编号: ({ roomNo }) => ({ text: roomNo, action: '复制', press: () => void copyText(roomNo) }),

  最短租期: shortestLease,
  免租期: text((house) => house.roomRentInfoModel?.freeDays, { unit: '天' }),
  付款方式: text(
    ({ roomRentInfoModel: terms }) =>
      joined([terms?.roomPaymentWayEnumDesc, terms?.roomPaymentMoneyEnumDesc], ''),
    { empty: '' },
  ),
  递增点: increase,
  欠款银行: text((house) => house.bankArrearEnumDesc),
  按揭欠款: text((house) => house.mortgageArrears),
  电费: text((house) => house.roomRentInfoModel?.powerPrice, { unit: '元/度' }),
  水费: text((house) => house.roomRentInfoModel?.waterPrice, { unit: '元/吨' }),

  楼层: text(({ roomRentWayEnum, floors }) => (roomRentWayEnum === 'BUILDING' ? '整栋' : floorNames(floors))),
  房源属性: text(({ roomPropertyEnum }) => (roomPropertyEnum === 'PERSONAL' ? '个人房' : '平台房')),
  房屋来源: text((house) => house.roomSourceEnumDesc),
  租赁税: text((house) => taxes[house.roomLeaseTaxEnum!]),
  租约情况: text((house) => house.hasLeaseDesc),
  拓房人: expander,

  商铺类型: text((house) => house.roomShopModel?.shopTypeEnumDesc),
  商铺子类型: text((house) => house.roomShopModel?.shopDetailTypeEnumDesc),
  是否转角铺: flag((house) => house.roomShopModel?.transferShop),
  适合行业: text((house) => house.roomShopModel?.shopIndustryTypeEnumDesc?.join(), { limit: 5 }),
  经营状态: text((house) => house.roomShopModel?.managementStatusEnumDesc),
  商铺进深: text((house) => house.roomShopModel?.shopDeep, { unit: '米' }),
  门面宽度: text((house) => house.roomShopModel?.facadeWidth, { unit: '米' }),
  '进场/转让费': text((house) => house.roomShopModel?.entranceFees, { unit: '元' }),

  厂房用途: text((house) => house.roomFactoryModel?.factoryUseTypeEnumDesc),
  厂房类型: text((house) => house.roomFactoryModel?.factoryTypeEnumDesc),
  楼层结构: text((house) => house.roomFactoryModel?.floorStructureEnumDesc),
  厂房面积: text((house) => house.roomFactoryModel?.factoryArea, { unit: '平米' }),
  可分割: text((house) => house.roomFactoryModel?.division),
  消防防护: text((house) => {
    // There are three cases, unlike with `flag`: true is 有, false is 无, and a value that isn't set
    // stays empty, so that unknown isn't passed off as no.
    const isSafe = house.roomFactoryModel?.fireControl;
    // The loose comparison catches both null and undefined.
    return isSafe == null ? '' : isSafe ? '有' : '无';
  }),
  办公室面积: text((house) => house.roomFactoryModel?.officeArea, { unit: '平米' }),
  宿舍面积: text((house) => house.roomFactoryModel?.dormitoryArea, { unit: '平米' }),
  空地面积: text((house) => house.roomFactoryModel?.openSpaceArea, { unit: '平米' }),
  新旧程度: text((house) => house.roomFactoryModel?.newOldDegreeEnumDesc),
  供电电压: text((house) => house.roomFactoryModel?.supplyVoltage, { unit: 'KVA' }),

  拓房时间: text(({ expandTime }) => (expandTime ? formatDate(expandTime, minutes) : '')),
  转无效时间: text(({ updateTime }) => (updateTime ? formatDate(updateTime, minutes) : '')),
  加班空调: text((house) => house.extraAircondition, { limit: 6 }),
  电梯数量: text((house) => house.elevatorNum),
  物业电话: text((house) => house.propertyCompanyTel),
  产权类型: text((house) => house.roomPropertyRightTypeEnumDesc, { empty: '' }),
  是否直租: flag((house) => house.directRent),
  产权状态: text((house) => house.propertyRightStatusEnumDesc),
  开发商: text((house) => house.developerName),
  公司名称: text((house) => house.companyName),
  包租公司: text((house) => house.rentCompany?.rentalCompanyName, { empty: '' }),
  网点名称: text((house) => house.websiteName),
  佣金方案: text((house) => house.saasCommissionContent || house.commissionContent),
  结佣条件: text((house) => house.settlementCondition, { empty: '' }),
  结佣时间: text((house) => house.settlementTime, { empty: '' }),
  备注说明: text((house) => house.remark),
} satisfies Record<string, Read>;

/**
 * `satisfies` checks the entries but keeps their exact keys, so a new entry in `facts` becomes a
 * valid name in the catalogues without further work.
 */
export type FactName = keyof typeof facts;
