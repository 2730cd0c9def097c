import type { Person } from '../../account/persons.ts';
import { type Answers, type Ask, Refusal } from '../../answers.ts';
import { day } from '../../calendar.ts';
import type { Office } from '../../office.ts';
import type { House } from '../stock/house.ts';
import { holdsRole } from '../stock/roles.ts';
import { houseToRead } from '../whose.ts';

type Kind = 'rooms' | 'keys' | 'VIRTUAL_NUMBER' | 'REAL_NUMBER';

/**
 * What brokers have looked up, as "<broker> <kind> <house>", and on which day they last did. They see room numbers
 * and keys unmasked from then on.
 */
export const openLooks = () => ({ looks: new Map<string, string>() });

const lookOf = (personId: string, kind: Kind, roomId: string) => `${personId} ${kind} ${roomId}`;

/** Whether the broker sees the room number or the key of a house unmasked. */
export const knows = ({ houses }: Office, { id }: Person, kind: 'rooms' | 'keys', house: House) =>
  holdsRole(house, id) || houses.looks.has(lookOf(id, kind, house.roomId));

function housesSeenToday({ office, person }: Ask, kinds: Kind[]) {
  const today = [...office.houses.looks]
    .filter(([, date]) => date === day())
    .map(([look]) => look.split(' '));
  const own = today.filter(([id, kind]) => id === person.id && kinds.includes(kind as Kind));
  return new Set(own.map(([, , roomId]) => roomId)).size;
}

const look = ({ office, person }: Ask, kind: Kind, roomId: string) =>
  office.houses.looks.set(lookOf(person.id, kind, roomId), day());

/** For how many houses a day a broker may look up a number: covered ones (VIRTUAL_NUMBER) and real ones. */
const limits = { VIRTUAL_NUMBER: 50, REAL_NUMBER: 20 };
export type NumberKind = keyof typeof limits;

const numbersLeft = (ask: Ask, kind: NumberKind) => limits[kind] - housesSeenToday(ask, [kind]);

/** A number of the same house counts only once a day. */
export function countNumber(ask: Ask, kind: NumberKind, roomId: string) {
  if (ask.office.houses.looks.get(lookOf(ask.person.id, kind, roomId)) === day()) return;
  if (numbersLeft(ask, kind) <= 0) throw new Refusal('E0011', '今日查看次数已用完');
  look(ask, kind, roomId);
}

export const lookAnswers: Answers = {
  'GET /security/room/room/lookRoomNumberAndFloorRecord'(ask) {
    const { roomId, floors, roomNumber } = houseToRead(ask, ask.query.roomId);
    look(ask, 'rooms', roomId);
    return { floors, roomNumber, lookRoomCount: housesSeenToday(ask, ['rooms', 'keys']) };
  },
  'GET /security/room/room/lookRoomKeyRemarkRecord'(ask) {
    const { roomId, keyTypeEnum, keyRemark } = houseToRead(ask, ask.query.roomId);
    if (!keyTypeEnum) throw new Refusal('E0001', '该房源暂无钥匙');
    look(ask, 'keys', roomId);
    return { keyTypeEnum, keyRemark, lookRoomCount: housesSeenToday(ask, ['rooms', 'keys']) };
  },
  'GET /security/room/room/getRoomContactRecordCount': (ask) => ({
    virtualNumberCount: numbersLeft(ask, 'VIRTUAL_NUMBER'),
    realNumberCount: numbersLeft(ask, 'REAL_NUMBER'),
  }),
};
