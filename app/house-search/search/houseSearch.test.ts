/*
 * Checks the plain functions that build a search, move an old one to other houses and put a
 * narrowing into words, without a screen or a server. Tabs and kinds come from the tables that the
 * app itself uses, so a change there shows up here.
 */
import { houseTypeTabs, searchKinds } from '../../domain/houses/houseTypeTabs';
import { housesFor, type HouseSearchRecord, searchAgain, searchRecord } from './houseSearch';
import { narrowingLabel } from './narrowing';

/**
 * Taken by position, so the tests depend on the order of rent, sale and shared offices in the
 * table.
 */
const [officesForRent, officesForSale, sharedOffices] = houseTypeTabs;
const [byGarden, byOutlet, byCompany] = searchKinds;

/**
 * The label follows from the id, so `found('7')` is 大厦7 and the expected keywords can be read off
 * the ids.
 */
const found = (id: string, status?: string) => ({ id, label: `大厦${id}`, otherName: '', status });

// One state is translated for its tab, while two different states, or one without a translation,
// widen the search to `ALL_ROOM`. Shared offices get no states at all.
it.each([
  [officesForRent, ['在租'], ['RENT']],
  [officesForRent, ['无效'], ['RENTED', 'PUBLIC', 'INFORMATION']],
  [officesForSale, ['无效'], ['SOLD', 'PUBLIC_SALE', 'INFORMATION']],
  [officesForSale, ['在售', '无效'], ['ALL_ROOM']],
  [officesForSale, ['全部'], ['ALL_ROOM']],
  [sharedOffices, [''], []],
])('lists $tabLabel found as %o in the states %o', (tab, statuses, states) => {
  // Building 7 comes once for each state and building 8 once. With two states that makes three
  // suggestions, yet ids and names must appear only once each.
  const chosen = statuses.map((status) => found('7', status));
  expect(searchRecord(byGarden, tab, '大', [...chosen, found('8', statuses[0])])).toMatchObject({
    keyword: '大厦7,大厦8',
    historyKeyword: '大',
    gardenIds: ['7', '8'],
    defaultHouseStatus: states,
  });
});

// Nothing is chosen here: this kind takes the typed text as its value, and the state follows from
// the tab.
it('searches companies by the typed text', () =>
  expect(searchRecord(byCompany, officesForSale, '启澜', [])).toMatchObject({
    keyword: '启澜',
    companyName: '启澜',
    defaultHouseStatus: ['SALE'],
  }));

it('repeats a search among the houses in front of the broker, and one for outlets among shared offices', () => {
  const rent = searchRecord(byGarden, officesForRent, '大', [found('7', '无效')]);
  // `toBe` asks for the same object, so on the same houses the stored states for 无效 are kept.
  expect(searchAgain(rent, officesForRent)).toBe(rent);
  // States such as `RENTED` belong to rent, so moving to sale replaces them with `SALE`; ids and
  // keyword stay.
  expect(searchAgain(rent, officesForSale)).toEqual({
    ...rent,
    title: '写字楼售',
    leaseTypeEnum: 'SALE',
    defaultHouseStatus: ['SALE'],
  });
  // An earlier version stored `activeTab`, the number of a tab whose place has changed since.
  const outlet = { ...rent, searchEnum: 'WEBSITE_NAME', activeTab: 2 } as HouseSearchRecord;
  expect(searchAgain(outlet, officesForSale)).toMatchObject({ title: '共享办公', leaseTypeEnum: 'SHARE' });
  expect(housesFor(byOutlet.value, officesForSale)).toBe(sharedOffices);
});

// Missing parts leave no separator behind. With both limits, 3 and 8 give 3层~8层; with one, the
// label says from there up or down.
it.each([
  [{}, ''],
  [{ minFloor: '5', roomNumber: '1201' }, '5层及其以上；1201'],
  [
    {
      towers: [
        { id: '1', name: 'A座' },
        { id: '2', name: 'B座' },
      ],
      maxFloor: '8',
    },
    'A座,B座；8层及其以下',
  ],
  [{ minFloor: '3', maxFloor: '8' }, '3层~8层'],
])('labels the filter %o "%s"', (narrowing, label) => expect(narrowingLabel(narrowing)).toBe(label));
