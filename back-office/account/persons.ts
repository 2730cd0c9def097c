import { inventedName } from '../names.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { settings } from '../settings.ts';
import { digestOf } from './passwords.ts';
import { type PositionNumber, positions } from './rights.ts';
import { cityCompanyLongNumber, teams } from './teams.ts';

type Post = [PositionNumber, orgId: string];

/** The posts of each broker, the current one first. Testers sign in as the first four: 13800000001 and so on. */
const brokers: Post[][] = [
  [
    ['TEAM_LEADER', '211'],
    ['BROKER', '221'],
    ['PRIMARY_AGENT', '221'],
    ['ASSISTANT', '211'],
  ],
  [['ASSISTANT', '211']],
  [['PHOTOGRAPHER', '231']],
  [['BROKER', '221']],
  [['BROKER', '211']],
  [['BROKER', '211']],
  [['BROKER', '212']],
  [['TEAM_LEADER', '212']],
  [['TEAM_LEADER', '221']],
  [['BROKER', '221']],
  [['BROKER', '212']],
  [['PHOTOGRAPHER', '231']],
];

const positionOf = (personId: string, [number, orgId]: Post) => {
  const { leader, ...team } = teams.find((each) => each.orgId === orgId)!;
  return {
    ...team,
    cityCompanyLongNumber,
    positionId: String(Object.keys(positions).indexOf(number) + 31),
    positionNumber: number as string,
    positionName: positions[number].name,
    positionLinkId: `${personId}-${orgId}-${number}`,
    currentAuthMap: positions[number].rights,
  };
};

export function openPerson(index: number, posts: Post[], phone: string, passwordDigest: string) {
  const id = String(1001 + index);
  const name = inventedName(index);
  const held = posts.map((post) => positionOf(id, post));
  return {
    id,
    name,
    phone,
    shortId: String(50101 + index),
    // No region has this number, so that nobody's card does.
    cardId: `990000199001${100001 + index}`,
    photoUrl: picture('face', name),
    squarePhotoUrl: picture('face', name),
    passwordDigest,
    positions: held,
    ...held[0],
  };
}

export type Person = ReturnType<typeof openPerson>;

export const openPersons = () => ({
  persons: brokers.map((posts, index) =>
    openPerson(index, posts, String(13800000001 + index), digestOf(settings.practicePassword)),
  ),
});

/** The broker with this phone number; testers may leave it out and mean the first one. */
export function personWith({ account: { persons } }: Pick<Office, 'account'>, phone = persons[0].phone) {
  const person = persons.find((each) => each.phone === String(phone));
  if (!person) throw new Error(`No broker has the number ${phone}.`);
  return person;
}
