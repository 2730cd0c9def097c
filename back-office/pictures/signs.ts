import type { Dice } from '../dice.ts';
import { box, label, range } from './brush.ts';

const grounds = ['#5b7fd6', '#3f9c92', '#c8795a', '#7a6cc0', '#4d8bb5', '#b5668a', '#6f9153'];

/** A person, by the last two characters of the name. */
export const face = (dice: Dice, name: string) =>
  box(0, 0, 300, 300, dice.pick(grounds)) + label(150, 152, 104, '#ffffff', name.slice(-2));

/** An advert with its own words. */
export const banner = (dice: Dice, name: string) => {
  const ground = dice.pick(grounds);
  const rings = range(4).map(
    (index) => `<circle cx="340" cy="40" r="${40 + index * 45}" fill="#fff" opacity=".08"/>`,
  );
  return (
    box(0, 0, 400, 160, ground) + rings.join('') + label(200, 80, 26, '#ffffff', name, 'font-weight="bold"')
  );
};

/** Looks like a code to scan, and leads nowhere. */
export function code(dice: Dice) {
  const corner = (x: number, y: number) =>
    box(x, y, 70, 70, '#222') + box(x + 10, y + 10, 50, 50, '#fff') + box(x + 20, y + 20, 30, 30, '#222');
  const isCorner = (x: number, y: number) => (x < 8 && y < 8) || (x > 16 && y < 8) || (x < 8 && y > 16);
  const dots = range(25 * 25)
    .map((index) => [index % 25, Math.floor(index / 25)])
    .filter(([x, y]) => !isCorner(x, y) && dice.chance(0.48))
    .map(([x, y]) => box(25 + x * 10, 25 + y * 10, 10, 10, '#222'));
  return box(0, 0, 300, 300, '#fff') + dots.join('') + corner(25, 25) + corner(205, 25) + corner(25, 205);
}
