/*
 * Supplies made-up houses, offices, buildings and a broker to the samples for sharing, posters and
 * cards. Most records spread a simpler one and override some fields, so a change to a base record
 * reaches those built on it. `samples` pairs each record with the page type that tells its users
 * how to read it, and its keys become the names on screen.
 */
import { settings } from '../../core/settings';
import type { SharedGarden } from '../../domain/houses/buildings/gardenRecords';
import type { Shared, SharedHouse, SharedOutlet, SharedProduct, Sharing } from '../../domain/sharing';

/**
 * Only `${...}` is filled in here, so `{size}` stays in the address as literal text.
 * `pictures('room', 'house')` gives one entry ending in /pictures/room/house.svg!vmra_{size}.
 * Without names the result is an empty list.
 */
const pictures = (kind: 'room' | 'building' | 'portrait', ...names: string[]) =>
  names.map((name) => ({
    imgUrl: `${settings.environments.production.officeHost}/pictures/${kind}/${name}.svg!vmra_{size}`,
  }));

/**
 * The base of the other houses and a sample in its own right: it has no area, price or pictures,
 * so it shows how a design copes with missing details.
 */
const bare: SharedHouse = {
  roomId: '0',
  roomNo: 'ZB000000',
  leaseTypeEnum: 'RENT',
  actualUseEnum: 'BUILDING',
  cityCode: 'SHENZHEN',
  gardenId: '0',
  gardenName: '未名楼',
  buildingId: '0',
};

/**
 * The ordinary case, with five pictures and a unit price but no total. The fraction in 320.5 and
 * 158.5 tests how decimals are drawn.
 */
const house: SharedHouse = {
  ...bare,
  gardenName: '云澜国际中心',
  regionName: '南山区',
  businessAreaName: '科技园',
  coveredArea: 320.5,
  roomRentInfoModel: { unitPrice: 158.5 },
  directRent: true,
  elevator: true,
  water: true,
  record: true,
  appointImageModel: pictures('room', 'house', 'house-1', 'house-2', 'house-3', 'house-4'),
};

/**
 * Strains the width: a long name, large amounts and several lists of features. It replaces the use
 * from `bare` but keeps its ids.
 */
const shop: SharedHouse = {
  ...bare,
  actualUseEnum: 'SHOP',
  gardenName: '前海深港青年梦工场国际创新中心二期商业街区',
  businessAreaName: '国贸CBD核心区',
  regionName: '南山区',
  coveredArea: 12000.5,
  roomRentInfoModel: { price: 123456.7, unitPrice: 102880 },
  goodRoom: true,
  directRent: true,
  metro: true,
  appointImageModel: pictures('room', 'shop', 'shop-1', 'shop-2'),
  roomShopModel: {
    shopTypeEnumDesc: '临街',
    shopDetailTypeEnumDesc: '商业街商铺',
    shopIndustryTypeEnumDesc: ['餐饮', '零售', '教育培训'],
    shopFeaturesTypeEnumDesc: ['可明火', '外摆区', '双层门头'],
  },
};

/**
 * A sparse record with a single picture and no region, between `bare` and the full ones.
 */
const factory: SharedHouse = {
  ...bare,
  actualUseEnum: 'FACTORY',
  gardenName: '星河工业园',
  businessAreaName: '石岩',
  coveredArea: 3200,
  roomRentInfoModel: { unitPrice: 32.5 },
  appointImageModel: pictures('building', 'works'),
};

/**
 * Not based on `bare`, because an outlet has other fields: it counts offices and has a lowest unit
 * price instead of an area.
 */
const outlet: SharedOutlet = {
  id: '501',
  name: '聚点共享办公·云澜国际中心店',
  extranetId: '90501',
  cityCode: 'SHENZHEN',
  regionName: '福田区',
  businessAreaName: '会展中心',
  allImage: pictures('room', 'outlet', 'outlet-1', 'outlet-2', 'outlet-3'),
  minUnitPrice: 1280,
  rentAmount: 36,
  rentTypeAmount: 5,
  metroDistance: '距离1号线会展中心站320米',
};

/**
 * Capacity is a range, 8 to 10, and the price is a lowest price, so a design has to word both
 * accordingly.
 */
const office: SharedProduct = {
  shareRoomId: '7001',
  productNo: 'G7001',
  extranetId: '97001',
  cityCode: 'SHENZHEN',
  name: '8人间',
  websiteName: '云澜国际中心店',
  brandName: '聚点共享办公',
  regionName: '福田区',
  businessName: '会展中心',
  imgUrlList: pictures('room', 'office', 'office-1'),
  type: 'PRIVATE_OFFICE',
  minPrice: 9600,
  productAmount: 3,
  minStorageStation: 8,
  maxStorageStation: 10,
  directRent: true,
  elevator: true,
};

/**
 * Keeps the price, the capacity and the place of `office`, and adds an interval of 200 to 800. The
 * empty list has to be stated, or the pictures of `office` would come along.
 */
const madeToOrder: SharedProduct = {
  ...office,
  type: 'CUSTOMIZABLE',
  name: '定制空间',
  customWay: 'AREA',
  customIntervalMin: 200,
  customIntervalMax: 800,
  imgUrlList: [],
};

/**
 * Pictures appear in two forms, a list and a single address. Taking `[0]` is fine as one name is
 * passed, which yields exactly one entry.
 */
const garden: SharedGarden = {
  gardenId: '0',
  gardenName: '云澜国际中心',
  regionName: '南山区',
  businessAreaName: '科技园',
  gardenImage: pictures('building', 'garden', 'garden-1'),
  imgUrl: pictures('building', 'garden')[0].imgUrl,
  roomRentTypeEnum: 'NORMAL',
  minCoveredArea: 80,
  maxCoveredArea: 12000,
  gardenExtranentStatisticalInfoVO: { beginUnitPrice: 128, endUnitPrice: 260 },
};

/**
 * Both picture fields are emptied, since the spread would otherwise bring back the one left out.
 * The rental figures of `garden` remain beside the sale figures, so `leaseType` has to tell which
 * apply.
 */
const soldGarden: SharedGarden = {
  ...garden,
  gardenName: '前海深港青年梦工场国际创新中心二期',
  gardenImage: [],
  imgUrl: '',
  leaseType: 'SALE',
  saleMinUnitRent: 102880,
  saleMinCoveredArea: 120,
  saleMaxCoveredArea: 12000,
};

/**
 * Limited to the two parts of `Sharing` that describe the broker, so it can be spread over any
 * sample without touching the shared content.
 */
export const sampleBroker: Pick<Sharing, 'personInfo' | 'wechatCard'> = {
  personInfo: { shortId: '0' },
  wechatCard: {
    personName: '林知行',
    squarePhotoUrl: pictures('portrait', '林知行')[0].imgUrl,
    onlineNumber: '4000000123,8001',
  },
};

/** Content that is hard to draw or that no detail shows yet. */
export const samples: Record<string, Shared> = {
  写字楼: { sharePageType: 'ROOM', shareData: house },
  共享办公网点: { sharePageType: 'WEBSITE', shareData: outlet },
  独立办公室: { sharePageType: 'SHAREROOM', shareData: office },
  定制空间: { sharePageType: 'SHAREROOM', shareData: madeToOrder },
  名字很长的商铺: { sharePageType: 'SALEROOM', shareData: shop },
  厂房: { sharePageType: 'ROOM', shareData: factory },
  大厦: { sharePageType: 'GARDEN', shareData: garden },
  没有照片的大厦: { sharePageType: 'GARDEN', shareData: soldGarden },
  几乎没有资料的房源: { sharePageType: 'ROOM', shareData: bare },
};
