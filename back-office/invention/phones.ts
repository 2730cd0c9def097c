import type { Dice } from './dice.ts';

const beginnings = [
  '134',
  '135',
  '136',
  '137',
  '139',
  '150',
  '158',
  '159',
  '176',
  '182',
  '186',
  '188',
  '189',
];

/** A mobile number that begins like no broker's. */
export const inventedPhone = ({ pick, between }: Dice) => pick(beginnings) + between(10_000_000, 99_999_999);

/** A landline, in Shenzhen without another area code. */
export const inventedLandline = ({ between }: Dice, areaCode = '0755') =>
  `${areaCode}-8${between(2_000_000, 9_999_999)}`;
