/*
 * Draws flat signs as SVG: square faces with letters, adverts, a round code and the platform's
 * logo. Faces and adverts take their text from the name and one ground colour from the dice, the
 * code is scattered by the dice alone, and the logo is the same each time. Texts are drawn after
 * their ground, as later shapes cover earlier ones.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, label, range } from './brush.ts';

const SIGN =
  'M4.43 4.71C4.54 4.71 4.64 4.77 4.69 4.86L7.95 10.85L9.59 7.83L9.59 1.54C9.59 1.38 9.72 1.24 9.89 1.24L14.72 1.24C14.89 1.24 15.02 1.38 15.02 1.54L15.02 5.22C15.02 5.27 15.01 5.32 14.98 5.36L9.96 14.6C9.91 14.7 9.81 14.76 9.7 14.76L6.42 14.76C6.31 14.76 6.21 14.7 6.16 14.6L1.02 5.15C.94 5.01 .99 4.82 1.14 4.74C1.18 4.72 1.23 4.71 1.28 4.71L4.43 4.71ZM11.99 3.01L11.04 3.01L11.04 4.06L11.99 4.06L11.99 3.01ZM13.56 3.01L12.62 3.01L12.62 4.06L13.56 4.06L13.56 3.01ZM11.99 5.32L11.04 5.32L11.04 6.37L11.99 6.37L11.99 5.32ZM13.56 5.32L12.62 5.32L12.62 6.37L13.56 6.37L13.56 5.32Z';

const grounds = ['#5b7fd6', '#3f9c92', '#c8795a', '#7a6cc0', '#4d8bb5', '#b5668a', '#6f9153'];

/** Shows the last two characters of the name. */
export const face = (dice: Dice, name: string) =>
  box(0, 0, 300, 300, dice.pick(grounds)) + label(150, 152, 104, '#ffffff', name.slice(-2));

/** The first word of the name is the advert's headline, the others follow under it. */
export const banner = (dice: Dice, name: string) => {
  // A name without a space leaves the second line empty.
  const [subject, ...words] = name.split(' ');
  // Four white discs around the upper right corner go over this ground, with radii of 40, 85, 130
  // and 175. They are nearly transparent and overlap, so the colour grows lighter towards their
  // centre.
  const ground = dice.pick(grounds);
  const rings = range(4).map(
    (index) => `<circle cx="340" cy="40" r="${40 + index * 45}" fill="#fff" opacity=".08"/>`,
  );
  return (
    box(0, 0, 400, 240, ground) +
    rings.join('') +
    label(200, 104, 38, '#ffffff', subject, 'font-weight="bold"') +
    label(200, 152, 21, '#ffffff', words.join(' '))
  );
};

/** Looks like the round code of a mini-program, but can't be scanned. */
export function code(dice: Dice) {
  const eyes = [
    [78, 78],
    [222, 78],
    [78, 222],
  ];
  // Places are rounded to whole numbers, which keeps the text of several hundred dots short.
  const disc = (x: number, y: number, radius: number, fill: string) =>
    `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${radius}" fill="${fill}"/>`;
  // The eyes have a radius of 24 and the dots one of 3, so a distance of more than 34 leaves a
  // white margin between them.
  const isBesideEyes = (x: number, y: number) =>
    eyes.every(([left, top]) => Math.hypot(x - left, y - top) > 34);

  // Ten circles of 60 places, 6 degrees apart, with radii from 62 to 134. Index 75 is at 90
  // degrees on the second circle, at a distance of 70, which is the point (150, 220). The smallest
  // circle stays clear of the sign, whose radius is 46. The dice are asked only for places away
  // from the eyes.
  const dots = range(60 * 10)
    .map((index) => ({ turn: ((index % 60) / 30) * Math.PI, away: 62 + Math.floor(index / 60) * 8 }))
    .map(({ turn, away }) => [150 + Math.cos(turn) * away, 150 + Math.sin(turn) * away])
    .filter(([x, y]) => isBesideEyes(x, y) && dice.chance(0.55))
    .map(([x, y]) => disc(x, y, 3, '#222'));
  const rings = eyes.map(([x, y]) => disc(x, y, 24, '#222') + disc(x, y, 16, '#fff') + disc(x, y, 9, '#222'));
  const sign = disc(150, 150, 46, '#376dea') + label(150, 152, 50, '#ffffff', 'V', 'font-weight="bold"');
  return box(0, 0, 300, 300, '#fff') + dots.join('') + rings.join('') + sign;
}

/** The same shape as in the app's icon font. */
export const logo = () =>
  box(0, 0, 300, 300, '#376dea') +
  `<path transform="translate(82 52) scale(8.5)" fill="#fff" d="${SIGN}"/>` +
  label(150, 236, 44, '#ffffff', 'Velmora', 'font-weight="bold"');
