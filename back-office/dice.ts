/** Dice that fall the same way after every start, so that invented data stays what it was. */
export function openDice(seed: number) {
  let state = seed;
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    chance: (odds: number) => roll() < odds,
    between: (low: number, high: number) => low + Math.floor(roll() * (high - low + 1)),
    pick: <Thing>(things: readonly Thing[]) => things[Math.floor(roll() * things.length)],
  };
}

export type Dice = ReturnType<typeof openDice>;
