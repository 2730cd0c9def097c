import type { RoomRoleType } from '../../app/domain/houses/roomRoles.ts';
import type { Right } from '../../app/domain/rights.ts';
import type { Person } from '../account/persons.ts';
import { type Asker, needRight, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import type { House } from './stock/house.ts';
import { isOffered } from './stock/isOffered.ts';

const rights = { RENT: 'KIV_ROOM_SELECT', SALE: 'KIV_SALE_ROOM_SELECT' } as const;

/** `id` may also be the house's code (`roomNo`). */
export function houseWith({ houses }: Pick<Office, 'houses'>, id: unknown) {
  const house = houses.list.find(({ roomId, roomNo }) => [roomId, roomNo].includes(String(id)));
  if (!house) throw new Refusal('E0001', '房源不存在');
  return house;
}

type Kind = Pick<House, 'leaseTypeEnum'> & Partial<Pick<House, 'roomStatusEnum'>>;

/** What was found to be false is in the data pool, which needs a right of its own. */
const rightsFor = ({ leaseTypeEnum, roomStatusEnum }: Kind): Right[] =>
  roomStatusEnum === 'INVALID_DATA'
    ? [rights[leaseTypeEnum], 'INVALID_DATA_SELECT']
    : [rights[leaseTypeEnum]];

/** Brokers may see all houses of a kind, or none. */
export const maySee = ({ currentAuthMap }: Person, house: Kind) =>
  rightsFor(house).every((right) => currentAuthMap.includes(right));

export function houseToRead({ office, person }: Asker, id: unknown) {
  const house = houseWith(office, id);
  for (const right of rightsFor(house)) needRight(person, right);
  return house;
}

/** Products of shared offices need the same right as houses to let. */
export const maySeeProducts = ({ currentAuthMap }: Person) => currentAuthMap.includes(rights.RENT);

export function productToRead({ office, person }: Asker, id: unknown) {
  needRight(person, rights.RENT);
  const product = office.houses.products.find(({ shareRoomId }) => shareRoomId === String(id));
  if (!product) throw new Refusal('E0001', '房源不存在');
  return product;
}

/** A house that its owner entrusted to the platform, for the broker who has claimed it. */
export function claimedRoom({ office, person }: Asker, id: unknown) {
  const room = office.houses.putRooms.find(({ roomId }) => roomId === String(id));
  if (room?.claimantId !== person.id) throw new Refusal('E0007', '请先认领该房源');
  return room;
}

/** Every broker with the right may edit houses, except those that the platform's own agents look after. */
export function houseToEdit(ask: Asker, id: unknown) {
  const house = houseToRead(ask, id);
  const isOwn = house.expandId === ask.person.id && house.primaryAgent;
  if (house.roomPropertyEnum === 'COMPANY' && !isOwn) throw new Refusal('E0007', '该房源由平台维护');
  if (house.primaryAgent && !isOffered(house) && !isOwn) throw new Refusal('E0007', '该房源由一手代理维护');
  return house;
}

/** Whoever has brought a house in also keeps it up, even if it is one of the platform's. */
export function houseToMaintain(ask: Asker, id: unknown) {
  const house = houseToRead(ask, id);
  const isOwn = house.expandId === ask.person.id && isOffered(house);
  return isOwn ? house : houseToEdit(ask, id);
}

const revivalRights = { RENT: 'KIV_ROOM_INFORMATION_EDIT', SALE: 'KIV_SALE_ROOM_INFORMATION_EDIT' } as const;

/** Whether the broker may put houses of this side back on the market, except those of primary agents. */
export const mayRevive = ({ currentAuthMap }: Person, { leaseTypeEnum }: Pick<House, 'leaseTypeEnum'>) =>
  currentAuthMap.includes(revivalRights[leaseTypeEnum]);

/** A house off the market, for a broker who brings its record up to date or puts it back on the market. */
export function houseToRevive(ask: Asker, id: unknown) {
  const house = houseToRead(ask, id);
  needRight(ask.person, revivalRights[house.leaseTypeEnum]);
  if (house.primaryAgent) throw new Refusal('E0007', '该房源由一手代理维护');
  return house;
}

/** The broker who has registered the contract. */
export const mayChangeCommittee = ({ committeeOperatorId }: House, { id }: Person) =>
  committeeOperatorId === id;

/** The fields of a house that hold the id of the broker in each role. */
export const holderFields = {
  EXPAND: 'expandId',
  APPOINT: 'appointOperatorId',
  ENTRUST: 'entrustOperatorId',
  COMMITTEE: 'committeeOperatorId',
  KEY: 'keyOperatorId',
} as const satisfies Record<RoomRoleType, keyof House>;

const work = { APPOINT: '实勘', KEY: '钥匙', ENTRUST: '委托' };
type Work = keyof typeof work;

/** Whether this work is a colleague's. Team leaders may do it all the same. */
export const isColleaguesWork = ({ positionNumber, id }: Person, house: House, role: Work) => {
  const holder = house[holderFields[role]];
  return !!holder && holder !== id && positionNumber !== 'TEAM_LEADER';
};

/** An exclusive entrustment may replace an ordinary one that nobody still has to audit or confirm. */
const isReplaceable = ({ entrust, awaitsEntrust }: House) =>
  !!entrust && !entrust.exclusiveEntrust && entrust.entrustStatusEnum !== 'TO_AUDIT' && !awaitsEntrust;

/** Whether the broker may take this work over from a colleague. Photographers may survey every house. */
export const mayTakeOn = (person: Person, house: House, role: Work) =>
  !isColleaguesWork(person, house, role) ||
  (role === 'APPOINT' && person.currentAuthMap.includes('KIV_PHOTOGRAPHER_APPOINT')) ||
  (role === 'ENTRUST' && isReplaceable(house));

function refuseWork({ account }: Office, house: House, role: Work): never {
  const name = account.persons.find(({ id }) => id === house[holderFields[role]])?.name;
  throw new Refusal('E0007', `该房源的${work[role]}由${name ?? '其他经纪人'}负责，您无法操作`);
}

/** The house, for a broker who brings a new survey, key or entrustment. */
export function houseToTakeOn(ask: Asker, id: unknown, role: Work) {
  const house = houseToRead(ask, id);
  return mayTakeOn(ask.person, house, role) ? house : refuseWork(ask.office, house, role);
}

/** The house, for a broker who changes what is there already. */
export function houseToWorkOn(ask: Asker, id: unknown, role: Work) {
  const house = houseToRead(ask, id);
  return isColleaguesWork(ask.person, house, role) ? refuseWork(ask.office, house, role) : house;
}
