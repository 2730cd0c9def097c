import type { FieldDice } from '../../invention/dice.ts';

/** How often a house has each trait. */
const odds = {
  record: 0.5,
  water: 0.5,
  elevator: 0.4,
  goodRoom: 0.15,
  primaryAgent: 0.5,
  hasVideo: 0.3,
  transferShop: 0.3,
  flame: 0.4,
  upWater: 0.6,
  downWater: 0.6,
  naturalGas: 0.3,
  outArea: 0.3,
  high380V: 0.3,
  evidence: 0.5,
  division: 0.5,
};

type Trait = keyof typeof odds;
const traitNames = Object.keys(odds) as Trait[];

export function traitsOf(dice: FieldDice) {
  const traits = {} as Record<Trait, boolean>;
  for (const name of traitNames) traits[name] = dice(name).chance(odds[name]);
  return traits;
}
