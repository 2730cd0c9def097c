/*
 * Checks the tile counts for a narrow and a wide window.
 */
import { tilesFor } from './Watermark';

// 375 / 190 is below 3: cells shrink to 172, and floor(750 / 172) gives 4.
it.each([
  [190, 70, { width: 375, height: 812 }, { cellWidth: 172, cells: 4, rows: 11 }],
  [160, 100, { width: 500, height: 812 }, { cellWidth: 160, cells: 3, rows: 8 }],
])('fits cells of %i by %i into %o', (width, height, window, tiles) => {
  expect(tilesFor(width, height, window)).toEqual(tiles);
});
