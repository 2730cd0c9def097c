/*
 * Runs `factsOf` on sample records of the shared types and compares the finished lines, both for
 * copied texts and for cards. Whole lists are compared, so the order of the facts and the absence
 * of unknown ones are checked too.
 */
import type { Shared } from '../../domain/sharing';
import { textOf } from './Fact';
import { factsOf } from './facts';

/**
 * The fractions are there on purpose: they show which texts cut them off. The area 120.75 becomes
 * 120 and the price 850.6 becomes 850, while the card of a shop for sale keeps 71234.5.
 */
const house = {
  gardenName: '云澜中心',
  coveredArea: 120.75,
  regionName: '福田区',
  businessAreaName: '会展中心',
  floorDesc: '高楼层',
  roomRentInfoModel: { price: 850.6, unitPrice: 71234.5 },
  metroDistance: '距离1号线会展中心站320米',
};
/**
 * `BUILDING` is the use here, not the way of letting, so the headline is the ordinary one and not
 * that of a whole building.
 */
const office = { ...house, actualUseEnum: 'BUILDING', officePattern: 2 };
/**
 * The two features show the difference between the uses: the copied text puts "、" after each of
 * them, the card only between them.
 */
const shop = {
  ...house,
  actualUseEnum: 'SHOP',
  roomShopModel: { shopDetailTypeEnumDesc: '临街商铺', shopFeaturesTypeEnumDesc: ['外摆区', '可明火'] },
};
const place = '位置：福田区-会展中心';
const metro = '交通：距离1号线会展中心站320米';

// Records hold just the fields that matter for their case. What is missing, or a price of 0, must
// lead to a missing line or to a fallback such as "价格面议", but a count of 0 still gets its line.
it.each<[string, 'copy' | 'card', Shared['sharePageType'], object, string[]]>([
  [
    'an office for rent',
    'copy',
    'ROOM',
    office,
    ['云澜中心 120平米高楼层出租', place, '价格：71234元/㎡/月', '格局：2+', metro],
  ],
  [
    'a shop for sale',
    'copy',
    'SALEROOM',
    shop,
    [
      '云澜中心 120平米临街商铺出售',
      place,
      '售价：850万元',
      '单价：71234元/㎡',
      '配套特色：外摆区、可明火、',
    ],
  ],
  [
    'a whole building',
    'copy',
    'SALEROOM',
    {
      gardenName: '云澜中心',
      roomNumber: '**',
      roomRentWayEnum: 'BUILDING',
      floorDesc: '低楼层',
      coveredArea: 9000,
      officePattern: 0,
      openPattern: 0,
      roomRentInfoModel: { price: 0, unitPrice: 0 },
    },
    ['低楼层云澜中心 9000平米 整栋 出售', '格局：可定制'],
  ],
  [
    'a shop on its card',
    'card',
    'SALEROOM',
    shop,
    [
      '云澜中心',
      place,
      '面积：120㎡',
      '售价：850万元',
      '单价：71234.5元/㎡',
      '配套特色：外摆区、可明火',
      metro,
    ],
  ],
  [
    'a building for rent that the public site knows nothing of',
    'copy',
    'GARDEN',
    { gardenName: '云澜中心', minCoveredArea: 80.5, maxCoveredArea: 300.2, roomAmount: 12 },
    ['云澜中心', '在租面积：80-300㎡', '在租房源量：12套'],
  ],
  [
    'a building for sale',
    'card',
    'GARDEN',
    {
      gardenName: '云澜中心',
      leaseType: 'SALE',
      saleMinCoveredArea: 100,
      saleMaxCoveredArea: 100,
      saleMaxUnitRent: 52000,
      saleRoomAmount: 3,
      gardenExtranentStatisticalInfoVO: { maxPropertyFee: 18 },
    },
    ['云澜中心', '在售面积：100㎡', '价格：52000元/㎡', '物业费：18 ', '在售房源量：3套'],
  ],
  [
    'an outlet',
    'copy',
    'WEBSITE',
    { name: '聚点', rentAmount: 36 },
    ['聚点', '价格：价格面议', '可租工位：36个在租', '在租户型：0套'],
  ],
  [
    'a space made to order',
    'card',
    'SHAREROOM',
    {
      name: '定制空间',
      websiteName: '聚点',
      type: 'CUSTOMIZABLE',
      customWay: 'STATION',
      customIntervalMin: 20,
      customIntervalMax: 80,
      productAmount: 1,
      minPrice: 900,
    },
    ['定制空间 聚点', '价格：价格面议', '可定制区间：20-80个工位', '定制条件：20个工位起'],
  ],
  [
    'open seats that are all let',
    'copy',
    'SHAREROOM',
    { name: '开放工位', type: 'OPEN_STATION', rentLeast: 2, productAmount: 0, minPrice: 799.5 },
    ['开放工位', '价格：799.5', '起租人数：2个', '剩余数量：0个'],
  ],
])('lists the facts of %s (%s)', (_, use, sharePageType, shareData, lines) => {
  // The cast is needed because the samples are incomplete records. The first fact has no label, so
  // its line is the bare name.
  expect(factsOf({ sharePageType, shareData } as Shared, use).map(textOf)).toEqual(lines);
});
