import type { Dice } from '../../invention/dice.ts';
import { box, label } from './brush.ts';
import { openSpace } from './offices.ts';

/** Shows an owner's name and phone number, which photos must not. */
const withNumber = (dice: Dice) =>
  openSpace(dice) +
  box(132, 92, 136, 56, '#ffffff', 'stroke="#c0392b" stroke-width="2"') +
  label(200, 110, 15, '#c0392b', '招租 林先生', 'font-weight="bold"') +
  label(200, 132, 17, '#c0392b', '138 0000 0000', 'font-weight="bold"');

const tiltedAndBlurred = (dice: Dice) =>
  box(0, 0, 400, 300, '#dcd7cf') +
  '<filter id="blur"><feGaussianBlur stdDeviation="3.2"/></filter>' +
  `<g transform="rotate(-13 200 150) scale(1.3) translate(-46 -34)" filter="url(#blur)">${openSpace(dice)}</g>`;

const badlyLit = (dice: Dice) =>
  openSpace(dice) +
  box(0, 0, 200, 300, '#0b0f14', 'opacity=".82"') +
  box(200, 0, 200, 300, '#ffffff', 'opacity=".8"');

/** Bad examples for surveyors, by the file names on the platform's web host. */
export const faultyPhotos: Record<string, (dice: Dice) => string> = {
  'office1.png': withNumber,
  'office2.png': tiltedAndBlurred,
  'office3.png': badlyLit,
};
