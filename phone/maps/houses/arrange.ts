import type { HouseMark } from '../../../app/domain/mapPlaces';
import { toPoint } from '../geometry/projection';

/** How much of its text a mark shows. */
export type Form = 'full' | 'short' | 'dot';

type Box = { width: number; height: number; /** Stands on a tail above its place. */ isPin?: boolean };

const TAIL = 5;
const GAP = 2;

export const isBuilding = ({ mapRoomLevelEnum }: HouseMark) => mapRoomLevelEnum === 'GARDEN';

/** The size of a mark in points. `HouseMarks` draws it at this size. */
export function boxOf(mark: HouseMark, form: Form): Box {
  if (form === 'dot') return { width: 14, height: 14 };
  if (!isBuilding(mark)) return form === 'full' ? { width: 60, height: 60 } : { width: 34, height: 34 };
  return form === 'full'
    ? { width: Math.max(mark.name.length * 12, 84) + 16, height: 40, isPin: true }
    : { width: 62, height: 24, isPin: true };
}

type Edges = { left: number; right: number; top: number; bottom: number };

function edgesOf(mark: HouseMark, form: Form, scale: number): Edges {
  const { width, height, isPin } = boxOf(mark, form);
  const [x, y] = toPoint(mark);
  const middle = y * scale - (isPin ? height / 2 + TAIL : 0);
  return {
    left: x * scale - width / 2 - GAP,
    right: x * scale + width / 2 + GAP,
    top: middle - height / 2 - GAP,
    bottom: middle + height / 2 + GAP,
  };
}

const overlap = (one: Edges, other: Edges) =>
  one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

/**
 * Gives each mark the longest form that doesn't cover a mark with more houses. Marks with the most houses are
 * drawn last, so they are on top.
 */
export function arrange(marks: HouseMark[], scale: number) {
  const taken: Edges[] = [];
  const arranged = [...marks]
    .sort((one, other) => other.roomCount - one.roomCount)
    .map((mark) => {
      const isFree = (form: Form) => !taken.some((edges) => overlap(edges, edgesOf(mark, form, scale)));
      const form: Form = isFree('full') ? 'full' : isFree('short') ? 'short' : 'dot';
      taken.push(edgesOf(mark, form, scale));
      return { mark, form };
    });
  return arranged.reverse();
}
