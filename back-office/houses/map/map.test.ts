/*
 * Checks the map through the app's own requests, signed in as a broker. The first group compares
 * the sum of the marks with the length of the list under the same filters. The others search a
 * place by name, send it back as `searchParams` and look at what is marked inside it.
 */
import { createApp } from '../../app.ts';
import { askAs } from '../../testing/askAs.ts';

const LIST = '/security/room/room/pageRoom';
const MAP = '/security/room/room/queryMapRoom';
/**
 * Shared by the list and the map, so that a difference in numbers can't come from the filters.
 */
const query = {
  leaseTypeEnum: 'RENT',
  actualUseEnum: 'BUILDING',
  actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'],
  roomStatusEnums: ['RENT'],
  searchParams: null,
};

type Mark = { name: string; roomCount: number; mapRoomLevelEnum: string };
const total = (marks: Mark[]) => marks.reduce((sum, { roomCount }) => sum + roomCount, 0);

// The columns are a title, the level sent, further filters and the level that the marks should
// have.
it.each([
  ['all regions', 'REGION', {}, 'REGION'],
  ['a region', 'BUSINESS', { regionIds: ['102'] }, 'BUSINESS'],
  ['a business area', 'GARDEN', { regionIds: ['102'], businessAreaIds: ['10201'] }, 'GARDEN'],
  ['a station', 'METRO_STATION', { lineIds: ['201'], metroStationIds: ['315'] }, 'GARDEN'],
  ['dear houses', 'REGION', { minUnitPrice: 100, hasVideo: true }, 'REGION'],
  ['favourites', 'GARDEN', { isRoomCollecte: 'YES' }, 'GARDEN'],
])('marks as many houses as the list holds: %s', async (_name, mapRoomLevelEnum, filter, shown) => {
  const broker = await askAs(createApp(), '13800000001');
  const marks: Mark[] = (await broker.post(MAP, { ...query, ...filter, mapRoomLevelEnum })).result;
  // Comparing sets also fails if there are no marks at all, as an empty set differs from one with
  // a level.
  expect(new Set(marks.map((mark) => mark.mapRoomLevelEnum))).toEqual(new Set([shown]));
  // The sums can be equal only because each building lies in one region and one business area, and
  // so counts in one mark.
  expect(total(marks)).toBe((await broker.get(LIST, { ...query, ...filter })).result.recordCount);
});

it.each([
  ['南山区', 'REGION', 'BUSINESS'],
  ['科技园', 'BUSINESS', 'GARDEN'],
  ['栖云科创大厦', 'GARDEN', 'GARDEN'],
  ['湾畔公园', 'LANDMARK', 'GARDEN'],
  ['11号线', 'METRO_LINE', 'METRO_STATION'],
])('opens the place that was found: %s', async (keyword, level, shown) => {
  const broker = await askAs(createApp(), '13800000001');
  const found: Mark[] = (await broker.get('/security/room/room/queryMapRoomByKeyWord', { ...query, keyword }))
    .result;
  // A name may fit places on several levels, so the level picks the right one.
  const place = found.find(({ mapRoomLevelEnum }) => mapRoomLevelEnum === level)!;
  const marks: Mark[] = (await broker.post(MAP, { ...query, mapRoomLevelEnum: level, searchParams: place }))
    .result;
  // Needed beside the next check, because `every` is true for an empty list.
  expect(place.roomCount).toBeGreaterThan(0);
  expect(marks.every(({ mapRoomLevelEnum }) => mapRoomLevelEnum === shown)).toBe(true);
  // A house near two stations of the line counts at both.
  if (level === 'METRO_LINE') expect(total(marks)).toBeGreaterThanOrEqual(place.roomCount);
  else expect(total(marks)).toBe(place.roomCount);
});

it('marks nothing in a region without buildings', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const [place] = (
    await broker.get('/security/room/room/queryMapRoomByKeyWord', { ...query, keyword: '盐田区' })
  ).result;
  // The region is still found by name, but opening it must give an empty list and not the houses
  // of other regions.
  expect(
    (await broker.post(MAP, { ...query, mapRoomLevelEnum: 'REGION', searchParams: place })).result,
  ).toEqual([]);
});
