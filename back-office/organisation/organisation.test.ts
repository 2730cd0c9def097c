/*
 * Asks for the members of each unit by itself and for those of the whole company, and expects the
 * same persons both ways. Then it finds one person by phone number and fetches that number again
 * by id.
 */
import type { AddressBookPerson, OrgNode } from '../../app/domain/persons/organisation.ts';
import { createApp } from '../app.ts';
import { askAs } from '../testing/askAs.ts';

const PATHS = '/security/dailyOffice/addressBook/';

/**
 * Lists a unit before everything below it, at any depth.
 */
const unitsIn = (unit: OrgNode): OrgNode[] => [unit, ...(unit.children ?? []).flatMap(unitsIn)];

it('finds everybody once, team by team or by searching the whole company', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const tree: OrgNode = (await broker.get(`${PATHS}getOrgTreeByDataAuth`)).result;
  // All persons must fit on one page of 100, or the two ways could differ without a fault in the
  // search.
  const find = async (query: object): Promise<AddressBookPerson[]> =>
    (await broker.get(`${PATHS}queryAddressBookPerson`, { pageSize: 100, ...query })).result.items;

  const teams = await Promise.all(
    unitsIn(tree).map(({ longNumber }) => find({ orgLongNumber: longNumber, querySubOrgPerson: false })),
  );
  const everybody = await find({ orgLongNumber: tree.longNumber, keyword: '' });
  const ids = (persons: AddressBookPerson[]) => persons.map(({ personId }) => personId).toSorted();
  // Sorted ids with repeats kept: somebody missing from the teams, or counted in two, makes the
  // lists differ.
  expect(ids(teams.flat())).toEqual(ids(everybody));
  expect(everybody.length).toBeGreaterThan(50);
  expect(teams.some(({ length }) => length > 20)).toBe(true);

  const [found] = await find({ orgLongNumber: tree.longNumber, keyword: '13800000004' });
  expect((await broker.get(`${PATHS}getPhoneByPersonId`, { id: found.personId })).result).toBe('13800000004');
});
