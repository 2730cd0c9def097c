/*
 * Checks how `piecesOf` splits a text around a keyword.
 */
import { piecesOf } from './pieces';

// "T3 Tower" splits at both t's, but everything after the first match is joined again to "3
// Tower".
it.each([
  ['云澜大厦', '大厦', ['云澜', '大厦', '']],
  ['T3 Tower', 't', ['', 'T', '3 Tower']],
  ['A[1]*', '[', ['A', '[', '1]*']],
  ['A*', '*', ['A', '*', '']],
  ['云澜', '', ['云澜']],
  ['云澜', '大厦', ['云澜']],
])('finds in %s the keyword "%s"', (text, keyword, pieces) =>
  expect(piecesOf(text, keyword)).toEqual(pieces),
);

it('finds every occurrence if asked to', () => {
  expect(piecesOf('T3 Tower', 't', true)).toEqual(['', 'T', '3 ', 'T', 'ower']);
});
