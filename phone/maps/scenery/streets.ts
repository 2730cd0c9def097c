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

const write = ([x, y]: Point) => `${x.toFixed(3)} ${y.toFixed(3)}`;

/** The streets of an area as two paths. They are made up, but the same at each visit. */
export function streetsOf({ west, east, north, south }: Area, hasNarrow: boolean) {
  const paths = { wide: '', narrow: '' };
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
  return paths;
}
