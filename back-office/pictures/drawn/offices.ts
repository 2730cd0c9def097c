/*
 * Draws the rooms of an office as strings of SVG shapes on an area 400 wide and 300 high. Later
 * shapes cover earlier ones in SVG, so each function joins its pieces from back to front: the
 * shell, then what is on the wall, then the furniture, with the nearest last. In three of the
 * rooms the name decides the arrangement, while the dice choose colours and leave the rest to the
 * furniture.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, path, polygon, range, round } from './brush.ts';
import { carpets, chair, desk, lamps, plant, seats, shadowAt, shell, view, woods } from './furniture.ts';

/** One of three. The photos of a house are numbered, and those of rooms beside each other shall differ. */
const arrangementOf = (name: string) => [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3;

/** Rows of desks under a row of windows, with a glass wall, or with green between them. */
export function openSpace(dice: Dice, name = '') {
  const colour = dice.pick(seats);
  // The code of "0" is 48, a multiple of 3, so the sum of the digits' codes has the same remainder
  // as the number itself. Consecutive numbers with the same ending therefore differ even across a
  // carry: "12.jpg" adds up to 466 and gives 1, "13.jpg" gives 2. An empty name gives 0.
  const kind = arrangementOf(name);
  const top = kind === 1 ? dice.pick(woods) : '#fbf9f5';
  // Spreads the desks evenly about x = 200. Four of size 30 are 52.5 apart, at 121.25, 173.75,
  // 226.25 and 278.75. Rows nearer to the viewer have a greater foot and size, and must be added
  // after those behind them.
  const row = (foot: number, size: number, count: number) =>
    range(count)
      .map((index) => desk(200 + (index - (count - 1) / 2) * size * 1.75, foot, size, colour, top))
      .join('');
  const between = box(70, 196, 260, 12, '#6fa173', 'rx="6"') + box(70, 206, 260, 5, '#e9e4da');
  return (
    shell(dice, dice.pick(carpets)) +
    view(dice, 96, 74, 208, 84, kind === 2 ? 3 : 5) +
    lamps([120, 200, 280], 20) +
    lamps([140, 200, 260], 40) +
    row(204, 30, 4) +
    (kind === 1 ? row(232, 44, 4) : '') +
    (kind === 2 ? between : '') +
    (kind === 1 ? row(292, 84, 2) : row(274, 66, 3)) +
    (kind === 0 ? plant(372, 262, 44) : '')
  );
}

/** One broad desk, with shelves, a sofa or a wide window. */
export function privateOffice(dice: Dice, name: string) {
  const wood = dice.pick(woods);
  const colour = dice.pick(seats);
  const kind = arrangementOf(name);
  // Two rows of nine books. What `index % 3` adds to the top it takes from the height, so the
  // books of a row end on one line: 78 + 22 and 82 + 18 are both 100. They are picked for all
  // three arrangements, so the number of dice calls before the shell doesn't depend on the kind.
  const books = range(18).map((index) =>
    box(
      94 + (index % 9) * 8,
      78 + Math.floor(index / 9) * 34 + (index % 3) * 2,
      6,
      22 - (index % 3) * 2,
      dice.pick(['#c76b4d', '#3f6ea8', '#e0b457', '#5b8f7b', '#8d94a0']),
    ),
  );
  const shelves =
    box(88, 70, 84, 112, wood) +
    box(92, 74, 76, 30, '#ffffff55') +
    box(92, 108, 76, 30, '#ffffff55') +
    box(92, 142, 76, 36, '#ffffff33') +
    books.join('');
  // The dark strip is wider and reaches lower than the seat drawn over it, which leaves a shaded
  // edge of 4 at the sides and the foot.
  const sofa =
    shadowAt(74, 266, 74) +
    box(6, 196, 128, 44, colour, 'rx="10"') +
    box(0, 222, 142, 34, '#00000026', 'rx="9"') +
    box(4, 220, 134, 32, colour, 'rx="9"');
  return (
    shell(dice, dice.pick(woods)) +
    (kind === 0
      ? shelves + view(dice, 190, 72, 116, 90, 3)
      : view(dice, 92, 66, 216, 104, kind === 1 ? 4 : 2)) +
    lamps([150, 250], 28) +
    (kind === 1 ? sofa : plant(54, 250, 56)) +
    shadowAt(246, 262, 104) +
    chair(246, 226, 46, '#2f3741') +
    box(226, 172, 40, 25, '#2f3a45', 'rx="2"') +
    box(152, 200, 188, 9, wood, 'rx="2"') +
    box(160, 209, 172, 52, wood) +
    box(160, 209, 172, 52, '#0000001f') +
    box(168, 215, 50, 40, '#ffffff18') +
    box(176, 190, 34, 10, '#ffffff', 'rx="1"')
  );
}

/** A long table, a round one, or one in front of a screen. */
export function meetingRoom(dice: Dice, name: string) {
  const colour = dice.pick(seats);
  const wood = dice.pick(woods);
  const kind = arrangementOf(name);
  // Arrangements 0 and 1 have this screen, 2 has a window in its place. The round table belongs to
  // 1 alone, so 0 and 2 share the long one.
  const screen =
    box(130, 74, 140, 78, '#2b333d', 'rx="3"') +
    box(135, 79, 130, 68, '#d9e8f6') +
    path('M150 132l24-22 20 12 30-30 26 18v30h-100z', '#8fb6dc');
  const backRow = [120, 160, 240, 280].map((x) => chair(x, 206, 26, colour)).join('');
  const aroundRound =
    shadowAt(200, 268, 110) +
    [128, 200, 272].map((x) => chair(x, 214, 36, colour)).join('') +
    box(192, 226, 16, 38, '#8a929a') +
    round(200, 226, 96, 26, wood) +
    round(200, 222, 96, 26, '#ffffff30') +
    [150, 250].map((x) => chair(x, 288, 52, colour)).join('');
  // The far chairs come before the table, which hides their lower part, and the near ones after
  // it. The top widens from 120 at the back to 236 in front to give depth.
  const aroundLong =
    backRow +
    [92, 308].map((x) => chair(x, 252, 44, colour)).join('') +
    polygon('140,196 260,196 318,268 82,268', wood) +
    polygon('82,268 318,268 318,276 82,276', '#00000040') +
    polygon('150,200 250,200 262,214 138,214', '#ffffff26') +
    [150, 250].map((x) => chair(x, 298, 56, colour)).join('');
  return (
    shell(dice, dice.pick(carpets)) +
    (kind === 2 ? view(dice, 92, 66, 216, 100, 4) : screen) +
    lamps([200], 26) +
    lamps([200], 42) +
    (kind === 1 ? aroundRound : aroundLong)
  );
}

/** A counter with the name of the firm behind it. */
export function reception(dice: Dice) {
  const wood = dice.pick(woods);
  const colour = dice.pick(seats);
  // Used as a yes or no: 1 gives a coloured wall, a wooden counter and the sofa, 0 a wooden wall,
  // a pale counter and a large plant. The name isn't used here.
  const kind = dice.between(0, 1);
  const slats = range(24).map((index) => box(84 + index * 10, 58, 5, 126, '#00000014'));
  const sign =
    round(200, 104, 15, 15, '#ffffff') +
    round(200, 104, 8, 8, colour) +
    box(166, 128, 68, 7, '#ffffff', 'rx="3"');
  const sofa =
    shadowAt(340, 264, 60) +
    box(290, 204, 104, 34, colour, 'rx="9"') +
    box(284, 228, 116, 28, colour, 'rx="8"') +
    box(284, 228, 116, 28, '#00000018', 'rx="8"');
  return (
    shell(dice, kind ? '#d8d4cc' : dice.pick(woods)) +
    box(78, 54, 244, 130, kind ? colour : wood) +
    slats.join('') +
    sign +
    lamps([140, 260], 26) +
    shadowAt(190, 258, 130) +
    box(84, 196, 200, 10, '#ffffff', 'rx="2"') +
    box(90, 206, 188, 50, kind ? wood : '#f4f1ec') +
    box(90, 206, 188, 50, '#0000000d') +
    box(90, 236, 188, 3, '#fff3c4') +
    box(206, 176, 34, 21, '#2f3a45', 'rx="2"') +
    plant(108, 198, 22) +
    (kind ? sofa : plant(346, 266, 62))
  );
}

/** Tells of what has no drawing of its own: corridors and lifts. */
export function corridor(dice: Dice) {
  // A door in the side wall, seen at an angle: its far edge is shorter than the near one. With the
  // values below, the near edge runs from 62 to 272 and the far one from 79 to 241.4.
  const door = (x: number, width: number, top: number, foot: number) =>
    polygon(
      `${x},${top} ${x + width},${top + width * 0.5} ${x + width},${foot - width * 0.9} ${x},${foot}`,
      '#9db1c4',
    );
  return (
    shell(dice, dice.pick(['#cfccc6', '#bfc4c8', '#d9cfbf'])) +
    box(126, 84, 66, 100, '#b8c0c8') +
    box(158, 84, 2, 100, '#8c959e') +
    box(208, 84, 66, 100, '#b8c0c8') +
    box(240, 84, 2, 100, '#8c959e') +
    box(196, 120, 8, 14, '#3b434c', 'rx="2"') +
    door(18, 34, 62, 272) +
    lamps([200], 16) +
    lamps([200], 32) +
    lamps([200], 44) +
    plant(322, 226, 34)
  );
}

/** Any room of an office. */
export const room = (dice: Dice, name: string) =>
  dice.pick([openSpace, privateOffice, meetingRoom, reception])(dice, name);
