/*
 * Draws a factory from outside and a hall from inside. In both, one throw of the dice chooses
 * among three kinds, and `stripe` gives matching parts a common colour. The pieces are small
 * functions that return SVG text, and the final expression joins them from back to front. Changing
 * the order of the throws would change the pictures that the same dice give.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, path, polygon, range, round } from './brush.ts';
import { lamps, seats, shadowAt, shell } from './furniture.ts';
import { street } from './places.ts';

/** A factory from its yard, under a saddle roof, a saw-tooth one or a flat one. */
export function factory(dice: Dice) {
  const wall = dice.pick(['#d7dde2', '#cfd8dc', '#e2dccf', '#e6e1da']);
  const stripe = dice.pick(seats);
  // Used as an index into `roofs`, so the limits must match its length. Kind 2, the flat roof,
  // also gets a second row of windows.
  const kind = dice.between(0, 2);
  // All three are built though one is used, which costs no throws. The five teeth are 68 wide
  // each, which makes 340, the width of the wall.
  const roofs = [
    path('M30 112l170-40 170 40z', '#aab4bd'),
    range(5)
      .map((index) => path(`M${30 + index * 68} 112v-34l68 34z`, '#aab4bd'))
      .join(''),
    box(30, 66, 340, 48, wall) + box(24, 60, 352, 8, '#aab4bd'),
  ];
  const windows = (y: number) =>
    range(8)
      .map((index) => box(46 + index * 40, y, 28, 18, '#9dbcd6'))
      .join('');
  // Starts at 176 and is 76 high, so it ends at 252, where the wall does.
  const gate = (x: number) =>
    box(x, 176, 62, 76, '#8d99a4') +
    range(8)
      .map((index) => box(x, 180 + index * 9, 62, 2, '#00000020'))
      .join('');
  const gates = dice.pick([
    [54, 140, 284],
    [70, 268],
    [46, 126, 206, 286],
  ]);
  // Body and cab reach from x = 210 to 288. Moved by -170 to 70 they stay between 40 and 358,
  // inside the picture.
  const lorry =
    shadowAt(246, 276, 50) +
    box(210, 232, 50, 34, '#ffffff', 'rx="3"') +
    path('M260 240h18l10 14v12h-28z', stripe) +
    [226, 274].map((x) => round(x, 268, 8, 8, '#2f3741')).join('');
  // The wall covers the lower edge of the roof, and stripe, windows and gates need the wall behind
  // them. The lorry comes last because it stands in front.
  return (
    street(dice, '#a9adb1') +
    roofs[kind] +
    box(30, 112, 340, 140, wall) +
    box(30, 124, 340, 10, stripe) +
    windows(144) +
    (kind === 2 ? windows(84) : '') +
    gates.map(gate).join('') +
    `<g transform="translate(${dice.between(-170, 70)})">${lorry}</g>`
  );
}

/** An empty hall, one with racks, or one with machines. */
export function hall(dice: Dice) {
  // 0 leaves the hall empty, 1 puts in racks and 2 machines.
  const kind = dice.between(0, 2);
  const stripe = dice.pick(seats);
  const beams = range(5).map((index) => {
    // Each beam hangs 15 lower and starts 19.5 further in than the one before. The fifth runs from
    // 78 to 322, as wide as the back wall.
    const away = index * 15;
    return polygon(
      `${away * 1.3},${away} ${400 - away * 1.3},${away} ${394 - away * 1.3},${away + 4} ${6 + away * 1.3},${away + 4}`,
      '#8f9aa5',
    );
  });
  const columns = [0, 1, 2].flatMap((index) => {
    // Columns get shorter and thinner towards the back. The third stands at x = 74, from 50 to
    // 204, and is 6 wide.
    const [x, top, foot, width] = [14 + index * 30, 22 + index * 14, 276 - index * 36, 12 - index * 3];
    // The width is taken off as well, because a box starts at its left edge: the partner of 74
    // stands at 400 - 74 - 6 = 320.
    return [x, 400 - x - width].map((at) => box(at, top, width, foot - top, '#7c8893'));
  });
  // Three shelves with three cartons each. At foot 288 and size 100 the lowest cartons reach from
  // 258 to 282, just where their shelf begins. Each carton picks its own colour, so a rack takes
  // nine picks.
  const rack = (x: number, foot: number, size: number) =>
    shadowAt(x, foot, size * 0.6) +
    range(3)
      .map(
        (row) =>
          range(3)
            .map((index) =>
              box(
                x - size * 0.46 + index * size * 0.32,
                foot - size * (0.3 + row * 0.4),
                size * 0.26,
                size * 0.24,
                dice.pick(['#c9a877', '#b98d5e', '#d4bb94']),
              ),
            )
            .join('') + box(x - size * 0.5, foot - size * (0.06 + row * 0.4), size, size * 0.05, stripe),
      )
      .join('') +
    [-0.5, 0.46]
      .map((side) => box(x + size * side, foot - size * 1.15, size * 0.05, size * 1.15, '#4d5a66'))
      .join('');
  // Uses no dice, so the machines in a hall differ only in place and size.
  const machine = (x: number, foot: number, size: number) =>
    shadowAt(x, foot, size * 0.7) +
    box(x - size * 0.6, foot - size * 0.6, size * 1.2, size * 0.6, '#dfe4e8', 'rx="3"') +
    box(x - size * 0.6, foot - size * 0.2, size * 1.2, size * 0.08, stripe) +
    box(x - size * 0.3, foot - size * 0.95, size * 0.5, size * 0.36, '#c3cbd2', 'rx="2"') +
    box(x + size * 0.28, foot - size * 0.5, size * 0.22, size * 0.18, '#9cc3e6');
  // The ceiling is painted again in grey over the white one from `shell`, so it has to follow it.
  // Racks and machines come last, the small far pair before the large near one.
  return (
    shell(dice, '#b4bcc0', '#dfe3e6') +
    polygon('0,0 400,0 322,54 78,54', '#c3cbd2') +
    range(6)
      .map((index) => box(92 + index * 37, 66, 30, 24, '#cfe6f7'))
      .join('') +
    box(150, 112, 100, 76, '#9aa6b1') +
    range(8)
      .map((index) => box(150, 116 + index * 9, 100, 2, '#00000018'))
      .join('') +
    beams.join('') +
    columns.join('') +
    lamps([140, 260], 30) +
    polygon('192,188 208,188 232,300 168,300', '#f0cf5f66') +
    (kind === 1 ? rack(104, 224, 60) + rack(296, 224, 60) + rack(74, 288, 100) + rack(326, 288, 100) : '') +
    (kind === 2
      ? machine(118, 216, 40) + machine(282, 216, 40) + machine(88, 280, 76) + machine(312, 280, 76)
      : '')
  );
}
