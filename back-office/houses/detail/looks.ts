import type { Person } from '../../account/persons.ts';
import { type Answers, type Ask, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';
import type { House } from '../stock/house.ts';
import { holdsRole } from '../stock/roles.ts';
import { houseToRead } from '../whose.ts';

type Kind = 'rooms' | 'keys' | 'VIRTUAL_NUMBER' | 'REAL_NUMBER';

/** What brokers have looked up, as "<broker> <kind> <house>". They see it unmasked from then on. */
export const openLooks = () => ({ looks: new Set<string>() });

const lookOf = (personId: string, kind: Kind, roomId: string) => `${personId} ${kind} ${roomId}`;

const hasLooked = ({ houses }: Office, personId: string, kind: Kind, roomId: string) =>
  houses.looks.has(lookOf(personId, kind, roomId));

/** Whether the broker sees the room number or the key of a house unmasked. */
export const knows = (office: Office, { id }: Person, kind: 'rooms' | 'keys', house: House) =>
  holdsRole(house, id) || hasLooked(office, id, kind, house.roomId);

const housesSeen = ({ office, person }: Ask, kinds: Kind[]) => {
  const mine = [...office.houses.looks].map((look) => look.split(' ')).filter(([id]) => id === person.id);
  return new Set(mine.filter(([, kind]) => kinds.includes(kind as Kind)).map(([, , roomId]) => roomId)).size;
};

const look = (ask: Ask, kind: Kind, roomId: string) =>
  ask.office.houses.looks.add(lookOf(ask.person.id, kind, roomId));

/** For how many houses a broker may look up a number: covered ones (VIRTUAL_NUMBER) and real ones. */
const limits = { VIRTUAL_NUMBER: 50, REAL_NUMBER: 20 };
export type NumberKind = keyof typeof limits;

const numbersLeft = (ask: Ask, kind: NumberKind) => limits[kind] - housesSeen(ask, [kind]);

/** A number of the same house counts only once. */
export function countNumber(ask: Ask, kind: NumberKind, roomId: string) {
  if (hasLooked(ask.office, ask.person.id, kind, roomId)) return;
  if (numbersLeft(ask, kind) <= 0) throw new Refusal('E0011', '今日查看次数已用完');
  look(ask, kind, roomId);
}

export const lookAnswers: Answers = {
  'GET /security/room/room/lookRoomNumberAndFloorRecord'(ask) {
    const { roomId, floors, roomNumber } = houseToRead(ask, ask.query.roomId);
    look(ask, 'rooms', roomId);
    return { floors, roomNumber, lookRoomCount: housesSeen(ask, ['rooms', 'keys']) };
  },
  'GET /security/room/room/lookRoomKeyRemarkRecord'(ask) {
    const { roomId, keyTypeEnum, keyRemark } = houseToRead(ask, ask.query.roomId);
    if (!keyTypeEnum) throw new Refusal('E0001', '该房源暂无钥匙');
    look(ask, 'keys', roomId);
    return { keyTypeEnum, keyRemark, lookRoomCount: housesSeen(ask, ['rooms', 'keys']) };
  },
  'GET /security/room/room/getRoomContactRecordCount': (ask) => ({
    virtualNumberCount: numbersLeft(ask, 'VIRTUAL_NUMBER'),
    realNumberCount: numbersLeft(ask, 'REAL_NUMBER'),
  }),
};
