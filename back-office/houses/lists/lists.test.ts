/*
 * Asks the house lists as a broker would and checks the rows that come back: units of price,
 * filters that override each other, paging, order and rights. Many tests compare two answers with
 * each other instead of with a fixed number, since a count shown beside a state, area, tower or
 * centre must equal the list it leads to. Each test creates its own app and asks through it. Names
 * and ids in the queries are those of the stock that the app starts with.
 */
import { createApp } from '../../app.ts';
import { askAs } from '../../testing/askAs.ts';

type Row = Record<string, any>;

const RENT = '/security/room/room/pageRoom';
const SALE = '/security/room/saleRoom/pageSaleRoom';

const offices = { actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'] };
const shops = { actualUseEnumList: ['SHOP'] };
const factories = { actualUseEnumList: ['FACTORY'] };

// A row holds a title, a path, a filter and a check that each row found must pass. Rents are kept
// in 元 but asked in 万元, so 0.5 to 0.8 must find 5000 to 8000. Sale prices are kept in 万元, so 100
// to 150 stays as it is.
it.each([
  [
    'rent totals in 万元',
    RENT,
    { minPrice: 0.5, maxPrice: 0.8 },
    ({ price }: Row) => price >= 5000 && price <= 8000,
  ],
  [
    'sale totals in 万元',
    SALE,
    { minPrice: 100, maxPrice: 150 },
    ({ price }: Row) => price >= 100 && price <= 150,
  ],
  ['unit prices in 元', SALE, { maxUnitPrice: 10_000 }, ({ unitPrice }: Row) => unitPrice <= 10_000],
  [
    'homes under the use of offices',
    RENT,
    { actualUseEnum: 'BUILDING', roomStatusEnums: ['RENT'] },
    ({ actualUseEnum: use }: Row) => /BUILDING/.test(use),
  ],
  [
    'only homes when the map asks for them',
    RENT,
    { ...offices, actualUseEnum: 'LIVINGBUILDING' },
    ({ actualUseEnum: use }: Row) => use === 'LIVINGBUILDING',
  ],
  [
    'some business areas of a region',
    RENT,
    { regionIds: ['102'], businessAreaIds: ['10201'] },
    ({ businessAreaName }: Row) => businessAreaName === '科技园',
  ],
  [
    'every state but invalid data',
    RENT,
    { roomStatusEnums: ['ALL_ROOM'] },
    ({ roomStatusEnum }: Row) => roomStatusEnum !== 'INVALID_DATA',
  ],
  ['codes in small letters', RENT, { keyword: 'zb1000' }, ({ roomNo }: Row) => roomNo.startsWith('ZB1000')],
  [
    'only shops left by former brokers when shops are asked for',
    '/security/room/room/pageQuitRoom',
    { actualUseEnum: 'SHOP' },
    ({ actualUseEnum: use }: Row) => use === 'SHOP',
  ],
  [
    'a use left open',
    RENT,
    { shopTypeEnum: '', ...offices },
    ({ actualUseEnum: use }: Row) => /BUILDING/.test(use),
  ],
])('lists find %s', async (_name, path, filter, belongs) => {
  const broker = await askAs(createApp(), '13800000001');
  // The large page brings all matches at once, so the check sees more than the first page.
  const { items, recordCount } = (await broker.get(path, { ...filter, pageSize: 1000 })).result;
  // Fails if the page was cut short, as the rows left out would go unchecked.
  expect(items).toHaveLength(recordCount);
  // Without this an empty list would pass the next check.
  expect(recordCount).toBeGreaterThan(0);
  // Compares the strays with an empty list, so that a failure prints the rows themselves.
  expect(items.filter((row: Row) => !belongs(row))).toEqual([]);
});

it('pages through all rows in order, each once', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // Many houses may share a price. If their order changed between requests, one could turn up on
  // two pages while another is missed.
  const query = { ...shops, roomStatusEnums: ['RENT'], roomKivSortEnum: 'MAX_TO_MIN_PRICE' };
  const { pageCount, recordCount } = (await broker.get(RENT, query)).result;
  const rows: Row[] = [];
  // Pages count from 1. The query names no size, so the pages have the usual one.
  for (let currentPage = 1; currentPage <= pageCount; currentPage++) {
    rows.push(...(await broker.get(RENT, { ...query, currentPage })).result.items);
  }
  // A repeated row shrinks the Set and a missing one never enters it, so either makes the size
  // fall short.
  expect(new Set(rows.map(({ roomId }) => roomId)).size).toBe(recordCount);
  // Sorts a copy of all rows together, so the order is checked across the borders of pages as
  // well.
  expect(rows.map(({ price }) => price)).toEqual(rows.map(({ price }) => price).toSorted((a, b) => b - a));
});

it('counts each state as the list with the same filters does', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const filters = { ...factories, regionIds: ['104'], metro: true };
  // The count takes its filters inside saleKivForm, the list takes them flat. The empty lineIds is
  // sent only here, so the counts agree only if an empty list means no filter.
  const body = {
    rentSaleTypeEnum: 'SALE',
    saleKivForm: { ...filters, lineIds: [], roomStatusEnums: ['ALL_ROOM'] },
  };
  const counts = (await broker.post('/security/room/room/getRoomStatusCount', body)).result;

  // The order matters too, and only states of a sale may appear.
  expect(counts.map(({ id }: Row) => id)).toEqual(['ALL_ROOM', 'SALE', 'SOLD', 'PUBLIC_SALE', 'INFORMATION']);
  for (const { id, more } of counts) {
    // Each id goes back as a filter, ALL_ROOM included, so the total is checked in the same way as
    // the single states.
    expect((await broker.get(SALE, { ...filters, roomStatusEnums: [id] })).result.recordCount).toBe(more);
  }
});

it('leads from a typed name to the tower and the floor', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const search = {
    searchEnum: 'GARDEN_NAME',
    leaseTypeEnum: 'RENT',
    actualUseEnum: 'BUILDING',
    keyWord: '云澜',
  };
  // The building's id and count come from the first hit, so the steps below follow the answer as a
  // broker would.
  const [open] = (await broker.get('/security/room/room/roomSearchStatistics', search)).result;
  const gardenIds = [open.gardenId];
  const found = { gardenIds, actualUseEnum: 'BUILDING', roomStatusEnums: ['RENT'] };
  // The number beside the hit stands for houses with the state RENT, not for all houses of the
  // building.
  expect((await broker.get(RENT, found)).result.recordCount).toBe(open.count);

  const towers = (
    await broker.get('/security/garden/garden/buildingTotalAmount', { gardenIds, actualUseEnum: 'BUILDING' })
  ).result;
  expect(towers.map(({ name }: Row) => name)).toEqual(['A座', 'B座']);
  // ALL_ROOM stands after the spread and so replaces the RENT of found.
  const narrowed = { ...found, roomStatusEnums: ['ALL_ROOM'], buildingIds: [towers[0].id], minFloor: 9 };
  const rows: Row[] = (await broker.get(RENT, narrowed)).result.items;
  expect(new Set(rows.map(({ buildingName }) => buildingName))).toEqual(new Set(['A座']));
  // A floor bound looks at the top of a house: one on floors 7 to 9 belongs here, although it
  // starts below 9.
  expect(rows.every(({ highestFloor }) => highestFloor >= 9)).toBe(true);
});

it('shows houses only to those who may see them', async () => {
  // This person lacks the right that the list needs, and the refusal arrives as a status in the
  // answer.
  const assistant = await askAs(createApp(), '13800000002');
  expect((await assistant.get(RENT)).status).toBe('E0007');
});

it('offers only buildings with something on the market in the older searches, and counts what centres list', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const room = '/security/room/room/';
  const found: Row[] = (await broker.get(`${room}selectRoomOption`, { keyword: '', operation: true })).result;
  const empty = [];
  // Some options carry no gardenId, and only those with one can be looked up as a building.
  for (const { gardenId } of found.filter((one) => one.gardenId)) {
    const { recordCount } = (await broker.get(RENT, { gardenId, roomStatusEnums: ['RENT'] })).result;
    if (!recordCount) empty.push(gardenId);
  }
  expect(empty).toEqual([]);
  const { roomNo, gardenId } = (await broker.get(RENT)).result.items[0];
  // Codes must be found in small letters, too. toMatchObject also compares the length, so the code
  // may lead to only one option.
  const byCode = { keyword: roomNo.toLowerCase() };
  expect((await broker.get(`${room}selectRoomOption`, byCode)).result).toMatchObject([{ gardenId }]);

  // The filter goes to the list of centres but not to the list inside a centre. Both must still
  // agree, so roomAmount counts all that the centre lists and not just what fits the filter.
  for (const filter of [{}, { maxCoveredArea: 150 }]) {
    const query = { pageSize: 99, ...filter };
    const centres: Row[] = (await broker.get(`${room}pageRoomForGroup`, query)).result.items;
    // Makes sure that the loop has centres to compare.
    expect(centres.length).toBeGreaterThan(5);
    for (const { businessCenterId, roomAmount } of centres) {
      const list = await broker.get(`${room}pageRoomListForGroup`, { businessCenterId });
      expect(list.result.recordCount).toBe(roomAmount);
    }
  }
});

// The same counting serves two lists. Without a page type it counts houses, and with
// BUSINESS_CENTER_TYPE it counts centres.
it.each([
  ['houses', RENT, {}],
  [
    'business centres',
    '/security/room/room/pageRoomForGroup',
    { roomKivPageTypeEnum: 'BUSINESS_CENTER_TYPE' },
  ],
])('counts for each business area what the list of %s has there', async (_name, path, kind) => {
  const broker = await askAs(createApp(), '13800000001');
  const query = { regionId: '102', operation: true };
  const counted = '/security/room/room/selectRegionRoomAmountByRegionId';
  const areas: Row[] = (await broker.get(counted, { ...query, actualUseEnum: 'BUILDING', ...kind })).result;
  // If all areas had 0, equal counts would prove nothing.
  expect(areas.some(({ more }) => more > 0)).toBe(true);
  for (const { name, more } of areas)
    expect((await broker.get(path, { ...query, businessAreaName: name })).result.recordCount).toBe(more);
});

it('counts beside each tower what the older data pool lists there', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const query = { gardenId: '1003', actualUseEnum: 'BUILDING' };
  // The counting has to name the state, while the data pool below is asked without one.
  const counted = { ...query, roomStatusEnum: 'INVALID_DATA', operation: true };
  const towers: Row[] = (await broker.get('/security/garden/garden/buildingTotalAmount', counted)).result;
  // At least one tower needs invalid data, or the comparison would only match zeros.
  expect(towers.some(({ more }) => more > 0)).toBe(true);
  for (const { id, more } of towers) {
    const pool = await broker.get('/security/room/room/pageInvalidDataRoom', { ...query, buildingId: id });
    expect(pool.result.recordCount).toBe(more);
  }
});

it('finds no shop or factory by what its page does not show', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // Opens the detail of each row found and returns those that lack the named part. The filters
  // below must leave none of these.
  const hidden = async (query: object, model: string) => {
    const { items } = (await broker.get(RENT, { ...query, pageSize: 500 })).result;
    const pages = items.map(({ roomId }: Row) =>
      broker.get('/security/room/room/getRoomKivDetail', { roomId }),
    );
    return (await Promise.all(pages)).filter(({ result }) => !result[model]);
  };
  expect(await hidden({ ...shops, flame: true }, 'roomShopModel')).toEqual([]);
  expect(await hidden({ ...factories, factoryTypeEnums: ['STANDARD'] }, 'roomFactoryModel')).toEqual([]);
  // Some shops do lack the part, so the empty result for flame comes from the filter and not from
  // the stock.
  expect((await hidden(shops, 'roomShopModel')).length).toBeGreaterThan(0);
  // Factories have no notes, so asking for noted ones must find nothing.
  expect((await broker.get(RENT, { ...factories, roomNote: true })).result.recordCount).toBe(0);
});

it('names the city of places elsewhere where several cities stand together', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const get = async (name: string, query: object) =>
    (await broker.get(`/security/room/room/${name}`, query)).result;
  const names = async (ids: string[]) =>
    (await get('queryRegionsByCityIds', { ids })).map(({ name }: Row) => name);
  // With two cities together, districts of the second get its name in front, while 福田区 stays bare.
  // arrayContaining ignores the order and further districts.
  expect(await names(['1', '2'])).toEqual(expect.arrayContaining(['福田区', '广州天河区']));
  // Alone, the same city needs no name in front.
  expect(await names(['2'])).toEqual(['天河区', '黄埔区']);
  // The longer name must also work as a filter, since that is what the broker picked.
  const { recordCount } = await get('pagePutRoom', { geographyName: '广州天河区' });
  expect(recordCount).toBeGreaterThan(0);

  const { roomId, ...row } = (await get('pageRoom', { cityCode: 'GUANGZHOU', businessAreaName: '珠江新城' }))
    .items[0];
  // The row in the list names the city, the detail of the same house below does not.
  expect(row.businessAreaName).toBe('广州珠江新城');
  expect((await get('getRoomKivDetail', { roomId })).businessAreaName).toBe('珠江新城');

  const sharedOffices = '/security/shareRoom/shareOffice/pageQueryShareRoom';
  const { result } = await broker.get(sharedOffices, { cityCode: 'DONGGUAN' });
  expect(result.items[0].businessName).toBe('东莞南城商务区');
});
