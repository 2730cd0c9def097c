/*
 * Supplies the room, window, lamps and furniture that other drawings put together on a canvas of
 * 400 by 300. `shell` fills the whole canvas, so it has to come first. Furniture is placed by its
 * middle `x` and by `foot`, the height where it meets the floor, and its measures grow with
 * `size`. Only the room and the window use the dice.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, path, polygon, range, shade } from './brush.ts';

/**
 * Each pair runs from the top of the sky to its bottom. Adding or moving entries in these colour
 * lists can change the pictures that existing names give.
 */
const daylight = [
  ['#a9cdee', '#eef6fc'],
  ['#f6cfa8', '#fdf1e3'],
  ['#9fc0e0', '#e9f1f8'],
  ['#b8dfe0', '#f2fafa'],
];
const walls = ['#f5f2ed', '#eef1f2', '#f3efe6', '#eceff4'];
export const carpets = ['#9aa7b4', '#b7a58c', '#8f9c97', '#a9a29a'];
export const woods = ['#c9a877', '#b98d5e', '#d4bb94'];
export const seats = ['#3f6ea8', '#39424e', '#c9744a', '#4f8a78', '#8a6fb0'];

export const shadowAt = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.16}" fill="#000" opacity=".13"/>`;

/** An empty room, seen from its door. */
export function shell(dice: Dice, floor: string, wall = dice.pick(walls)) {
  // The back wall spans x 78 to 322 and y 54 to 188, and the other surfaces run from it to the
  // edges of the canvas. Colours with eight digits are see-through, so the side walls are shaded
  // versions of `wall`. The dice are used only if no wall colour is given, so passing one shifts
  // later picks.
  return (
    box(0, 0, 400, 300, wall) +
    polygon('0,0 400,0 322,54 78,54', '#ffffff') +
    polygon('0,0 78,54 78,188 0,300', '#00000012') +
    polygon('400,0 322,54 322,188 400,300', '#0000001c') +
    polygon('78,188 322,188 400,300 0,300', floor) +
    polygon('78,188 322,188 340,212 60,212', '#00000010') +
    box(78, 184, 244, 4, '#00000018')
  );
}

/** The city in a window. */
export function view(dice: Dice, x: number, y: number, width: number, height: number, panes: number) {
  const [above, below] = dice.pick(daylight);
  // Towers are 11 wide and start every 13, which leaves gaps of 2. A window 130 wide gets 10, the
  // last one ending at 128.
  const towers = range(Math.round(width / 13)).map((index) => {
    const high = dice.between(height * 0.15, height * 0.62);
    return box(x + index * 13, y + height - high, 11, high, '#7d9ab8', 'opacity=".45"');
  });
  // One bar more than there are panes, to close both sides. With 3 panes on a width of 120 they
  // stand at 0, 40, 80 and 120, each moved back by half its thickness.
  const frames = range(panes + 1).map((index) =>
    box(x + (width / panes) * index - 1.5, y, 3, height, '#f7f9fa'),
  );
  // An id counts for the whole SVG, so it is made from the corner. Two windows in one drawing need
  // different corners, or they would share a sky.
  const id = `view${x}-${y}`;
  return (
    shade(id, above, below) +
    box(x, y, width, height, `url(#${id})`) +
    towers.join('') +
    frames.join('') +
    box(x - 2, y - 2, width + 4, 3, '#f7f9fa') +
    box(x - 2, y + height - 1, width + 4, 4, '#e3e6e8')
  );
}

/**
 * Each number is the middle of a lamp: 130 gives one from 106 to 154. The default height lies on
 * the ceiling that `shell` draws.
 */
export const lamps = (xs: number[], y = 26) =>
  xs
    .map((x) => box(x - 24, y, 48, 5, '#fff8e2', 'rx="2.5"') + box(x - 24, y + 5, 48, 2, '#00000010'))
    .join('');

export function plant(x: number, foot: number, size: number) {
  // Draws an upright leaf, then turns it around a point near the top of the pot, so that the
  // leaves fan out from there.
  const leaf = (turn: number, length: number) =>
    `<ellipse cx="${x}" cy="${foot - size * 0.9 - length / 2}" rx="${size * 0.13}" ry="${length / 2}" fill="#5f9a62" transform="rotate(${turn} ${x} ${foot - size * 0.8})"/>`;
  // The pot comes after the leaves, to stand in front of them. At size 50 it narrows from 25 at
  // the rim to 17 at the foot.
  return (
    shadowAt(x, foot, size * 0.35) +
    [-58, -34, -12, 12, 34, 58].map((turn, index) => leaf(turn, size * (index % 2 ? 1.1 : 0.9))).join('') +
    path(
      `M${x - size * 0.25} ${foot - size * 0.75}h${size * 0.5}l-${size * 0.08} ${size * 0.75}h-${size * 0.34}z`,
      '#e9e4da',
    )
  );
}

/** A swivel chair from behind. */
export const chair = (x: number, foot: number, size: number, colour: string) =>
  shadowAt(x, foot, size * 0.5) +
  box(x - size * 0.04, foot - size * 0.45, size * 0.08, size * 0.42, '#6b747d') +
  box(x - size * 0.32, foot - size * 0.05, size * 0.64, size * 0.06, '#6b747d', 'rx="2"') +
  box(x - size * 0.4, foot - size * 0.55, size * 0.8, size * 0.16, colour, `rx="${size * 0.07}"`) +
  box(x - size * 0.36, foot - size * 1.25, size * 0.72, size * 0.68, colour, `rx="${size * 0.14}"`) +
  box(x - size * 0.28, foot - size * 1.15, size * 0.56, size * 0.1, '#ffffff22', 'rx="2"');

/** A desk with its screen; the chair stands in front of it. */
export const desk = (x: number, foot: number, size: number, colour: string, top = '#fbf9f5') =>
  shadowAt(x, foot, size * 0.8) +
  box(x - size * 0.3, foot - size * 1.05, size * 0.6, size * 0.36, '#2f3a45', 'rx="2"') +
  box(x - size * 0.27, foot - size * 1.02, size * 0.54, size * 0.3, '#9cc3e6') +
  box(x - size * 0.05, foot - size * 0.7, size * 0.1, size * 0.08, '#59636d') +
  box(x - size * 0.78, foot - size * 0.62, size * 1.56, size * 0.09, top, 'rx="1.5"') +
  box(x - size * 0.72, foot - size * 0.53, size * 0.06, size * 0.53, '#a8b0b7') +
  box(x + size * 0.66, foot - size * 0.53, size * 0.06, size * 0.53, '#a8b0b7') +
  chair(x, foot + size * 0.16, size * 0.58, colour);
