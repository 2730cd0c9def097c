/*
 * Checks that the tables behind a list's filter agree with each other and with the functions that
 * pick from them. The first two tests walk over the sections of all exported forms, so a newly
 * exported form is covered without being named here. The others hand sample arguments to the
 * pickers and compare the results with the exported tables.
 */
import { APIS } from '../../core/http/apis';
import { type ChoiceSection, flatChoices } from './FilterForm.ts';
import * as forms from './forms.ts';
import { pickFilterForm } from './pickFilterForm.ts';
import { pickQuickChips, SHARE_QuickInterval, SHOP_SALE_QuickInterval } from './quickChips.ts';
import { invalidSortInterval, pickSortList, ShareSortInterval, SortInterval } from './sorts.ts';

const sections = Object.values(forms).flat();

// `flagsOf` derives the fields from the choices. This catches a section whose fields were written
// by hand in another order.
it('lists the fields of flags in the order of their buttons', () => {
  // Ranges have an array of fields too, but no `dataSource`. Choices that share one field have a
  // plain string.
  const lists = sections.filter(
    (section): section is ChoiceSection => Array.isArray(section.fields) && 'dataSource' in section,
  );
  // Keeps the loop from passing on an empty list. Seven forms with three such sections each give
  // 21.
  expect(lists.length).toBeGreaterThan(15);
  for (const { fields, dataSource } of lists) {
    expect(fields).toEqual(flatChoices(dataSource).map(({ value }) => value));
  }
});

it('asks the office only for options that it has', () => {
  for (const section of sections) if (section.type === 'request') expect(APIS[section.request]).toBeTruthy();
});

// An empty use and `LIVINGBUILDING` both end at the factory forms.
it.each([
  ['SHARE', 'BUILDING', 'invalidHouse', forms.SHARE],
  ['SALE', 'BUILDING', 'house', forms.BUILDING_SALE],
  ['SALE', '', 'house', forms.FACTORY_SALE],
  ['SALE', 'SHOP', 'invalidHouse', forms.Invalid_FACTORY_SALE],
  ['RENT', 'SHOP', undefined, forms.SHOP_RENT],
  ['RENT', 'LIVINGBUILDING', 'myHouse', forms.FACTORY_RENT],
  ['RENT', 'BUILDING', 'invalidHouse', forms.Invalid_BUILDING_RENT],
] as const)('picks the form for %s %s %s', (leaseType, actualUse, pageType, form) => {
  expect(pickFilterForm(leaseType, actualUse, pageType)).toBe(form);
});

it('picks quick chips and sort orders', () => {
  expect(pickQuickChips('SHARE')).toBe(SHARE_QuickInterval);
  expect(pickQuickChips('SALE', 'SHOP')).toBe(SHOP_SALE_QuickInterval);
  expect([
    pickSortList('SHARE'),
    pickSortList('RENT', 'house'),
    pickSortList('SALE', 'invalidHouse'),
  ]).toEqual([ShareSortInterval, SortInterval, invalidSortInterval]);
});
