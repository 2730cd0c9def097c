/*
 * Answers the address book from the fixed tree of units and the persons of the account area. A
 * search narrows the persons by unit and by keyword, cuts out one page and only then turns those
 * persons into entries. Teams below the unit are included unless `querySubOrgPerson` is false, as
 * a boolean or as text.
 */
import type { AddressBookPerson } from '../../app/domain/persons/organisation.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Fields, page, Refusal } from '../answers.ts';
import { tree } from './teams.ts';

const entryOf = ({ id, name, shortId, sexDesc, orgName, positionName }: Person): AddressBookPerson => ({
  id,
  personId: id,
  name,
  number: shortId,
  sexDesc,
  orgName,
  positionName,
});

/**
 * The dot keeps units apart whose numbers merely begin alike: `0001.2` must not take in
 * `0001.21.211`, while `0001.21` does.
 */
const isIn = ({ orgLongNumber }: Person, unit: string, withTeamsBelow: boolean) =>
  orgLongNumber === unit || (withTeamsBelow && orgLongNumber.startsWith(`${unit}.`));

/**
 * An empty keyword is contained in every text, so it lets everybody through.
 */
const isNamed = ({ shortId, name, phone, orgName, positionName }: Person, keyword: string) =>
  [shortId, name, phone, orgName, positionName].some((text) => text.includes(keyword));

/** Persons of a unit. A search also finds those of the units below it. */
const findPersons = (
  persons: Person[],
  { orgLongNumber = tree.longNumber, querySubOrgPerson, keyword = '' }: Fields,
) =>
  persons.filter(
    (person) =>
      isIn(person, orgLongNumber, String(querySubOrgPerson) !== 'false') && isNamed(person, keyword),
  );

export const addressBookAnswers: Answers = {
  'GET /security/dailyOffice/addressBook/getOrgTreeByDataAuth': () => tree,
  'GET /security/dailyOffice/addressBook/queryAddressBookPerson'({ office, query }) {
    const found = page(findPersons(office.account.persons, query), query);
    // The other fields of the page stay as they are; only its items change their form.
    return { ...found, items: found.items.map(entryOf) };
  },
  'GET /security/dailyOffice/addressBook/getPhoneByPersonId'({ office, query }) {
    const person = office.account.persons.find(({ id }) => id === String(query.id));
    if (!person) throw new Refusal('E0001', '该人员不存在');
    return person.phone;
  },
};
