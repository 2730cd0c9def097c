import { diceFor } from '../invention/dice.ts';
import { inventedName } from '../invention/names.ts';
import type { Office } from '../office.ts';
import { cityCompanyLongNumber, teams } from '../organisation/teams.ts';
import { picture } from '../pictures/address.ts';
import { type PositionNumber, positions } from './rights.ts';
import { settings } from './settings.ts';
import { digestOf } from './sign-in/passwords.ts';

type Post = [PositionNumber, orgId: string];

/**
 * Posts of the brokers who hold the practice houses and customers, each one's current post first. Testers
 * sign in as the first four (13800000001 to 13800000004).
 */
const crew: Post[][] = [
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

const hasStarted = ({ orgName }: (typeof teams)[number]) => orgName !== '筹备组';
const isLed = (orgId: string) =>
  crew.some(([[position, where]]) => position === 'TEAM_LEADER' && where === orgId);

/**
 * Everybody else in the company: a leader for each team that has none yet, and enough brokers in one team to
 * fill more than a page.
 */
const colleagues: Post[][] = [
  ...teams
    .filter((team) => hasStarted(team) && !isLed(team.orgId))
    .map(({ orgId }): Post[] => [['TEAM_LEADER', orgId]]),
  ...Array.from({ length: 24 }, (): Post[] => [
    ['BROKER', teams.find(({ orgName }) => orgName === '第一组')!.orgId],
  ]),
];

const positionOf = (personId: string, [number, orgId]: Post) => {
  const team = teams.find((each) => each.orgId === orgId)!;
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
    sexDesc: diceFor(`${id} sex`).pick(['男', '女']),
    shortId: String(50101 + index),
    // An invented region code, so that the number can't be a real person's.
    cardId: `990000199001${100001 + index}`,
    photoUrl: picture('face', name),
    squarePhotoUrl: picture('face', name),
    passwordDigest,
    /** How often he has shared something. */
    wechatShareAmount: 0,
    positions: held,
    ...held[0],
  };
}

export type Person = ReturnType<typeof openPerson>;

export const openPersons = () => ({
  persons: [...crew, ...colleagues].map((posts, index, { length }) => {
    // The last person has no number: the address book has to cope with that.
    const phone = index < length - 1 ? String(13800000001 + index) : '';
    return openPerson(index, posts, phone, digestOf(settings.practicePassword));
  }),
});

/** Those of the crew who work with houses and customers. Practice records are shared out among them. */
export const crewOf = (persons: Person[]) =>
  persons.slice(0, crew.length).filter(({ currentAuthMap }) => currentAuthMap.includes('KIV_SALE_ROOM_ADD'));

/** Testers may leave out the phone number; it is the first broker's then. */
export function personWith({ account: { persons } }: Pick<Office, 'account'>, phone = persons[0].phone) {
  const person = persons.find((each) => each.phone === String(phone));
  if (!person) throw new Error(`No broker has the number ${phone}.`);
  return person;
}

export const nameOf = (
  { account: { persons } }: Pick<Office, 'account'>,
  personId: string | null | undefined,
) => persons.find(({ id }) => id === personId)?.name ?? '';
