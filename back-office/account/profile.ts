/*
 * Answers what the app asks about the signed-in broker himself. The profile request and the change
 * of position both reply with the record that personRecord builds, so the app gets the same shape
 * from either.
 */
import { type Answers, Refusal } from '../answers.ts';
import { homeCity } from '../geography/cities.ts';
import type { Office } from '../office.ts';
import type { Person } from './persons.ts';

/**
 * Taking passwordDigest out by name keeps it from the reply, as the rest of the person is spread
 * into it.
 */
function personRecord({ leads }: Office, { passwordDigest, positions, ...person }: Person) {
  return {
    ...person,
    cityCode: homeCity,
    verifySwitch: true,
    buyCustomerOrder: leads.packages.some(({ ownerId }) => ownerId === person.id),
    addPositionLinkModelList: positions.map(
      ({ positionLinkId, positionId, positionName, orgId, orgName }) => ({
        id: positionLinkId,
        positionId,
        positionName,
        orgId,
        orgName,
      }),
    ),
  };
}

export const profileAnswers: Answers = {
  'GET /security/personal/pickPersonInfo': ({ office, person }) => personRecord(office, person),

  'POST /security/personal/changePosition'({ office, person, body: { id } }) {
    const next = person.positions.find(({ positionLinkId }) => positionLinkId === id);
    if (!next) throw new Refusal('E0001', '您没有这个职位');
    // Written onto the stored person, so later requests see the new position too.
    return personRecord(office, Object.assign(person, next));
  },

  'GET /security/im/userBindIM': ({ person }) => ({ userId: `im-${person.shortId}` }),

  'GET /security/order/order/canChangeCustomerType': ({ person }) => person.positionNumber === 'TEAM_LEADER',
};
