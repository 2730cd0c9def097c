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

function tower(dice: Dice, x: number, width: number, height: number) {
  const [wall, glass] = dice.pick(facades);
  const columns = Math.floor((width - 10) / 12);
  const rows = Math.floor((height - 16) / 14);
  const top = 262 - height;
  const windows = range(rows * columns).map((index) => {
    const light = dice.chance(0.12) ? '#fff3c4' : glass;
    return box(x + 7 + (index % columns) * 12, top + 10 + Math.floor(index / columns) * 14, 8, 9, light);
  });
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

const floors = ['#c9b08d', '#b8bfc6', '#a98f73', '#cfcabf'];
const chairs = ['#4a6fa5', '#3f4a56', '#c7764d', '#5d8a78'];

function desk(dice: Dice, x: number, y: number, scale: number) {
  const chair = dice.pick(chairs);
  const screen = box(x + 14 * scale, y - 18 * scale, 24 * scale, 15 * scale, '#2f3a45', 'rx="1.5"');
  const top = box(x, y, 56 * scale, 5 * scale, '#f4f1ec');
  const legs =
    box(x + 3 * scale, y + 5 * scale, 3 * scale, 22 * scale, '#9aa3ab') +
    box(x + 50 * scale, y + 5 * scale, 3 * scale, 22 * scale, '#9aa3ab');
  const seat = box(x + 18 * scale, y + 9 * scale, 20 * scale, 17 * scale, chair, `rx="${4 * scale}"`);
  return screen + top + legs + seat;
}

export function room(dice: Dice) {
  const [above, below] = dice.pick(skies);
  const panes = range(4).map((index) => box(98 + index * 52, 78, 48, 84, 'url(#view)'));
  const lamps = range(3).map((index) =>
    box(110 + index * 68, 30 + (index % 2) * 4, 44, 5, '#ffffff', 'rx="2"'),
  );
  const near = range(3).map((index) => desk(dice, 34 + index * 122, 218, 1.55));
  const far = range(4).map((index) => desk(dice, 96 + index * 54, 180, 0.75));
  return (
    shade('view', above, below) +
    box(0, 0, 400, 300, '#f3f1ed') +
    polygon('0,0 400,0 320,56 80,56', '#fbfaf8') +
    polygon('0,0 80,56 80,186 0,300', '#e4e0d9') +
    polygon('400,0 320,56 320,186 400,300', '#dcd7cf') +
    polygon('80,186 320,186 400,300 0,300', dice.pick(floors)) +
    [...panes, ...lamps, ...far, ...near].join('')
  );
}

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
