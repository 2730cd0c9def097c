/*
 * Draws houses from outside, the street scene that the shop fronts stand in, and a floor plan, as
 * SVG strings of 400 by 300. The building and the street share the skies and both define the
 * gradient `sky` before they fill the background with it. As elsewhere, order is depth: distant
 * houses first, the ground late.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, label, polygon, range, shade } from './brush.ts';

const skies = [
  ['#a9cdee', '#eef6fc'],
  ['#f6c9a0', '#fdf1e3'],
  ['#9fb8d9', '#e6edf6'],
  ['#b8dfe0', '#f2fafa'],
];
const facades = [
  ['#5b7a99', '#cfe3f3'],
  ['#46607d', '#b9d5ea'],
  ['#8a7f76', '#f1e6d6'],
  ['#6b8a8a', '#d6ecea'],
  ['#97704f', '#f5e3c8'],
];

/**
 * Stands on the line y = 262, where the road of `building` begins. The number of windows follows
 * from the size: a width of 74 and a height of 130 give 5 columns and 8 rows. The margins taken
 * off first keep the last window inside the wall.
 */
function tower(dice: Dice, x: number, width: number, height: number) {
  const [wall, glass] = dice.pick(facades);
  const columns = Math.floor((width - 10) / 12);
  const rows = Math.floor((height - 16) / 14);
  const top = 262 - height;
  const windows = range(rows * columns).map((index) => {
    const light = dice.chance(0.12) ? '#fff3c4' : glass;
    return box(x + 7 + (index % columns) * 12, top + 10 + Math.floor(index / columns) * 14, 8, 9, light);
  });
  // The side of the tower in shade. It takes 10 more than `width`, which counts when towers are
  // placed next to each other.
  const side = polygon(
    `${x + width},${top} ${x + width + 10},${top + 8} ${x + width + 10},262 ${x + width},262`,
    '#00000030',
  );
  return box(x, top, width, height, wall) + side + windows.join('');
}

export function building(dice: Dice) {
  const [above, below] = dice.pick(skies);
  const far = range(7).map((index) => {
    const height = dice.between(50, 120);
    return box(index * 62 - 10, 262 - height, 54, height, '#7e98b3', 'opacity=".35"');
  });
  // The trees reach below 262, but the road is drawn after them and cuts them off there. The
  // towers come before them, so the trees stand in front.
  const trees = range(6).map(
    (index) => `<circle cx="${20 + index * 72}" cy="${256}" r="${dice.between(8, 13)}" fill="#6f9b72"/>`,
  );
  return (
    shade('sky', above, below) +
    box(0, 0, 400, 300, 'url(#sky)') +
    far.join('') +
    tower(dice, dice.between(20, 50), dice.between(62, 86), dice.between(110, 170)) +
    tower(dice, dice.between(150, 175), dice.between(88, 112), dice.between(175, 232)) +
    tower(dice, dice.between(296, 312), dice.between(58, 74), dice.between(90, 160)) +
    trees.join('') +
    box(0, 262, 400, 38, '#8d99a6') +
    range(7)
      .map((index) => box(14 + index * 60, 280, 30, 3, '#eef1f4'))
      .join('')
  );
}

/** What lies behind and before a house. */
export function street(dice: Dice, ground: string) {
  const [above, below] = dice.pick(skies);
  return (
    shade('sky', above, below) +
    box(0, 0, 400, 300, 'url(#sky)') +
    range(8)
      .map((index) => box(index * 54 - 10, dice.between(20, 90), 46, 200, '#7e98b3', 'opacity=".3"'))
      .join('') +
    box(0, 250, 400, 50, ground) +
    box(0, 250, 400, 5, '#ffffff55')
  );
}

/**
 * Four rooms around one crossing at (`middle`, `low`). The walls stop short of it to leave
 * openings: with 200 and 170, the upright wall is open from 136 to 170 and the level one from 156
 * to 240. Each name goes to the centre of its room, the first to (115, 100). The last white box
 * breaks the outer wall for an entrance.
 */
export function plan(dice: Dice) {
  const middle = dice.between(150, 250);
  const low = dice.between(150, 190);
  const wall = (x1: number, y1: number, x2: number, y2: number) =>
    `<path d="M${x1} ${y1}L${x2} ${y2}" stroke="#4b5866" stroke-width="5"/>`;
  const names: [number, number, string][] = [
    [(30 + middle) / 2, (30 + low) / 2, '开放办公区'],
    [(middle + 370) / 2, (30 + low) / 2, '会议室'],
    [(30 + middle) / 2, (low + 270) / 2, '前台'],
    [(middle + 370) / 2, (low + 270) / 2, '经理室'],
  ];
  return (
    box(0, 0, 400, 300, '#ffffff') +
    box(30, 30, 340, 240, '#f6f8fb', 'stroke="#4b5866" stroke-width="6"') +
    wall(middle, 30, middle, low - 34) +
    wall(middle, low, middle, 270) +
    wall(30, low, middle - 44, low) +
    wall(middle + 40, low, 370, low) +
    names.map(([x, y, name]) => label(x, y, 15, '#5b6875', name)).join('') +
    box(60, 266, 34, 8, '#ffffff')
  );
}
