/** Hue in degrees, saturation and brightness from 0 to 1. */
export type Hsv = { hue: number; saturation: number; brightness: number };

export const white: Hsv = { hue: 0, saturation: 0, brightness: 1 };

export function hexOf({ hue, saturation, brightness }: Hsv) {
  const part = (from: number) => {
    const place = (from + hue / 60) % 6;
    const light = brightness - brightness * saturation * Math.max(0, Math.min(place, 4 - place, 1));
    return Math.round(light * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${part(5)}${part(3)}${part(1)}`;
}

type Point = { x: number; y: number };

/** The colour at a point of a colour wheel. Points outside count as its rim. */
export function colorAt({ x, y }: Point, radius: number) {
  const [right, up] = [x - radius, radius - y];
  return {
    hue: ((Math.atan2(up, right) * 180) / Math.PI + 360) % 360,
    saturation: Math.min(Math.hypot(right, up) / radius, 1),
  };
}

export function placeOf({ hue, saturation }: Hsv, radius: number): Point {
  const angle = (hue * Math.PI) / 180;
  return {
    x: radius + Math.cos(angle) * saturation * radius,
    y: radius - Math.sin(angle) * saturation * radius,
  };
}
