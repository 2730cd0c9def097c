/*
 * Checks what the map is told for a given filter and last choice: how far to zoom in, which ids to
 * send and which flags to set. Small helpers build the input, and the tables compare only the
 * fields that matter to a row, so new fields in the query don't break them.
 */
import { type HouseFilter, noFilter } from '../../business/houses/filters/houseFilter';
import type { FilterOption } from '../../domain/filters/FilterOption';
import { type MapChoice, mapQuery } from './mapQuery';

const shenzhenBay = {
  id: '9',
  name: '湾畔公园',
  latitude: 22.5,
  longitude: 113.9,
  mapRoomLevelEnum: 'LANDMARK',
} as const;

/** Reads "quyu 南山 科技园 后海" as the kind of position, a region or line, and the places chosen in it. */
function position(words: string): FilterOption {
  // "不限" becomes a child with an empty value. So "quyu 南山 不限" has one child inside the region, yet
  // it must count as no business area: the level stays BUSINESS and `businessAreaIds` is empty.
  const [value, outer, ...inner] = words.split(' ').map((name) => (name === '不限' ? '' : name));
  const children = inner.map((name) => ({ value: name, label: name || '不限' }));
  return { value, label: '', children: [{ value: outer, label: outer + '区', children }] };
}

/**
 * Starts from no filter, offices for sale and a choice at time 1, so each row states only what
 * differs from that.
 */
const ask = (filter: Partial<HouseFilter>, choice: Partial<MapChoice> = {}) =>
  mapQuery(
    { ...noFilter, ...filter },
    { leaseTypeEnum: 'SALE', actualUseEnum: 'BUILDING', isPrimaryAgent: false },
    { at: 1, ...choice },
  );

it.each([
  ['everything', noFilter.position, 'REGION', {}],
  ['a region', position('quyu 南山 不限'), 'BUSINESS', { regionIds: ['南山'], businessAreaIds: [] }],
  ['one business area', position('quyu 南山 后海'), 'GARDEN', { businessAreaIds: ['后海'] }],
  ['several of them', position('quyu 南山 后海 蛇口'), 'BUSINESS', { businessAreaIds: ['后海', '蛇口'] }],
  ['a metro line', position('line 11 不限'), 'METRO_LINE', { lineIds: ['11'], lineNames: ['11区'] }],
  ['a station', position('line 11 福田'), 'METRO_STATION', { metroStationIds: ['福田'] }],
])('zooms in as far as the position needs: %s', (_, chosen, mapRoomLevelEnum, sent) => {
  expect(ask({ position: chosen })).toMatchObject({ mapRoomLevelEnum, searchParams: null, ...sent });
});

// `hasSelectedFilter` tells whether the panel changed last still narrows anything,
// `isSelectedFilter` whether the last change was something other than the position. After the
// favourites switch `changed` is "switch" but `panel` is still "price", so the price decides the
// first flag. Unit prices are sent times 10,000: 1.5 becomes 15,000.
it.each([
  ['opening', {}, {}, { hasSelectedFilter: false, isSelectedFilter: false, resetPosition: false }],
  [
    'a position',
    { position: position('quyu 南山 不限') },
    { changed: 'position', panel: 'position' },
    { hasSelectedFilter: true, isSelectedFilter: false, resetPosition: false },
  ],
  [
    'no position any more',
    {},
    { changed: 'position', panel: 'position' },
    { hasSelectedFilter: false, resetPosition: true },
  ],
  [
    'a price',
    { price: { kind: 'unit', min: 1.5, max: 3 } },
    { changed: 'price', panel: 'price' },
    { hasSelectedFilter: true, isSelectedFilter: true, minUnitPrice: 15_000, maxUnitPrice: 30_000 },
  ],
  [
    'no price any more',
    {},
    { changed: 'price', panel: 'price' },
    { hasSelectedFilter: false, isSelectedFilter: true },
  ],
  [
    'favourites after a price',
    { price: { kind: 'unit', min: 1.5 } },
    { changed: 'switch', panel: 'price', isRoomCollecte: 'YES' },
    { hasSelectedFilter: true, isSelectedFilter: true, isRoomCollecte: 'YES' },
  ],
  ['a found place', {}, { place: shenzhenBay }, { mapRoomLevelEnum: 'LANDMARK', searchParams: shenzhenBay }],
] as [string, Partial<HouseFilter>, Partial<MapChoice>, object][])(
  'tells the map what has just changed: %s',
  (_, filter, choice, sent) => expect(ask(filter, choice)).toMatchObject(sent),
);

// The BUILDING that `ask` passes as the map's own kind doesn't shorten the list of uses. Only a
// use chosen in `more` does.
it('filters offices and homes separately, as the list does', () => {
  expect(ask({})).toMatchObject({ actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'] });
  expect(ask({ more: { actualUseEnum: 'BUILDING' } })).toMatchObject({ actualUseEnumList: ['BUILDING'] });
});
