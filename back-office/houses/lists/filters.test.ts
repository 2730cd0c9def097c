/*
 * Checks that the filters of the house and shared-office lists really narrow them. For each kind
 * of list it takes the count without a filter, then the count with each filter added, and gathers
 * those that leave nothing or change nothing. The filters come in groups that several lists share,
 * so one entry can be tried on many lists. Only counts are compared, not which rows remain.
 */
import { createApp } from '../../app.ts';
import { askAs } from '../../testing/askAs.ts';

const RENT = '/security/room/room/pageRoom';
const SALE = '/security/room/saleRoom/pageSaleRoom';
const SHARE = '/security/shareRoom/shareOffice/pageQueryShareRoom';

const offices = { actualUseEnumList: ['BUILDING', 'LIVINGBUILDING'] };
const shops = { actualUseEnumList: ['SHOP'] };
const factories = { actualUseEnumList: ['FACTORY'] };

/**
 * Makes one filter object of each name, so that each is tried alone: 'metro newRoom' gives {
 * metro: true } and { newRoom: true }.
 */
const each = (names: string) => names.split(' ').map((name) => ({ [name]: true }));
/**
 * For fields that take a list, so each value is wrapped in an array of its own. Two values give
 * two filters and not one filter with both.
 */
const anyOf = (field: string, values: string) => values.split(' ').map((value) => ({ [field]: [value] }));
/**
 * The same for fields that take a single value.
 */
const one = (field: string, values: string) => values.split(' ').map((value) => ({ [field]: value }));

/**
 * Goes to all six lists of houses, so an entry here must leave some rows but not all among
 * offices, shops and factories, both to let and for sale. An entry with several fields counts as
 * one filter. The end of the expand range moves with the clock and lies 30 days back.
 */
const everywhere = [
  ...each('primaryAgent havingImg hasVideo hasPlaneImg hasGardenVideo havingKey nonRole metro newRoom'),
  { primaryAgent: false },
  { havingImg: false, noImg: true },
  { protectRoom: true, roomPropertyEnum: 'PERSONAL', primaryAgent: false },
  { protectRoom: false, roomPropertyEnum: 'PERSONAL', primaryAgent: false },
  { minFloor: 3 },
  { maxFloor: 2 },
  {
    expandStartTime: '2020-01-01',
    expandEndTime: new Date(Date.now() - 30 * 86_400_000).toISOString().slice(0, 10),
  },
  { regionIds: ['102'] },
  { lineIds: ['207'] },
  { minCoveredArea: 200, maxCoveredArea: 500 },
  ...one('roomPropertyEnum', 'PERSONAL COMPANY'),
  ...anyOf('roomRolesEnums', 'MY_EXPAND_ROOM MY_APPOINT_ROOM MY_KEY_ROOM'),
  ...anyOf('roomRentWayEnums', 'BUILDING FLOOR ROOM'),
  ...anyOf('roomDecorationEnums', 'WORKBLANK NORMAL HARDCOVER DECORATING'),
  ...anyOf('roomPropertyRightTypeEnums', 'PERSONAL COMPANY RENTAL DEVELOPER'),
  ...anyOf('roomDirectionEnums', 'EAST SOUTH WEST NORTH SOUTHEAST EASTWEST WINDOWLESS'),
];
/** Factories have no notes. */
const noted = [...each('roomNote meNote'), { roomNote: false, noNote: true }];
const rented = [...each('directRent record'), ...anyOf('roomPropertyRightTypeEnums', 'SHAEWDOFFICE')];
/**
 * Only for the lists of sales. These states may overlap, which does no harm as each is counted by
 * itself.
 */
const sold = [
  ...one(
    'entrustQueryEnum',
    'HAVE_ENTRUST NOT_COMMITTEE HAVE_COMMITTEE EXCLUSIVE_ENTRUST EXCLUSIVE_COMMITTEE',
  ),
  ...one('propertyRightStatusEnum', 'HYPOTHECATE EVIDENCE'),
  ...anyOf('roomRolesEnums', 'MY_ENTRUST_ROOM MY_COMMITTEE_ROOM'),
];
/**
 * The last entry replaces the list of uses that the offices are asked with, and so narrows two
 * uses to one.
 */
const ofOffices = [
  ...noted,
  ...each('water elevator doubleStructure highQualityRoom'),
  { officePattern: 4, openPattern: 1 },
  { actualUseEnumList: ['LIVINGBUILDING'] },
];
const ofShops = [
  ...noted,
  ...each('transferShop flame upWater downWater naturalGas outArea high380V'),
  ...one('shopTypeEnum', 'ROAD_SIDE INNER_SHOP'),
  ...anyOf('shopDetailTypeEnums', 'STREET_SHOP MALL_SHOP'),
  ...anyOf('shopIndustryTypeEnum', 'CATERING RETAIL'),
];
const ofFactories = [
  { division: true },
  ...one('factoryUseTypeEnum', 'PRODUCTION DEPOSITORY'),
  ...anyOf('factoryTypeEnums', 'STANDARD STEEL'),
];
/**
 * Shared offices have filter names of their own, such as haveImage where houses have havingImg, so
 * they take nothing from the groups above.
 */
const ofShares = [
  ...one('incStation', 'Y'),
  ...one('myExtension', 'Y'),
  ...one('record', 'Y'),
  ...each('haveVmrPrice haveImage metro saasRoom'),
  { type: 'OPEN_STATION', amountType: 4, minAmount: 5, maxAmount: 20 },
  { type: 'PRIVATE_OFFICE', patternOffice: 2 },
  { type: 'CUSTOMIZABLE', amountType: '3' },
  { minPrice: 5000, maxPrice: 10_000 },
  { minUnitPrice: 1000 },
];

// A row holds a title, a path, the query of the plain list and the filters to try on it.
it.each([
  [
    'offices to let',
    RENT,
    { ...offices, roomStatusEnums: ['RENT'] },
    [...everywhere, ...rented, ...ofOffices],
  ],
  [
    'offices for sale',
    SALE,
    { ...offices, roomStatusEnums: ['SALE'] },
    [
      ...everywhere,
      ...sold,
      ...ofOffices,
      { leaseEnum: 'NO_LEASE' },
      { leaseAll: true, leaseEnum: 'HARMONIZABLE' },
    ],
  ],
  ['shops to let', RENT, { ...shops, roomStatusEnums: ['RENT'] }, [...everywhere, ...rented, ...ofShops]],
  [
    'shops for sale',
    SALE,
    { ...shops, roomStatusEnums: ['SALE'] },
    [...everywhere, ...sold, ...ofShops, { evidence: true }],
  ],
  [
    'factories to let',
    RENT,
    { ...factories, roomStatusEnums: ['RENT'] },
    [...everywhere, ...rented, ...ofFactories],
  ],
  [
    'factories for sale',
    SALE,
    { ...factories, roomStatusEnums: ['SALE'] },
    [...everywhere, ...sold, ...ofFactories],
  ],
  ['shared offices', SHARE, {}, ofShares],
])('%s fill more than two pages, and each filter leaves some of them', async (_name, path, list, filters) => {
  const broker = await askAs(createApp(), '13800000001');
  // The filter is spread last, so it wins where the plain list already sets the same field.
  const count = async (filter: object) => (await broker.get(path, { ...list, ...filter })).result.recordCount;
  const all = await count({});
  // Comes before the filters, since with only a few rows one could match all or none by chance.
  expect(all).toBeGreaterThan(40);

  const useless = [];
  // Failures are gathered instead of thrown at once, so that a single run names each useless
  // filter with its count.
  for (const filter of filters) {
    const left = await count(filter);
    // Of 60 rows, 1 to 59 may remain. A count of 0 or 60 is reported.
    if (!left || left === all) useless.push({ filter, left });
  }
  expect(useless).toEqual([]);
});
