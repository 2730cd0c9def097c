type Point = { x: number; y: number };

/** How a photo lies in its frame. It is moved before it is zoomed. */
type Framing = { scale: number; shift: Point };

/** A touch as it was when its last finger came down. */
export type Touch = { fingers: Point[]; shift: Point };

export const UNTOUCHED: Framing = { scale: 1, shift: { x: 0, y: 0 } };

/** A photo follows the finger slowly, so that it can be placed exactly. */
const PAN_SLOWNESS = 1.75;
/** It keeps growing as long as the fingers are held wider than at first, and shrinking while they are closer. */
const ZOOM_SLOWNESS = 7;
const SMALLEST = 0.8;

function distance([one, other]: Point[]) {
  'worklet';
  return Math.hypot(one.x - other.x, one.y - other.y);
}

export function zoomed(framing: Framing, by: number): Framing {
  'worklet';
  const scale = framing.scale + by;
  return scale > SMALLEST ? { ...framing, scale } : framing;
}

/** What becomes of the framing when the fingers of a touch have moved. */
export function moved(framing: Framing, { fingers: first, shift }: Touch, fingers: Point[]): Framing {
  'worklet';
  // A touch that has had a second finger moves nothing any more, also when one is lifted.
  if (fingers.length === 1 && first.length === 1) {
    const x = shift.x + (fingers[0].x - first[0].x) / PAN_SLOWNESS;
    const y = shift.y + (fingers[0].y - first[0].y) / PAN_SLOWNESS;
    return { ...framing, shift: { x, y } };
  }
  if (fingers.length !== 2 || first.length !== 2 || !distance(first)) return framing;
  return zoomed(framing, (distance(fingers) / distance(first) - 1) / ZOOM_SLOWNESS);
}
