import type { Point } from '../canvas/projection';
import { chance } from './lines';

/** From one street to the next, in kilometres. */
const BLOCK = 0.3;
/** Every fourth street is a wide one. */
const WIDE = 4;

export type Area = { west: number; east: number; north: number; south: number };

/** Where two streets cross. Streets follow the land and are never quite straight. */
function crossing(column: number, row: number): Point {
  const [x, y] = [column * BLOCK, row * BLOCK];
  return [
    x + 0.8 * Math.sin(y / 2.7) + 0.05 * chance(column, row),
    y + 0.7 * Math.sin(x / 3.3) + 0.05 * chance(row, column),
  ];
}

/** A place inside the block that begins at a crossing. */
function inBlock(column: number, row: number, across: number, down: number): Point {
  const corners = [crossing(column, row), crossing(column + 1, row), crossing(column, row + 1)];
  const [start, right, below] = corners;
  const along = (axis: 0 | 1) =>
    start[axis] + (right[axis] - start[axis]) * across + (below[axis] - start[axis]) * down;
  return [along(0), along(1)];
}

/** Houses in the four quarters of a block, though not in each. */
function housesIn(column: number, row: number) {
  let path = '';
  for (let quarter = 0; quarter < 4; quarter++) {
    const size = 0.24 + 0.08 * chance(column + quarter, row);
    if (chance(column, row + quarter * 3) > 0.5) continue;
    const left = 0.15 + (quarter % 2) * 0.38;
    const top = 0.15 + (quarter > 1 ? 0.38 : 0);
    const corners = [
      [left, top],
      [left + size, top],
      [left + size, top + 0.28],
      [left, top + 0.28],
    ];
    path += 'M' + corners.map(([across, down]) => write(inBlock(column, row, across, down))).join('L') + 'Z';
  }
  return path;
}

const write = ([x, y]: Point) => `${x.toFixed(3)} ${y.toFixed(3)}`;

/** The streets of an area as paths. They are made up, but the same at each visit. */
export function streetsOf({ west, east, north, south }: Area, hasNarrow: boolean, hasHouses: boolean) {
  const paths = { wide: '', narrow: '', houses: '' };
  const first = (edge: number) => (Math.floor(edge / BLOCK / WIDE) - 1) * WIDE;
  const last = (edge: number) => first(edge) + 3 * WIDE;

  function lay(lines: [number, number], places: [number, number], at: typeof crossing) {
    for (let line = lines[0]; line <= lines[1]; line += hasNarrow ? 1 : WIDE) {
      const width = line % WIDE ? 'narrow' : 'wide';
      for (let place = places[0]; place <= places[1]; place++) {
        // Here and there a narrow street ends at a large block.
        const goesOn = place > places[0] && (width === 'wide' || chance(line, place) < 0.6);
        paths[width] += (goesOn ? 'L' : 'M') + write(at(line, place));
      }
    }
  }
  const columns: [number, number] = [first(west), last(east)];
  const rows: [number, number] = [first(north), last(south)];
  lay(columns, rows, crossing);
  lay(rows, columns, (row, column) => crossing(column, row));
  if (!hasHouses) return paths;
  for (let column = columns[0]; column < columns[1]; column++) {
    for (let row = rows[0]; row < rows[1]; row++) paths.houses += housesIn(column, row);
  }
  return paths;
}
