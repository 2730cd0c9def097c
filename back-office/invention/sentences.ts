import type { ActualUse, HouseLease, roomDecorations, RoomRentWay } from '../../app/domain/houses/houses.ts';
import type { Dice } from './dice.ts';

/** What sentences about a house rest on. */
type Told = {
  leaseTypeEnum: HouseLease;
  actualUseEnum: ActualUse;
  roomRentWayEnum: RoomRentWay;
  roomDecorationEnum: keyof typeof roomDecorations;
  /** Empty if the brokers have none. */
  keyTypeEnum: string;
  /** Whether a house for sale is let; empty if it is to let. */
  hasLease: string;
  metro: boolean;
};

/** A whole tower is none of them. */
const isRoomFor =
  (...uses: ActualUse[]) =>
  ({ actualUseEnum, roomRentWayEnum }: Told) =>
    roomRentWayEnum !== 'BUILDING' && uses.includes(actualUseEnum);

const facts = {
  any: () => true,
  rent: ({ leaseTypeEnum }: Told) => leaseTypeEnum === 'RENT',
  sale: ({ leaseTypeEnum }: Told) => leaseTypeEnum === 'SALE',
  office: isRoomFor('BUILDING', 'LIVINGBUILDING'),
  shop: isRoomFor('SHOP'),
  factory: isRoomFor('FACTORY'),
  whole: ({ roomRentWayEnum }: Told) => roomRentWayEnum === 'BUILDING',
  bare: ({ roomDecorationEnum }: Told) => roomDecorationEnum === 'WORKBLANK',
  finished: ({ roomDecorationEnum }: Told) => ['NORMAL', 'HARDCOVER'].includes(roomDecorationEnum),
  keyed: ({ keyTypeEnum }: Told) => !!keyTypeEnum,
  keyless: ({ keyTypeEnum }: Told) => !keyTypeEnum,
  let: ({ hasLease }: Told) => ['NO_TERMINATION', 'HARMONIZABLE'].includes(hasLease),
  metro: ({ metro }: Told) => metro,
};

type Fact = keyof typeof facts;

/** Texts about houses, below what has to be true of a house for them, as in "rent shop". */
export type Sentences = { [Needs in Fact | `${Fact} ${Fact}`]?: string[] };

/** Those that are true of this house. */
export const fitting = (house: Told, sentences: Sentences) =>
  Object.entries(sentences).flatMap(([needs, texts]) =>
    needs.split(' ').every((need) => facts[need as Fact](house)) ? texts : [],
  );

/** Says each text once before the first repetition, and none twice in a row. Needs at least two texts. */
export function inTurn({ between }: Dice, texts: readonly string[]) {
  let left: string[] = [];
  let last: string | undefined;
  return () => {
    if (!left.length) left = texts.filter((text) => text !== last);
    return (last = left.splice(between(0, left.length - 1), 1)[0]);
  };
}
