/*
 * Draws a car park and a washroom by joining shapes from back to front on the room that `shell`
 * lays down. The dice choose colours, while positions are fixed.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, label, path, round } from './brush.ts';
import { lamps, plant, seats, shadowAt, shell } from './furniture.ts';

/** Cars between the columns under a building. */
export function carPark(dice: Dice) {
  // Drawn around x = 0 with the wheels ending at y = 0, so that moving it to `foot` sets it on the
  // floor at any size. The body is 96 wide: 48 at size 0.5, and about 125 at 1.3.
  const car = (x: number, foot: number, size: number) => {
    const colour = dice.pick([...seats, '#f4f6f8', '#b9c2ca']);
    return (
      `<g transform="translate(${x} ${foot}) scale(${size})">` +
      shadowAt(0, 0, 60) +
      [-44, 28].map((side) => box(side, -18, 16, 18, '#2f3741')).join('') +
      path('M-30-72h60l14 32h-88z', colour) +
      path('M-25-66h50l11 24h-72z', '#3c4a58') +
      box(-48, -43, 96, 32, colour, 'rx="8"') +
      [-43, 25].map((side) => box(side, -35, 18, 9, '#fff3c4', 'rx="3"')).join('') +
      '</g>'
    );
  };
  // The small far cars come before the lane marking and the large near ones, so nearer things
  // cover farther ones. Each car picks its own colour.
  return (
    shell(dice, '#98a1a8', '#d5dade') +
    lamps([130, 270], 30) +
    [86, 300].map((x) => box(x, 54, 14, 142, '#aeb7be') + box(x, 156, 14, 40, '#f0cf5f')).join('') +
    box(183, 72, 34, 34, '#376dea', 'rx="4"') +
    label(200, 90, 26, '#ffffff', 'P') +
    [140, 200, 260].map((x) => car(x, 202, 0.5)).join('') +
    path('M197 300l1-70h4l1 70z', '#ffffff') +
    [92, 308].map((x) => car(x, 282, 1.3)).join('')
  );
}

/** Basins under a mirror, beside two doors with their signs. */
export function washroom(dice: Dice) {
  const colour = dice.pick(seats);
  // `body` continues the sign's outline from a point just under its round head, so it has to be a
  // relative path.
  const door = (x: number, body: string) =>
    box(x, 74, 44, 112, '#ffffff') +
    box(x + 36, 130, 3, 12, '#8c959e') +
    round(x + 20, 96, 5, 5, colour) +
    path(`M${x + 20} 103${body}z`, colour);
  const basin = (x: number) => box(x - 2, 134, 4, 22, '#8c959e') + round(x, 158, 22, 6, '#ffffff');
  // The counter has to follow the basins: they reach down to y = 164 and it starts at 161, which
  // hides their lower edge.
  return (
    shell(dice, '#bcc6cc', '#dfe7ea') +
    door(88, 'h7v18h-3v16h-8v-16h-3v-18z') +
    door(138, 'l10 22h-5v12h-10v-12h-5z') +
    lamps([135, 254], 30) +
    box(196, 74, 116, 52, '#cfe6f7', 'stroke="#ffffff" stroke-width="4"') +
    [226, 282].map(basin).join('') +
    shadowAt(254, 208, 70) +
    box(190, 161, 128, 8, '#f7f9fa') +
    box(194, 169, 120, 38, colour) +
    plant(52, 262, 56)
  );
}
