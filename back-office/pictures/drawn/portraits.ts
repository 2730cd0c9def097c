/*
 * Draws a person from the chest up as an SVG string of 300 by 300. The dice pick the background,
 * skin, suit and tie, and the name decides between two sets of hair and whether there is a tie.
 * The figure is composed of fixed paths in coordinates of its own, which a group then scales and
 * moves into the picture.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, shade } from './brush.ts';

const rooms = [
  ['#dfe7f2', '#b9c8de'],
  ['#e9e4dc', '#cdbfae'],
  ['#dcebe8', '#aecbc5'],
];
const suits = ['#24324e', '#3b3f4a', '#1f3d3a', '#4a3350'];
const ties = ['#c9a24b', '#b4434a', '#4f7fc9'];
const skins = ['#f3cdb0', '#eec1a0', '#f7d8c1'];

const HAIR = '#2b2422';

/**
 * The three hair shapes fit the head's ellipse around (150, 132), so they have to change together
 * with it. This one and the fringe go over the face, the long hair goes behind the whole body.
 */
const shortHair = `<path fill="${HAIR}" d="M96 124C90 70 118 44 152 44c36 0 60 24 54 80-4-14-8-24-14-34-22 4-52 2-72-10-8 10-18 24-24 44z"/>`;
const longHair = `<path fill="${HAIR}" d="M92 196C76 84 104 40 150 40s76 44 58 156c-10 8-24 10-36 6h-44c-12 4-26 2-36-6z"/>`;
const fringe = `<path fill="${HAIR}" d="M98 122c0-42 24-66 54-66 32 0 52 24 50 66-6-22-20-34-40-42-14 18-40 28-64 42z"/>`;

/** A broker in a suit, in front of an office. The name begins with 女 for a woman. */
export function portrait(dice: Dice, name: string) {
  const [light, dark] = dice.pick(rooms);
  const skin = dice.pick(skins);
  const suit = dice.pick(suits);
  // Only the very first character counts, so anything put before it in the name changes the
  // figure.
  const isWoman = name.startsWith('女');
  // The tie is picked for men only. As it is the last use of the dice, this doesn't affect another
  // choice. The jacket's fronts are drawn after it and cover what is too wide.
  const tie = isWoman ? '' : `<path fill="${dice.pick(ties)}" d="M143 228h14l4 11-6 8 9 80h-28l9-80-6-8z"/>`;
  const window =
    box(196, 0, 74, 190, '#ffffff', 'opacity=".35"') + box(30, 0, 50, 190, '#ffffff', 'opacity=".25"');
  return (
    shade('room', light, dark) +
    box(0, 0, 300, 300, 'url(#room)') +
    window +
    '<g transform="translate(30 6) scale(.8)">' +
    (isWoman ? longHair : '') +
    `<path fill="${suit}" d="M14 380c0-110 44-142 102-158h68c58 16 102 48 102 158z"/>` +
    `<path fill="#fff" d="M112 222l38 84 38-84-16-10h-44z"/>` +
    tie +
    `<path fill="${skin}" d="M128 180h44v38c-8 16-36 16-44 0z"/>` +
    `<path fill="#000" opacity=".08" d="M128 188c14 14 30 14 44 0v14c-14 12-30 12-44 0z"/>` +
    `<path fill="${suit}" d="M112 220l38 100v60h-50l-22-146zM188 220l-38 100v60h50l22-146z"/>` +
    `<ellipse cx="150" cy="132" rx="47" ry="59" fill="${skin}"/>` +
    (isWoman ? fringe : shortHair) +
    `<g fill="${HAIR}"><ellipse cx="131" cy="134" rx="4.4" ry="5"/><ellipse cx="169" cy="134" rx="4.4" ry="5"/></g>` +
    `<g fill="none" stroke="${HAIR}" stroke-width="3.4" stroke-linecap="round"><path d="M121 121q10-6 19-1M160 120q10-5 19 1"/></g>` +
    `<path d="M135 163q15 14 30 0" fill="#fff" stroke="#b5655a" stroke-width="2.6" stroke-linejoin="round"/>` +
    `<path d="M150 138q5 10-2 13" fill="none" stroke="#000" stroke-opacity=".16" stroke-width="2.6" stroke-linecap="round"/>` +
    '</g>'
  );
}
