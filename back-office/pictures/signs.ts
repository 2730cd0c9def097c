/*
 * Builds pictures as strings of SVG markup. Each function puts the ground first and stacks shapes
 * and text on it, so what comes later covers what came before. Chance comes in only through the
 * given dice, for the colour of a ground and the pattern of dots.
 */
import type { Dice } from '../dice.ts';
import { box, label, range } from './brush.ts';

const grounds = ['#5b7fd6', '#3f9c92', '#c8795a', '#7a6cc0', '#4d8bb5', '#b5668a', '#6f9153'];

/** A person, by the last two characters of the name. */
export const face = (dice: Dice, name: string) =>
  box(0, 0, 300, 300, dice.pick(grounds)) + label(150, 152, 104, '#ffffff', name.slice(-2));

/** An advert with its own words. */
export const banner = (dice: Dice, name: string) => {
  const ground = dice.pick(grounds);
  // Each radius is 45 more than the last. Where the faint circles overlap their white adds up, so
  // the corner is brightest.
  const rings = range(4).map(
    (index) => `<circle cx="340" cy="40" r="${40 + index * 45}" fill="#fff" opacity=".08"/>`,
  );
  return (
    box(0, 0, 400, 160, ground) + rings.join('') + label(200, 80, 26, '#ffffff', name, 'font-weight="bold"')
  );
};

/** Looks like the round code of a mini-program, and leads nowhere. */
export function code(dice: Dice) {
  const eyes = [
    [78, 78],
    [222, 78],
    [78, 222],
  ];
  const disc = (x: number, y: number, radius: number, fill: string) =>
    `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${radius}" fill="${fill}"/>`;
  // An eye reaches 24 from its centre and a dot 3, so 34 leaves a gap of about 7.
  const isBesideEyes = (x: number, y: number) =>
    eyes.every(([left, top]) => Math.hypot(x - left, y - top) > 34);

  // Ten circles of 60 places, 6 degrees apart. Index 61 lies at 6 degrees, 70 from the middle.
  const dots = range(60 * 10)
    .map((index) => ({ turn: ((index % 60) / 30) * Math.PI, away: 62 + Math.floor(index / 60) * 8 }))
    .map(({ turn, away }) => [150 + Math.cos(turn) * away, 150 + Math.sin(turn) * away])
    .filter(([x, y]) => isBesideEyes(x, y) && dice.chance(0.55))
    .map(([x, y]) => disc(x, y, 3, '#222'));
  const rings = eyes.map(([x, y]) => disc(x, y, 24, '#222') + disc(x, y, 16, '#fff') + disc(x, y, 9, '#222'));
  const sign = disc(150, 150, 46, '#376dea') + label(150, 152, 50, '#ffffff', 'V', 'font-weight="bold"');
  return box(0, 0, 300, 300, '#fff') + dots.join('') + rings.join('') + sign;
}
