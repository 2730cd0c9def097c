/*
 * Finds out who can be accused, and tells the complaint form who holds which role on a house.
 * `personModel` is the centre: it turns an id from any source into one simple shape, and the
 * room's relations, the search by name and the filing of complaints all use it. `relationOf`
 * gathers a house's role holders through it and adds the rental company if there is one. Nothing
 * here changes the office's own records.
 */
import type { ComplaintRoomRelation, PersonSimpleModel } from '../../app/domain/complaints/filing.ts';
import type { Answers, Queried } from '../answers.ts';
import { listRecord } from '../houses/lists/listRecord.ts';
import { rentalCompanies } from '../houses/stock/companies.ts';
import type { House } from '../houses/stock/house.ts';
import { formerBrokers } from '../houses/stock/roles.ts';
import { houseToRead } from '../houses/whose.ts';
import type { Office } from '../office.ts';

/** Is accused where no broker can be. */
const administrator: PersonSimpleModel = { id: '1900', name: '管理员', respondentDesc: '管理员' };

/** One person for each rental company: accused where a house of the company has no broker. */
const companyPersons = rentalCompanies.map(({ rentalCompanyId, rentalCompanyName }) => ({
  id: `8${rentalCompanyId}`,
  name: '招商专员',
  orgName: rentalCompanyName,
  respondentDesc: `招商专员=${rentalCompanyName}=null`,
}));

/** Finds former brokers, too, and people outside the teams who have written follow-ups. */
export function personModel(office: Office, id: unknown): PersonSimpleModel | null {
  // The sources are tried in order: current staff, the administrator and company persons, former
  // brokers, and last the authors of follow-ups. The first match wins, so current staff come with
  // their full data.
  const person = office.account.persons.find((each) => each.id === id);
  if (person) {
    const { name, orgId, orgName, positionId, phone } = person;
    return {
      id: person.id,
      name,
      orgId,
      orgName,
      positionId,
      respondentDesc: [name, orgName, phone || null].join('='),
    };
  }
  const known = [administrator, ...companyPersons].find((each) => each.id === id);
  if (known) return known;
  const leaver = formerBrokers.find((each) => each.id === id);
  if (leaver) return { ...leaver, respondentDesc: `${leaver.name}=已离职` };
  // Sees only follow-ups that are already in `written`. Somebody known from nowhere else gives
  // null, which makes `whoAnswers` refuse the complaint.
  const row = [...office.followUps.written.values()]
    .flat()
    .find(({ createOperatorId }) => createOperatorId === id);
  if (!row) return null;
  const { createOperatorName: name, peopleOrgName: orgName } = row;
  return { id: String(id), name: name ?? '', orgName, respondentDesc: [name, orgName].join('=') };
}

/**
 * The name of a company counts only if the house is held by a rental company. For other houses the
 * result is undefined, and spreading that adds nothing.
 */
const companyOf = ({ roomPropertyRightTypeEnum, companyName }: House) =>
  roomPropertyRightTypeEnum === 'RENTAL'
    ? rentalCompanies.find(({ rentalCompanyName }) => rentalCompanyName === companyName)
    : undefined;

function relationOf(ask: Queried<'/security/business/complaint/relationRoom'>): ComplaintRoomRelation {
  const house = houseToRead(ask, ask.query.id);
  const company = companyOf(house);
  // A company's house without a broker falls to the company's person. The id has to be built as in
  // `companyPersons`, so company 12 gives 812, or `personModel` won't find it.
  const expandId = house.expandId || (company ? `8${company.rentalCompanyId}` : '');
  // Company persons aren't among the staff, so for them both position fields stay undefined.
  const expander = ask.office.account.persons.find(({ id }) => id === expandId);
  const { gardenId, gardenName, buildingId, buildingName, roomNumber } = listRecord(house, ask.person);
  // A role that nobody holds has an empty id and gives null without a search.
  const holder = (id: string) => (id ? personModel(ask.office, id) : null);
  return {
    roomId: house.roomId,
    roomNo: house.roomNo,
    ...{ gardenId, gardenName, buildingId, buildingName, roomNumber },
    leaseTypeEnum: house.leaseTypeEnum,
    administratorId: administrator.id,
    expandId,
    expandPositionId: expander?.positionId,
    expandPositionName: expander?.positionName,
    appointPerson: holder(house.appointOperatorId),
    entrustPerson: holder(house.entrustOperatorId),
    committeePerson: holder(house.committeeOperatorId),
    keyPerson: holder(house.keyOperatorId),
    entrustId: house.entrust && house.roomId,
    committeeId: house.committee?.committeeId,
    keyTypeEnum: house.keyTypeEnum,
    // Brokers read it on the house's own page, where each look is counted.
    keyRemark: house.keyRemark && '**',
    complaintAppointImageModels: house.photos,
    complaintAppointVideoModels: house.video ? [house.video] : [],
    ...company,
  };
}

export const peopleAnswers: Answers = {
  'GET /security/business/complaint/relationRoom': relationOf,
  'GET /security/business/complaint/getPersonSimpleModel': ({ office, query }) =>
    personModel(office, query.id),
  'GET /openapi/combo/person/checkSaasPerson': ({ query }) =>
    companyPersons.some(({ id }) => id === query.id),
  'GET /security/business/complaint/queryPersonByName'({ office, query }) {
    // The query may hold no role id, a single one or several; `flat` makes a list of each.
    const roles = [query.roomRoleIds ?? []].flat();
    // Without a name this matches everybody, as each name includes the empty string.
    const found = office.account.persons.filter(({ name }) => name.includes(query.name ?? ''));
    const isHolder = (id: string) => Number(roles.includes(id));
    // Those with a role on the house come first. Sorting has to precede the cut to 50, or they
    // could be lost in a long list.
    return found
      .toSorted((one, other) => isHolder(other.id) - isHolder(one.id))
      .slice(0, 50)
      .flatMap(({ id }) => personModel(office, id) ?? []);
  },
};
