/*
 * Checks the titles, addresses and pictures that customers get through WeChat, for each kind of
 * thing that can be shared. `payloads` builds the friend's card and the page for the moments from
 * one record, and the table compares both with the expected texts. The records hold only the
 * fields that matter here, so they are cast to the full types.
 */
import type { SharedGarden } from '../../../domain/houses/buildings/gardenRecords';
import type { Shared, SharedHouse } from '../../../domain/sharing';
import { getShareFrendParams, getSharePyqParams } from './shareParams';

/**
 * The area of 120.75 has to appear as 120 in the titles, so it is cut and not rounded. Only the
 * first address has a place for a size, which the picture test below needs.
 */
const house = {
  gardenName: '云澜中心',
  coveredArea: 120.75,
  extranetId: '88',
  cityCode: 'GUANGZHOU',
  appointImageModel: [{ imgUrl: '/1.jpg!vmra_{size}' }, { imgUrl: '/2.jpg' }],
} as Partial<SharedHouse> as SharedHouse;
/**
 * The rent of 99.6 must become 99, not 100. The empty list of images leads to the platform's own
 * picture.
 */
const garden = {
  gardenName: '云澜中心',
  gardenImage: [],
  extranetId: '7',
  minUnitRent: 99.6,
} as Partial<SharedGarden>;

/**
 * An empty card is enough, since the addresses take only the broker's `shortId`, here 50101.
 */
const payloads = (shared: object) => {
  const sharing = { ...(shared as Shared), personInfo: { shortId: '50101' }, wechatCard: {} };
  return { card: getShareFrendParams(sharing), page: getSharePyqParams(sharing) };
};

// Each row holds a name, the shared record, the title, the mini-program's path and the end of the
// website's address. The rows cover the fallbacks too: a null or absent `cityCode` gives shenzhen,
// and a factory for sale goes to the office pages. A price of 29,130 becomes 2.91万, while a price
// of 0 or none leaves just the name and a space.
it.each<[string, object, title: string, page: string, site: string]>([
  [
    'a shop for rent',
    { sharePageType: 'ROOM', shareData: { ...house, actualUseEnum: 'SHOP' } },
    '云澜中心120平米，这套商铺非常赞，一起来看看',
    '/package-vmra-shopopt/pages/shop/detail/detail?id=88',
    'guangzhou/shop/rent/88',
  ],
  [
    'a factory for sale',
    { sharePageType: 'SALEROOM', shareData: { ...house, actualUseEnum: 'FACTORY', cityCode: null } },
    '云澜中心120平米，这套房源非常赞，一起来看看',
    '/pages/saleOffice/detail/detail?id=88',
    'shenzhen/office/sale/88',
  ],
  [
    'a building',
    { sharePageType: 'GARDEN', shareData: garden },
    '云澜中心 99元/㎡/月起',
    '/package-building/detail/detail?id=7',
    'shenzhen/building/7',
  ],
  [
    'a building for a buyer',
    { sharePageType: 'GARDEN', shareData: { ...garden, leaseType: 'SALE', saleMinUnitRent: 29_130 } },
    '云澜中心 2.91万元/㎡起',
    '/package-building/detail/detail?id=7',
    'shenzhen/building/7',
  ],
  [
    'a building with nothing to let',
    { sharePageType: 'GARDEN', shareData: { ...garden, minUnitRent: 0 } },
    '云澜中心 ',
    '/package-building/detail/detail?id=7',
    'shenzhen/building/7',
  ],
  [
    'an outlet without a price',
    { sharePageType: 'WEBSITE', shareData: { name: '聚点', extranetId: '5', minUnitPrice: 0 } },
    '聚点 ',
    '/pages/share/detail/detail?id=5',
    'shenzhen/share/5',
  ],
  [
    'an office in an outlet',
    {
      sharePageType: 'SHAREROOM',
      shareData: { name: '8人间', websiteName: '聚点', extranetId: '6', type: 'PRIVATE_OFFICE' },
    },
    '8人间 聚点 拎包入住',
    '/pages/shareOffice/detail/detail?id=6',
    'shenzhen/shareOffice/6',
  ],
])('sends customers to %s, connected with the broker', (_, shared, title, path, site) => {
  // The path already has its `?id=`, so the broker is added with `&`. The website's address has
  // the id in its path, so there the broker's part starts with `?`; the `$` makes sure that
  // nothing follows it.
  const { card, page } = payloads(shared);
  const broker = 'brokerId=50101&isSaveBroker=true';
  expect(card).toMatchObject({ title, path: `${path}&${broker}` });
  expect(page).toMatchObject({ title, webpageUrl: expect.stringMatching(`/site/${site}\\?${broker}$`) });
});

// The first picture's `{size}` has to be filled in, here with 210x160. One case looks at the page
// and the other at the card, so each payload's `thumbImageUrl` is checked once.
it("shows the first picture, or the platform's own if there is none", () => {
  expect(payloads({ sharePageType: 'ROOM', shareData: house }).page.thumbImageUrl).toBe(
    '/1.jpg!vmra_210x160',
  );
  expect(payloads({ sharePageType: 'GARDEN', shareData: garden }).card.thumbImageUrl).toMatch(
    /\/mobile\/davur\/webView\/house\.jpg$/,
  );
});
