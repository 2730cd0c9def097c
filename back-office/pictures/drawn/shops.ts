/*
 * Draws shops from the street and from within, as SVG strings of 400 by 300. Both views fill their
 * shelves with the same helper and take colours from the furniture's lists; the outside also
 * builds on the street of the places. Neither uses a name: the dice decide on the arrangement and,
 * outside, on the word on the sign.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, label, path, polygon, range, round } from './brush.ts';
import { plant, seats, shadowAt, shell, woods } from './furniture.ts';
import { street } from './places.ts';

const names = ['茶', '花', '书', '面', '咖啡', '鲜果'];
const goods = ['#c76b4d', '#e0b457', '#5b8f7b', '#3f6ea8', '#b95f78', '#e9e4da'];
/**
 * Each row takes 28, with its board at 24, and every article is measured upwards from the board,
 * so different heights still stand on it. One article takes 13 with its gap: a width of 216 holds
 * 16.
 */
const shelf = (dice: Dice, x: number, y: number, width: number, rows: number, wood: string) =>
  range(rows)
    .map(
      (row) =>
        range(Math.floor(width / 13))
          .map((index) => {
            const high = dice.between(12, 21);
            return box(x + 3 + index * 13, y + row * 28 + 24 - high, 10, high, dice.pick(goods), 'rx="1.5"');
          })
          .join('') + box(x, y + row * 28 + 24, width, 4, wood),
    )
    .join('');

/** A shop from the street: with an awning, under a broad sign, or at a corner. */
export function shopFront(dice: Dice) {
  const colour = dice.pick(seats);
  const wood = dice.pick(woods);
  // 0 has the awning, 1 a door between two windows, 2 a sign of wood and no awning. The last two
  // get a thin shadow under the sign instead.
  const kind = dice.between(0, 2);
  const name = dice.pick(names);
  // Ten strips of 28 reach from 60 to 340 and alternate between the shop's colour and white. They
  // are drawn after the windows and so hang over their upper edge.
  const awning = range(10).map((index) =>
    path(`M${60 + index * 28} 112h28l-2 30a12 9 0 0 1-24 0z`, index % 2 ? '#ffffff' : colour),
  );
  // Built from inside to outside: the lit room, the goods, then the half-transparent pane with its
  // frame, and a gleam on top. The shelf must come before the pane to look as if it stood behind
  // it.
  const glass = (x: number, width: number) =>
    box(x, 132, width, 106, '#fff1cd') +
    shelf(dice, x + 8, 146, width - 16, 3, wood) +
    box(x, 132, width, 106, '#bfe0f533', 'stroke="#3a434c" stroke-width="4"') +
    polygon(`${x + 12},132 ${x + 32},132 ${x + 8},238 ${x + 2},238 ${x + 2},170`, '#ffffff44');
  const door = (x: number) =>
    box(x, 132, 52, 120, '#fff1cd', 'stroke="#3a434c" stroke-width="4"') + box(x + 40, 186, 4, 20, '#3a434c');
  return (
    street(dice, '#b9bec4') +
    box(44, 36, 312, 216, kind === 1 ? '#e8dfd2' : '#d9dde1') +
    range(4)
      .map((index) => box(66 + index * 74, 46, 44, 22, '#9dbcd6'))
      .join('') +
    box(54, 78, 292, 36, kind === 2 ? wood : colour, 'rx="3"') +
    label(200, 97, 23, '#ffffff', name, 'font-weight="bold" letter-spacing="6"') +
    (kind === 1 ? glass(64, 110) + door(176) + glass(230, 106) : glass(64, 196) + door(276)) +
    (kind === 0 ? awning.join('') : box(54, 114, 292, 5, '#00000030')) +
    plant(kind === 1 ? 336 : 250, 262, 30) +
    plant(62, 262, 30)
  );
}

/** Shelves and a till, or a counter with tables. */
export function shopInside(dice: Dice) {
  const wood = dice.pick(woods);
  const colour = dice.pick(seats);
  // Decides on the floor, the furniture and the rows of shelves. Two rows end at y = 120, just
  // above the machine on the counter, and four end at 176, just above the screen on the till.
  const isCafe = dice.chance(0.5);
  // Everything is a share of `size` measured from `foot`, so the table keeps its form at any size.
  // The seats are centred 0.95 of the size from the middle, outside the top's radius of 0.7.
  const table = (x: number, foot: number, size: number) =>
    shadowAt(x, foot, size) +
    box(x - size * 0.05, foot - size * 0.8, size * 0.1, size * 0.8, '#59636d') +
    round(x, foot - size * 0.85, size * 0.7, size * 0.18, wood) +
    [-1, 1]
      .map((side) =>
        box(x + side * size * 0.95 - size * 0.2, foot - size * 0.5, size * 0.4, size * 0.5, colour, 'rx="3"'),
      )
      .join('');
  const till =
    shadowAt(200, 268, 96) +
    box(120, 214, 160, 52, colour) +
    box(120, 214, 160, 52, '#ffffff22') +
    box(112, 206, 176, 9, wood, 'rx="2"') +
    box(224, 182, 34, 24, '#2f3a45', 'rx="2"');
  const counter =
    box(96, 150, 208, 40, colour) +
    box(90, 144, 220, 8, wood, 'rx="2"') +
    box(120, 122, 34, 22, '#59636d', 'rx="3"') +
    range(5)
      .map((index) => round(190 + index * 20, 140, 7, 5, dice.pick(goods)))
      .join('');
  return (
    shell(dice, isCafe ? dice.pick(woods) : '#d8d5cf') +
    shelf(dice, 92, 64, 216, isCafe ? 2 : 4, wood) +
    [120, 200, 280]
      .map((x) => box(x - 1, 0, 2, 34, '#59636d') + path(`M${x - 14} 46l8-14h12l8 14z`, '#e0b457'))
      .join('') +
    (isCafe ? counter + table(96, 270, 46) + table(300, 270, 46) : till + plant(346, 258, 48))
  );
}
