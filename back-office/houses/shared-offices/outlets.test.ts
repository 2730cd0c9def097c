/*
 * Tests the answers about outlets and their products through the whole app, signed in as one
 * broker. The cases check that filters narrow the list, that pages and counts of an outlet agree,
 * and that looking at a contact's number uses up the count which houses use, too. The expected
 * numbers rest on the invented data, so changing how outlets or products are rolled can break
 * them.
 */
import { createApp } from '../../app.ts';
import { askAs } from '../../testing/askAs.ts';

const OUTLETS = '/security/website/shareOffice/pageKivWebsite';
const LISTINGS = '/security/shareRoom/shareOffice/pageShareRoomForWebsiteDetail';

let broker: Awaited<ReturnType<typeof askAs>>;
// Each test gets an app of its own, so numbers looked at in one test don't count in another.
beforeEach(async () => {
  broker = await askAs(createApp(), '13800000001');
});

it('narrows the outlets by place, by what they let and by what their tenants share', async () => {
  const find = async (query: object) => (await broker.get(OUTLETS, { pageSize: 100, ...query })).result;
  // Neither a false platform price nor a sort order names a place, so the list has to stay in the
  // home city.
  const { items: here } = await find({ vmrUnitPrice: false, websiteSortEnum: 'DEFAULT_SORT' });
  expect(here.filter(({ cityCode }: { cityCode: string }) => cityCode !== 'SHENZHEN')).toEqual([]);

  // isRecommend lifts the limit to the home city. Without it, filters that name no place would be
  // counted in one city only.
  const count = async (query: object) => (await find({ isRecommend: true, ...query })).recordCount;
  const all = await count({});
  const filters = [
    { regionId: '102' },
    { businessAreaId: '10201' },
    { lineId: '207' },
    { gardenId: '1001' },
    { brandId: '851' },
    { shareRoomTypeEnum: 'CUSTOMIZABLE', customWay: 'STATION', minCustomizableStationAmount: '60' },
    { shareRoomTypeEnum: 'PRIVATE_OFFICE', minPrivateStationAmount: '24', patternOffice: '2' },
    { maxUnitPrice: '500' },
    { minPrice: '30000' },
    { vmrUnitPrice: true },
    { shareOfficeAreas: ['ROADSHOW'] },
  ];
  for (const filter of filters) {
    const found = await count(filter);
    // The filter is part of both objects just so that a failure shows which one it was. Finding
    // nothing fails as well as finding everything.
    expect({ filter, isNarrower: found > 0 && found < all }).toEqual({ filter, isNarrower: true });
  }
});

it('pages and counts what one outlet lets', async () => {
  const websiteId = '801';
  const page = async (query: object) =>
    (await broker.get(LISTINGS, { websiteId, pageSize: 4, ...query })).result;
  // Nine products in pages of four make 4, 4 and 1, so the third page holds a single one. The
  // false must not narrow the count.
  const last = await page({ currentPage: 3, havingVmrUnitPrice: false });
  expect(last).toMatchObject({ recordCount: 9, items: [expect.anything()] });

  const amounts = '/security/shareRoom/shareOffice/selectShareRoomAmountForWebsiteDetail';
  for (const { type, amount } of (await broker.get(amounts, { websiteId })).result) {
    // The count by type and the filter by type are worked out separately and have to agree.
    expect((await page({ type })).recordCount).toBe(amount);
  }
});

it('counts the numbers of shared offices with those of houses', async () => {
  const roomId = '8011';
  const { websiteContactModels: contacts } = (
    await broker.get('/security/shareRoom/shareOffice/queryShareRoomById', { id: roomId })
  ).result;
  const look = (roomRentSaleTypeEnum: string) =>
    broker.post('/security/room/room/saveRoomContactRecord', {
      id: contacts[0].id,
      roomId,
      roomRentSaleTypeEnum,
      roomContactTypeEnum: 'REAL_NUMBER',
    });
  // The room id belongs to a shared office, so asking for it as a house to let is refused; the
  // same contact works with SHARE.
  expect((await look('RENT')).status).toBe('E0001');
  expect((await look('SHARE')).result.virtualNumber).toMatch(/^1\d{10}$/);
  const left = await broker.get('/security/room/room/getRoomContactRecordCount', { roomId });
  // The count is exact and follows both looks, so another look added above may change it.
  expect(left.result.realNumberCount).toBe(19);
});
