type Point = { x: number; y: number };

/** The position of a photo in its frame. `shift` is applied before `scale`. */
type Framing = { scale: number; shift: Point };

/** The fingers and the photo's position when the last finger came down. */
export type Touch = { fingers: Point[]; shift: Point };

export const UNTOUCHED: Framing = { scale: 1, shift: { x: 0, y: 0 } };

/** The photo moves less than the finger, so that it can be placed exactly. */
const PAN_SLOWNESS = 1.75;
/**
 * The photo keeps growing while the fingers are further apart than at first, and shrinking while they are
 * closer.
 */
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

/** The new position of a photo after the fingers have moved. */
export function moved(framing: Framing, { fingers: first, shift }: Touch, fingers: Point[]): Framing {
  'worklet';
  // After a second finger has touched, the photo only zooms, even if one finger is lifted.
  if (fingers.length === 1 && first.length === 1) {
    const x = shift.x + (fingers[0].x - first[0].x) / PAN_SLOWNESS;
    const y = shift.y + (fingers[0].y - first[0].y) / PAN_SLOWNESS;
    return { ...framing, shift: { x, y } };
  }
  if (fingers.length !== 2 || first.length !== 2 || !distance(first)) return framing;
  return zoomed(framing, (distance(fingers) / distance(first) - 1) / ZOOM_SLOWNESS);
}
