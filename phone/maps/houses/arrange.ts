import type { HouseMark } from '../../../app/domain/mapPlaces';
import { toPoint } from '../geometry/projection';

/** How much a mark says. */
export type Form = 'full' | 'short' | 'dot';

type Box = { width: number; height: number; /** Stands above its spot on a tail. */ isPin?: boolean };

const TAIL = 5;
const GAP = 2;

export const isBuilding = ({ mapRoomLevelEnum }: HouseMark) => mapRoomLevelEnum === 'GARDEN';

/** The sizes of a mark in points, which its drawing keeps to. */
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

/** Lets every mark say as much as it can without covering one with more houses. The fullest comes last, on top. */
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
