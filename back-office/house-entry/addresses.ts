/*
 * Decides whether a house may be entered at an address. The houses already there are found by
 * tower, room number and floor, and those with the same lease are checked first: a conflict is
 * refused by throwing, while an idle house can be offered for revival. Only then does the other
 * lease matter.
 */
import type { FloorChoice, RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import { MASK } from '../../app/domain/houses/roomStates.ts';
import { type Answers, Refusal } from '../answers.ts';
import type { House } from '../houses/stock/house.ts';
import { isNewlyBroughtIn } from '../houses/stock/protection.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { maySee, mayRevive } from '../houses/whose.ts';
import type { Office } from '../office.ts';

type Address = Pick<RoomSaveForm, 'buildingId' | 'floors' | 'roomNumber' | 'roomRentWayEnum'>;

/**
 * With no floor chosen any floor matches. Otherwise one shared floor is enough.
 */
const isSameFloor = (house: House, floors: readonly FloorChoice[] | null | undefined) =>
  !floors?.length || floors.some(({ id }) => house.floors.some((floor) => floor.id === String(id)));

const isAt =
  ({ buildingId, floors, roomNumber, roomRentWayEnum }: Address) =>
  (house: House) =>
    house.tower.id === String(buildingId) &&
    house.roomNumber.toLowerCase() === roomNumber?.toLowerCase() &&
    (roomRentWayEnum === 'BUILDING' || isSameFloor(house, floors));

/** Refuses a new entry if one of these houses is on the market, was found to be false, or is a primary agent's. */
export function refuseTaken(houses: House[]) {
  // Houses on the market are checked first, so their message wins when several reasons apply. A
  // recent entry gets the message that names who made it.
  const offered = houses.find(isOffered);
  if (offered?.expandId && isNewlyBroughtIn(offered))
    throw new Refusal('G2010', `该房源由${offered.expandName}录入，处于保护期内`);
  if (offered) throw new Refusal('G1020', '该房源已存在，请勿重复录入');
  if (houses.some(({ roomStatusEnum }) => roomStatusEnum === 'INVALID_DATA'))
    throw new Refusal('G2011', '该地址的房源曾被驳回，请联系品质部核实');
  if (houses.some(({ primaryAgent }) => primaryAgent))
    throw new Refusal('E0001', '该地址的房源由一手代理维护，不能重复录入');
}

/**
 * An empty or masked room number doesn't tell which room is meant, so it matches nothing.
 */
export const housesAt = ({ houses }: Office, address: Address) =>
  address.roomNumber && address.roomNumber !== MASK ? houses.list.filter(isAt(address)) : [];

export const addressAnswers: Answers = {
  'POST /security/room/room/checkRoomExist'({ office, person, body }) {
    const lease = body.sale ? 'SALE' : 'RENT';
    // Also false ones, even if he may not see the data pool: saving would refuse their address later.
    const here = housesAt(office, body).filter(({ leaseTypeEnum }) => maySee(person, { leaseTypeEnum }));
    const same = here.filter(({ leaseTypeEnum }) => leaseTypeEnum === lease);
    refuseTaken(same);
    // Anything left here is off the market, as refuseTaken has thrown otherwise. The answer is the
    // id of the first such house, or a sentence if the person may not revive it.
    if (same.length)
      return mayRevive(person, same[0]) ? same[0].roomId : '该地址已有无效房源，您没有重新上架的权限';
    // These can only be of the other lease. The answer is a notice and not a refusal, and null
    // means that nothing was found in the way.
    if (here.some(isOffered))
      return body.sale ? '该房源正在出租，请与业主核实租约' : '该房源正在出售，请与业主核实';
    return null;
  },
  'POST /security/room/room/getRoomActualUse': ({ body }) =>
    body.floors.find(({ actualUse }) => actualUse)?.actualUse ?? null,
};
