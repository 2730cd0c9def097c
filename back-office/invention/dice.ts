/** From 0 up to 1. */
function rolled(state: number) {
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
}

const STEP = 0x6d2b79f5;

function openDice(state: number) {
  // Written out: most dice are thrown only once, and one more function for each of them costs time.
  return {
    chance: (odds: number) => rolled((state = (state + STEP) | 0)) < odds,
    between: (low: number, high: number) =>
      low + Math.floor(rolled((state = (state + STEP) | 0)) * (high - low + 1)),
    pick: <Thing>(things: readonly Thing[]) =>
      things[Math.floor(rolled((state = (state + STEP) | 0)) * things.length)],
  };
}

export type Dice = ReturnType<typeof openDice>;

/** `seed` is that of a text before this one. */
function seedOf(text: string, seed = 7) {
  for (let at = 0; at < text.length; at++) seed = Math.imul(seed, 31) + text.charCodeAt(at);
  return seed;
}

/** The same name always gives the same throws, whatever else was rolled. */
export const diceFor = (name: string) => openDice(seedOf(name));

/** Dice of an invented record, one for each field: so a new field doesn't change what the others hold. */
export function diceOf(record: string) {
  const seed = seedOf(`${record} `);
  return (field: string) => openDice(seedOf(field, seed));
}

export type FieldDice = ReturnType<typeof diceOf>;
