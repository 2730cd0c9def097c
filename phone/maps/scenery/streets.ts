import type { Point } from '../geometry/projection.ts';
import { chance, write } from './lines.ts';

/** Kilometres between two streets. */
const BLOCK = 0.3;
/** Every fourth street is a wide one. */
const WIDE = 4;
/** How far a crossing may be from its place in the grid, in kilometres. */
const STRAY = 0.9;

type Area = { west: number; east: number; north: number; south: number };

/** Where two streets cross. The grid is bent a little, because real streets aren't quite straight. */
function crossing(column: number, row: number): Point {
  const [x, y] = [column * BLOCK, row * BLOCK];
  return [
    x + 0.8 * Math.sin(y / 2.7) + 0.05 * chance(column, row),
    y + 0.7 * Math.sin(x / 3.3) + 0.05 * chance(row, column),
  ];
}

/** Up to four houses, one in each quarter of the block. */
function housesIn(column: number, row: number) {
  const [x, y] = crossing(column, row);
  const [rightX, rightY] = crossing(column + 1, row);
  const [belowX, belowY] = crossing(column, row + 1);
  const at = (across: number, down: number) =>
    write([x + (rightX - x) * across + (belowX - x) * down, y + (rightY - y) * across + (belowY - y) * down]);

  let path = '';
  for (let quarter = 0; quarter < 4; quarter++) {
    if (chance(column, row + quarter * 3) > 0.5) continue;
    const left = 0.15 + (quarter % 2) * 0.38;
    const top = 0.15 + (quarter > 1 ? 0.38 : 0);
    const right = left + 0.24 + 0.08 * chance(column + quarter, row);
    const bottom = top + 0.28;
    path += `M${at(left, top)}L${at(right, top)}L${at(right, bottom)}L${at(left, bottom)}Z`;
  }
  return path;
}

/** Invents the streets of an area. The same area always gets the same ones. */
export function streetsOf({ west, east, north, south }: Area, hasNarrow: boolean, hasHouses: boolean) {
  const [left, right] = [Math.floor((west - STRAY) / BLOCK), Math.ceil((east + STRAY) / BLOCK)];
  const [top, bottom] = [Math.floor((north - STRAY) / BLOCK), Math.ceil((south + STRAY) / BLOCK)];
  const paths = { wide: '', narrow: '', houses: '' };

  function lay(from: number, to: number, start: number, end: number, at: typeof crossing) {
    for (let line = from; line <= to; line++) {
      const width = line % WIDE ? 'narrow' : 'wide';
      if (width === 'narrow' && !hasNarrow) continue;
      let path = '';
      for (let place = start; place <= end; place++) {
        // Some narrow streets have gaps, where blocks are larger.
        const goesOn = path && (width === 'wide' || chance(line, place) < 0.6);
        path += (goesOn ? 'L' : 'M') + write(at(line, place));
      }
      paths[width] += path;
    }
  }
  lay(left, right, top, bottom, crossing);
  lay(top, bottom, left, right, (row, column) => crossing(column, row));

  for (let column = left; hasHouses && column < right; column++) {
    for (let row = top; row < bottom; row++) paths.houses += housesIn(column, row);
  }
  return paths;
}
