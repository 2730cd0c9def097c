import { atWork, DAY } from '../calendar.ts';
import { diceOf, type FieldDice } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { idOf, isProduct, type Room } from '../viewings/rooms.ts';
import { LARGEST } from './demand.ts';
import { uses } from './wantedHouses.ts';

type Houses = Pick<Office, 'houses'>;
export type Lease = {
  contractId: string;
  orderId: string;
  roomId: string;
  /** As it was when he signed. */
  room: Room;
  signedAt: number;
  /** The day on which he moves in, and the last one. */
  startsAt: number;
  endsAt: number;
  years: number;
  /** From the former system, which gave contracts no numbers. */
  isOld: boolean;
};

const OLD = 200 * DAY;

type Signed = { room: Room; signedAt: number }[];

/** One of the houses that were let some weeks after his first call. */
function houseLetTo({ houses }: Houses, dice: FieldDice, cameIn: number, leases: Lease[]): Signed {
  const suited = houses.list
    .filter(
      (house) =>
        house.roomStatusEnum === 'RENTED' &&
        Object.values(uses).includes(house.actualUseEnum) &&
        house.coveredArea <= LARGEST &&
        house.invalidTime! > Math.max(cameIn + 14 * DAY, house.cameIn + 4 * DAY) &&
        !leases.some(({ roomId }) => roomId === house.roomId),
    )
    .toSorted((one, other) => one.invalidTime! - other.invalidTime!);
  const room = dice('house').pick(suited.slice(0, 5));
  return [{ room, signedAt: room.invalidTime! }];
}

/** Offices of one outlet: whoever grows there takes more of them. */
function officesLetTo({ houses }: Houses, dice: FieldDice, cameIn: number): Signed {
  const offices = houses.products.filter(
    ({ type, productAmount, expandTime }) =>
      type === 'PRIVATE_OFFICE' && productAmount > 0 && expandTime < cameIn,
  );
  const amountAt = ({ websiteId }: (typeof offices)[number]['outlet']) =>
    offices.filter(({ outlet }) => outlet.websiteId === websiteId).length;
  const { outlet } = dice('office').pick(offices.filter((office) => amountAt(office.outlet) > 2));
  const quarter = (Date.now() - cameIn) / 4;
  return offices
    .filter((office) => office.outlet === outlet)
    .toSorted((one, other) => one.stationAmount - other.stationAmount)
    .slice(0, 3)
    .map((room, index) => {
      const quarters = index + dice(`signed ${index}`).between(70, 130) * 0.01;
      return { room, signedAt: atWork(cameIn + quarter * quarters) };
    });
}

/** What a customer has rented: something that is in none of the other `leases`. */
export function openLeases(
  office: Houses,
  { orderId, cameIn, isShared }: { orderId: string; cameIn: number; isShared: boolean },
  leases: Lease[],
): Lease[] {
  const dice = diceOf(`lease ${orderId}`);
  const signed = isShared ? officesLetTo(office, dice, cameIn) : houseLetTo(office, dice, cameIn, leases);
  return signed.map(({ room: { ...room }, signedAt }, index) => {
    const contractId = `${orderId}${index + 1}`;
    const startsAt = signedAt + dice(`start ${contractId}`).between(2, 20) * DAY;
    const years = isProduct(room) ? 1 : dice('years').between(2, 5);
    const lastDay = new Date(startsAt - DAY);
    const endsAt = lastDay.setFullYear(lastDay.getFullYear() + years);
    const isOld = signedAt < Date.now() - OLD;
    return { contractId, orderId, roomId: idOf(room), room, signedAt, startsAt, endsAt, years, isOld };
  });
}
