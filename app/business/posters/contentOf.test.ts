/*
 * Checks what a poster says about each kind of shared record, from the raw fields to the finished
 * texts. A helper adds the same broker to every record, so most cases name only the fields they
 * are about. The headline facts are tested first, then the caption, the prices and the more exact
 * details.
 */
import type { Sharing } from '../../domain/sharing';
import { contentOf } from './contentOf';

const broker = {
  personInfo: {},
  wechatCard: { personName: '林知行', personAlias: '小林', photoUrl: '/face.jpg' },
};
/**
 * The cast lets a case pass a record with just a few fields. Leaving out `code` passes undefined,
 * which differs from an empty string.
 */
const contentFor = (sharePageType: string, shareData: object, code?: string) =>
  contentOf({ sharePageType, shareData, ...broker } as unknown as Sharing, code);

it('takes price, area and position from the house, and four features at most', () => {
  const shop = {
    gardenName: '云澜中心',
    actualUseEnum: 'SHOP',
    coveredArea: 300.75,
    businessAreaName: '国贸CBD核心区',
    roomRentInfoModel: { price: 850.6, unitPrice: 6.5 },
    goodRoom: true,
    directRent: true,
    metro: true,
    roomShopModel: { transferShop: true, shopFeaturesTypeEnumDesc: ['外摆区'] },
  };
  // Four conditions of the house hold, so together with '外摆区' there would be five features, and
  // the last is cut off. Decimals are dropped, not rounded: 850.6 becomes 850 and 300.75 becomes
  // 300.
  expect(contentFor('SALEROOM', shop, '/code.png')).toMatchObject({
    price: { label: '售价', value: '850', unit: '万元' },
    area: { label: '面积', value: '300', unit: '㎡' },
    position: { value: '国贸CBD核心' },
    features: ['优选好房', '业主直租', '地铁口', '转角铺'],
    hasTags: true,
    userName: '小林',
    userImg: '/face.jpg',
    posterDesc: '长按识别 可查看更多商铺信息',
    ewmImg: '/code.png',
  });
  // The same record shared for rent shows the unit price, 6.5 cut to 6, instead of the total.
  expect(contentFor('ROOM', shop).price).toEqual({ label: '单价', value: '6', unit: '元/㎡/月' });
});

it('has no tags for a factory in the first design, but in the others', () => {
  const factory = { gardenName: '云澜工业园', actualUseEnum: 'FACTORY', directRent: true };
  expect(contentFor('ROOM', factory)).toMatchObject({ hasTags: false, features: ['业主直租'] });
});

it.each<[string, object, string]>([
  ['ROOM', { businessAreaName: '国贸CBD核心区' }, '国贸CBD核心'],
  ['WEBSITE', { businessAreaName: '国贸CBD核心区' }, '国贸CBD核心区'],
  ['WEBSITE', {}, '--'],
  ['SHAREROOM', { regionName: '南山区', businessName: '科技园' }, '南山区 科技'],
  ['SHAREROOM', { regionName: '南山区' }, '南山区'],
  ['SHAREROOM', {}, '--'],
])('shows in the first design where a %s %j is', (type, record, place) => {
  const content = contentFor(type, record);
  // Outlets and products have a `place` of their own for this design. For other types the
  // shortened position is used.
  expect((content.place ?? content.position).value).toBe(place);
});

it("shows the broker's hotline if there is no code", () => {
  const wechatCard = { onlineNumber: '4000000123,8001' };
  const captionWith = (code?: string) =>
    contentOf({ sharePageType: 'ROOM', shareData: {}, personInfo: {}, wechatCard } as Sharing, code)
      .posterDesc;
  // An undefined code keeps the usual caption. Only an empty string brings the hotline, with its
  // extension after '转'.
  expect(captionWith()).toMatch(/^长按识别/);
  expect(captionWith('')).toBe('400 000 0123  转 8001');
});

it('leaves unknown facts empty', () => {
  expect(contentFor('ROOM', { gardenName: '未名楼' })).toMatchObject({
    houseImg: '',
    price: { value: '', unit: '' },
    area: { value: '', unit: '' },
    position: { value: '--' },
    features: [],
  });
});

// A lowest sale price of 0 counts as unknown, so the highest one is shown. Rents of a building are
// rounded, so 12.5 to 30.4 gives 13-30, whereas a single price is cut off.
it.each<[string, object, object]>([
  [
    'GARDEN',
    { gardenImage: [], leaseType: 'SALE', saleMinUnitRent: 0, saleMaxUnitRent: 52000.5 },
    { label: '单价(元/平米起)', value: '52000', unit: '' },
  ],
  [
    'GARDEN',
    { gardenImage: [], gardenExtranentStatisticalInfoVO: { beginUnitPrice: 12.5, endUnitPrice: 30.4 } },
    { label: '单价(元/位/月)', value: '13-30', unit: '' },
  ],
  ['WEBSITE', { minUnitPrice: 1280.5 }, { label: '单价', value: '1280', unit: '元/工位/月起' }],
  ['WEBSITE', {}, { value: '价格面议', unit: '' }],
  ['SHAREROOM', { type: 'CUSTOMIZABLE', minPrice: 900 }, { value: '价格面议', unit: '' }],
  ['SHAREROOM', { type: 'OPEN_STATION', minPrice: 900 }, { value: '900', unit: '元/月' }],
])('shows the price of %s %j', (type, record, price) => {
  expect(contentFor(type, record).price).toMatchObject(price);
});

// Prices keep their decimals here, unlike in the headline. Facts without a value are left out, so
// the outlet has no position, but its count of 0 stays.
it.each<[string, object, string[]]>([
  [
    'SALEROOM',
    { regionName: '南山区', coveredArea: 120.5, roomRentInfoModel: { unitPrice: 52000 } },
    ['位置南山区', '面积120.5㎡', '单价52000元/㎡'],
  ],
  [
    'GARDEN',
    { gardenImage: [], regionName: '南山区', businessAreaName: '科技园', minCoveredArea: 100.7 },
    ['位置南山区 科技园', '面积100㎡'],
  ],
  ['WEBSITE', { minUnitPrice: 85.5 }, ['单价85.5元/工位/月起', '在租户型0套']],
  [
    'SHAREROOM',
    { type: 'PRIVATE_OFFICE', minPrice: 8000, productAmount: 3 },
    ['价格8000元/月起', '剩余数量3间'],
  ],
])('gives the details of a %s', (type, record, details) => {
  expect(contentFor(type, record).details.map(({ label, value, unit }) => label + value + unit)).toEqual(
    details,
  );
});
