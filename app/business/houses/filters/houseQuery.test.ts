/*
 * Checks which fields `houseListQuery` makes of the broker's filters and of the situation in which
 * he asks. The first test fixes the whole plain query for rent and for shared offices. Each entry
 * of `cases` then states only what differs from the plain query of the same asker. Empty fields
 * are removed before the comparison, while 0 and `false` stay, as `minUnitPrice: 0` and
 * `primaryAgent: false` show.
 */
import { withoutEmpty } from '../../../core/tool/emptiness';
import { type HouseFilter, noFilter } from './houseFilter';
import { houseListQuery } from './houseQuery';

/**
 * What a case changes about the one who asks: lease type, use, page, states, rights or the fields
 * of a search.
 */
type Asker = Partial<Parameters<typeof houseListQuery>[1]>;

/**
 * The asker that the cases start from. A case with `{}` as its asker means rented offices on the
 * page "house".
 */
const officeRent = {
  leaseTypeEnum: 'RENT',
  actualUseEnum: 'BUILDING',
  pageType: 'house',
  roomStatusEnums: ['RENT'],
  isPrimaryAgent: false,
} as const;

/**
 * Lays the given filter over `noFilter` and the asker over `officeRent`, so a case names only the
 * fields it is about.
 */
const sent = (filter: Partial<HouseFilter>, asker: Asker = {}) =>
  withoutEmpty(houseListQuery({ ...noFilter, ...filter }, { ...officeRent, ...asker }));

const sale: Asker = { leaseTypeEnum: 'SALE' };
/**
 * The use must be given as undefined, or the spread in `sent` would keep "BUILDING" from
 * `officeRent`.
 */
const share: Asker = { leaseTypeEnum: 'SHARE', actualUseEnum: undefined };

it('queries houses of one kind', () => {
  expect(sent({})).toEqual({
    pageSize: 20,
    actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'],
    imgSize: '210x160',
    operation: true,
    roomStatusEnums: ['RENT'],
    roomKivSortEnum: 'DEFAULT_SORT',
  });
  // Shared offices get no states, uses, picture size or `operation`, and their order goes in a
  // field of another name.
  expect(sent({}, share)).toEqual({ pageSize: 20, shareRoomSortEnum: 'DEFAULT_SORT' });
});

/**
 * Builds a chosen place with the places chosen inside it. An empty id inside, as in `place('1',
 * '11', '')`, must not reach the query: the case for regions expects only "11".
 */
const place = (value: string, ...inside: string[]) => ({
  value,
  label: value,
  children: inside.map((id) => ({ value: id, label: id })),
});

/**
 * Meets a search with a minimum of 9 and an empty maximum. The query takes 9 from the search, but
 * 20 from here, because an empty field of a search doesn't replace a filter.
 */
const floors = { more: { minFloor: '5', maxFloor: '20' } };

/**
 * Each entry has a name, the filter, the asker and the fields that are added to the plain query or
 * replace some of it. Prices per ㎡ for sale are multiplied by 10000, so 1.1 becomes 11000, and a
 * minimum of 0 is dropped there but kept for rent. Open seats and private offices get the numbers
 * 4 and 5 as `amountType`, while a "CUSTOMIZABLE" space sends the chosen string.
 */
const cases: [string, Partial<HouseFilter>, Asker, object][] = [
  ['rent per ㎡', { price: { kind: 'unit', min: 0, max: 50 } }, {}, { minUnitPrice: 0, maxUnitPrice: 50 }],
  ['rent in 万元', { price: { kind: 'total', min: 0.5, max: 0.8 } }, {}, { minPrice: 0.5, maxPrice: 0.8 }],
  [
    'sale per ㎡ in 元',
    { price: { kind: 'unit', min: 1.1, max: 2 } },
    sale,
    { minUnitPrice: 11000, maxUnitPrice: 20000 },
  ],
  [
    'floors, if the search has only one limit',
    floors,
    { searchParams: { minFloor: '9', maxFloor: '' } },
    { minFloor: '9', maxFloor: '20' },
  ],
  [
    'sale prices without a minimum of 0',
    { price: { kind: 'unit', min: 0, max: 1 } },
    sale,
    { maxUnitPrice: 10000 },
  ],
  ['typed area', { area: { typed: true, min: '', max: '80' } }, {}, { maxCoveredArea: 80 }],
  [
    'regions',
    { position: { value: 'quyu', label: '', children: [place('1', '11', ''), place('2')] } },
    {},
    { regionIds: ['1', '2'], businessAreaIds: ['11'] },
  ],
  [
    'metro',
    { position: { value: 'line', label: '', children: [place('3', '31')] } },
    {},
    { lineIds: ['3'], metroStationIds: ['31'] },
  ],
  ['one chosen use', { more: { actualUseEnum: 'BUILDING' } }, {}, { actualUseEnumList: ['BUILDING'] }],
  [
    'no notes, no pictures',
    { more: { noNote: true, noImg: true } },
    {},
    { noNote: true, roomNote: false, noImg: true, havingImg: false },
  ],
  ['no lease', { more: { leaseAll: false } }, sale, { leaseEnum: 'NO_LEASE' }],
  [
    'protected',
    { more: { protectRoom: true } },
    {},
    { protectRoom: true, roomPropertyEnum: 'PERSONAL', primaryAgent: false },
  ],
  [
    'no longer protected',
    { more: { noProtectRoom: true } },
    {},
    { protectRoom: false, roomPropertyEnum: 'PERSONAL', primaryAgent: false },
  ],
  ['not of a primary agent', { more: { noPrimaryAgent: true } }, {}, { primaryAgent: false }],
  [
    'only of primary agents, whatever is chosen',
    { more: { noPrimaryAgent: true } },
    { isPrimaryAgent: true },
    { primaryAgent: true, noPrimaryAgent: false },
  ],
  [
    'my roles',
    { more: { MY_KEY_ROOM: true, MY_EXPAND_ROOM: true } },
    {},
    { MY_KEY_ROOM: true, MY_EXPAND_ROOM: true, roomRolesEnums: ['MY_EXPAND_ROOM', 'MY_KEY_ROOM'] },
  ],
  [
    'my houses',
    {},
    { ...sale, pageType: 'myHouse' },
    {
      operation: false,
      roomPropertyEnum: 'PERSONAL',
      roomRolesEnums: ['MY_EXPAND_ROOM', 'MY_APPOINT_ROOM', 'MY_ENTRUST_ROOM', 'MY_KEY_ROOM'],
    },
  ],
  [
    'my houses in one role',
    { more: { MY_KEY_ROOM: true } },
    { pageType: 'myHouse' },
    { operation: false, roomPropertyEnum: 'PERSONAL', MY_KEY_ROOM: true, roomRolesEnums: ['MY_KEY_ROOM'] },
  ],
  [
    'fields of a search instead of the same filter',
    { area: { min: 50 } },
    { searchParams: { gardenIds: ['7'], minCoveredArea: 9 } },
    { gardenIds: ['7'], minCoveredArea: 9 },
  ],
  [
    '"Y" for shared offices',
    { more: { incStation: true, metro: true } },
    share,
    { incStation: 'Y', metro: true },
  ],
  [
    'open seats',
    { types: { type: 'OPEN_STATION', minAmount: '2' } },
    share,
    { type: 'OPEN_STATION', amountType: 4, minAmount: '2' },
  ],
  [
    'offices by seats',
    { types: { type: 'PRIVATE_OFFICE', maxAmount: '9' } },
    share,
    { type: 'PRIVATE_OFFICE', amountType: 5, maxAmount: '9' },
  ],
  [
    'a space by ㎡',
    { types: { type: 'CUSTOMIZABLE', amountType: '3', minAmount: '80' } },
    share,
    { type: 'CUSTOMIZABLE', amountType: '3', minAmount: '80' },
  ],
];

it.each(cases)('queries %s', (_, filter, asker, added) => {
  // The plain query keeps the asker's lease type and search, but resets page and rights. What
  // "myHouse" or a primary agent changes therefore has to be listed in the case, such as
  // `operation: false`.
  const plain = sent({}, { ...asker, pageType: 'house', isPrimaryAgent: false });
  expect(sent(filter, asker)).toEqual({ ...plain, ...added });
});
