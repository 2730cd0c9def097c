import type { FieldDice } from '../../invention/dice.ts';

/** How often a house has each trait, whoever offers it. */
const ofHouses = { water: 0.5, elevator: 0.4, division: 0.5 };
const ofShops = {
  transferShop: 0.3,
  flame: 0.4,
  upWater: 0.6,
  downWater: 0.6,
  naturalGas: 0.3,
  high380V: 0.3,
};

/** How often a listing has each trait. */
const ofListings = { goodRoom: 0.15, primaryAgent: 0.5, hasVideo: 0.3 };

function traitsIn<Trait extends string>(odds: Record<Trait, number>, dice: FieldDice) {
  const traits = {} as Record<Trait, boolean>;
  for (const name in odds) traits[name] = dice(name).chance(odds[name]);
  return traits;
}

export const houseTraits = (dice: FieldDice) => traitsIn(ofHouses, dice);
export const shopTraits = (dice: FieldDice) => traitsIn(ofShops, dice);
export const listingTraits = (dice: FieldDice) => traitsIn(ofListings, dice);
