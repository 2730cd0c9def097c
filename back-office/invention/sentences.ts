import type { ActualUse, HouseLease, roomDecorations } from '../../app/domain/houses/houses.ts';
import type { Dice } from './dice.ts';

/** What sentences about a house rest on. */
type Told = {
  leaseTypeEnum: HouseLease;
  actualUseEnum: ActualUse;
  roomDecorationEnum: keyof typeof roomDecorations;
  /** Empty if the brokers have none. */
  keyTypeEnum: string;
  /** Whether a house for sale is let; empty if it is to let. */
  hasLease: string;
  metro: boolean;
};

const facts = {
  any: () => true,
  rent: ({ leaseTypeEnum }: Told) => leaseTypeEnum === 'RENT',
  sale: ({ leaseTypeEnum }: Told) => leaseTypeEnum === 'SALE',
  office: ({ actualUseEnum }: Told) => ['BUILDING', 'LIVINGBUILDING'].includes(actualUseEnum),
  shop: ({ actualUseEnum }: Told) => actualUseEnum === 'SHOP',
  factory: ({ actualUseEnum }: Told) => actualUseEnum === 'FACTORY',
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

/** Says all texts in an order of its own before any of them comes again. */
export function inTurn({ between }: Dice, texts: readonly string[]) {
  const shuffled = texts
    .map((text) => ({ text, place: between(0, 1_000_000) }))
    .toSorted((one, other) => one.place - other.place);
  let turn = 0;
  return () => shuffled[turn++ % shuffled.length].text;
}
