/*
 * Checks which font `namedFont` chooses, given a style and whether the text lies inside another
 * one.
 */
import { namedFont } from './namedFont';

it.each([
  ['an icon', { fontFamily: 'iconfont', fontWeight: 'normal' }, false, undefined],
  ['a text whose own font is still loading', { fontFamily: undefined }, false, 'sans-serif'],
  ['a title', [{ fontWeight: '600' }], false, 'sans-serif bold'],
  ['a part of a text', { color: 'red' }, true, undefined],
  ['a heavier part', { fontWeight: '500' }, true, 'sans-serif-medium'],
  ['a lighter part of a title', { fontWeight: 'normal' }, true, 'sans-serif normal'],
] as const)('chooses the font of %s', (_, style, isInText, expected) => {
  const font = namedFont(style, isInText);
  // Family and weight are joined by a space and a missing weight is left out; without a font,
  // undefined itself is compared.
  expect(font && [font.fontFamily, font.fontWeight].filter(Boolean).join(' ')).toBe(expected);
});
