/*
 * Compares the generated table of icon characters and the font with glyphs.json, so that a change
 * to one without the others fails.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { iconGlyphs } from '../../core/theme/iconGlyphs';
import glyphs from './glyphs.json';

/** The characters a font draws, from the ranges (first, last, glyph) in its character map. */
function drawnBy(font: Buffer) {
  // Finds the entry of the `cmap` table by its tag; the table's offset stands 8 bytes after it.
  const map = font.readUInt32BE(font.indexOf('cmap') + 8);
  // Takes the second subtable of the map.
  const ranges = map + font.readUInt32BE(map + 16);
  return Array.from({ length: font.readUInt32BE(ranges + 12) }, (_, index) => {
    const range = ranges + 16 + index * 12;
    const first = font.readUInt32BE(range);
    return Array.from(
      { length: font.readUInt32BE(range + 4) - first + 1 },
      (_character, step) => first + step,
    );
  }).flat();
}

it('is up to date with the table of glyphs', () => {
  const codes = Object.values(glyphs).map(([code]) => parseInt(code, 16));
  // No two names may share a code.
  expect(new Set(codes).size).toBe(codes.length);
  expect(Object.keys(iconGlyphs)).toEqual(Object.keys(glyphs));
  expect(Object.values(iconGlyphs)).toEqual(codes.map((code) => String.fromCharCode(code)));
  // The font may draw more characters than the table names, but not fewer.
  expect(drawnBy(readFileSync(join(__dirname, '../iconfont.ttf')))).toEqual(expect.arrayContaining(codes));
});
