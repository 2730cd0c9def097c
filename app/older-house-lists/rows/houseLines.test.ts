/*
 * Checks the grey lines of a house and the station text of a building, using one sample house and
 * tables of inputs with their expected texts.
 */
import type { ListedHouse } from '../../domain/houses/olderLists';
import { houseLines, nearStation } from './houseLines';

/**
 * Has no audit date, so the lines fall back to `expandTimeDesc`. Its factory type is not
 * `DEPOSITORY`, which gives 生产厂房 without a description.
 */
const house = {
  buildingName: 'A座',
  floors: [{ name: '12层' }, { name: '13层' }],
  roomNumber: '1201',
  decorationEnumDesc: '精装修',
  shopTypeEnumDesc: '临街',
  factoryUseTypeEnum: 'PRODUCTION',
  regionName: '南山区',
  businessAreaName: '后海',
  expandTimeDesc: '2026-03-04',
  metroRelationalVos: [
    { stationName: '后海', siteDistance: 120.7 },
    { stationName: '科苑', siteDistance: 800 },
  ],
} as Partial<ListedHouse> as ListedHouse;
const place = 'A座/12层,13层/1201';

// A factory loses its decoration when it is for sale or in a brief list, but keeps it in a full
// rental list.
it.each([
  [{ lease: 'SALE', use: 'BUILDING' }, place + '\u2003精装修'],
  [{ lease: 'SALE', use: 'FACTORY' }, place + '\u2003生产厂房'],
  [{ lease: 'RENT', use: 'FACTORY' }, place + '\u2003精装修\u2003生产厂房'],
  [{ lease: 'RENT', use: 'FACTORY', isBrief: true }, place + '\u2003生产厂房'],
  [{ lease: 'SALE', use: 'SHOP' }, place + '\u2003精装修\u2003临街'],
  [{ lease: 'RENT' }, place + '\u2003精装修'],
] as const)('describes it in a list of %j as %s', (list, line) => {
  expect(houseLines(house, list)[0]).toBe(line);
});

it('shows the distance to the nearest metro station only in brief lists', () => {
  expect(houseLines(house, { lease: 'RENT' })[1]).toBe('南山区-后海\u20032026-03-04');
  expect(houseLines(house, { lease: 'RENT', isBrief: true }).slice(1)).toEqual([
    '南山区-后海\u2002距[后海]站120m',
    '2026-03-04',
  ]);
  // 0.4 is cut to 0 metres, so the text says "near" without a number. Above, 120.7 is cut to 120,
  // not rounded up.
  const metroRelationalVos = [{ stationName: '后海', siteDistance: 0.4 }];
  expect(houseLines({ ...house, metroRelationalVos }, { lease: 'RENT', isBrief: true })[1]).toBe(
    '南山区-后海\u2002近后海站',
  );
});

// Both `uid` and `name` are needed. The text `null` is valid JSON and takes the fallback object,
// while a bare 科苑 fails to parse and is caught.
it.each([
  ['{"uid":"307","name":"科苑"}', '近科苑站'],
  ['{"name":"科苑"}', ''],
  ['null', ''],
  ['科苑', ''],
  [null, ''],
])('reads %s as the station of a building: %s', (text, shown) => {
  expect(nearStation(text)).toBe(shown);
});
