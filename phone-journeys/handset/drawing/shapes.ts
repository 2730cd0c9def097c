/*
 * Translates React Native's props into canvas calls for colours, outlines, borders, gradients and
 * transforms. All of them draw from 0,0 to the frame's width and height, so the pen must have been
 * moved to the view before. `outline` only lays a path, which its caller fills, strokes or clips.
 * `applyTransform` changes the pen for all that follows, so it belongs between `save` and
 * `restore`.
 */
import type { SKRSContext2D } from '@napi-rs/canvas';

import type { Frame } from '../layout/layOut.ts';
import type { View } from '../View.ts';

export type Pen = SKRSContext2D;
type Props = View['props'];

/** React Native hands colours on as numbers. */
export function colorOf(value: unknown) {
  if (typeof value !== 'number') return value as string | undefined;
  // The highest byte is alpha, then come red, green and blue: 0xff000000 is opaque black. Its
  // signed form, -16777216, gives the same bytes.
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return `rgba(${red},${green},${blue},${alpha / 255})`;
}

const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

/** The outline of a view, with its round corners. */
export function outline(pen: Pen, { width, height }: Frame, props: Props) {
  const radii = corners.map((corner) => {
    const radius = props[`border${corner}Radius`] ?? props.borderRadius ?? 0;
    const points = String(radius).endsWith('%') ? (parseFloat(radius) / 100) * width : Number(radius);
    // A corner takes at most half of the shorter side: a radius of 999 on 100 by 40 becomes 20,
    // which makes a pill.
    return Math.min(points, width / 2, height / 2);
  });
  pen.beginPath();
  pen.roundRect(0, 0, width, height, radii);
}

const sides = ['Top', 'Right', 'Bottom', 'Left'];

export function drawBorder(pen: Pen, frame: Frame, props: Props) {
  const { width, height } = frame;
  const widths = sides.map((side) => Number(props[`border${side}Width`] ?? props.borderWidth ?? 0));
  const colors = sides.map((side) => colorOf(props[`border${side}Color`] ?? props.borderColor) ?? '#000');
  const [top, right, bottom, left] = widths;
  // Only equal widths can be one stroke that follows the round corners, in the top's colour.
  // Otherwise each side is a straight bar: a bottom width of 1 on 100 by 40 fills one point from
  // 0,39. Sides of width 0 leave bars without area.
  if (top && widths.every((one) => one === top)) {
    pen.strokeStyle = colors[0];
    pen.lineWidth = top;
    pen.setLineDash(props.borderStyle === 'dashed' ? [4, 3] : []);
    outline(pen, frame, props);
    return pen.stroke();
  }
  const bars = [
    [0, 0, width, top],
    [width - right, 0, right, height],
    [0, height - bottom, width, bottom],
    [0, 0, left, height],
  ] as [number, number, number, number][];
  bars.forEach((bar, at) => {
    pen.fillStyle = colors[at];
    pen.fillRect(...bar);
  });
}

export function drawGradient(pen: Pen, frame: Frame, props: Props) {
  const { width, height } = frame;
  const { startPoint = [0.5, 0], endPoint = [0.5, 1], colors = [], locations, borderRadii } = props;
  const [from, to] = [startPoint, endPoint].map(([x, y]: number[]) => [x * width, y * height]);
  const gradient = pen.createLinearGradient(from[0], from[1], to[0], to[1]);
  // Without `locations` the colours are spread evenly, three of them at 0, 0.5 and 1. `Math.max`
  // keeps a single colour from dividing 0 by 0.
  [...colors].forEach((color, at) =>
    gradient.addColorStop(locations?.[at] ?? at / Math.max(1, colors.length - 1), colorOf(color) ?? '#0000'),
  );
  pen.fillStyle = gradient;
  outline(pen, frame, { borderRadius: borderRadii?.[0], ...props });
  pen.fill();
}

/** Points of a length that may be given as a share of the whole. */
const lengthOf = (value: unknown, whole: number) =>
  String(value).endsWith('%') ? (parseFloat(String(value)) / 100) * whole : Number(value);
/**
 * The canvas wants radians: `90deg` becomes about 1.57, and a value without `deg` is taken as
 * radians already.
 */
const angleOf = (value: unknown) =>
  parseFloat(String(value)) * (String(value).endsWith('deg') ? Math.PI / 180 : 1);

export function applyTransform(pen: Pen, { width, height }: Frame, { transform, transformOrigin }: Props) {
  if (!Array.isArray(transform)) return;
  const [x = '50%', y = '50%'] = Array.isArray(transformOrigin) ? transformOrigin : [];
  const origin = [lengthOf(x, width), lengthOf(y, height)] as const;
  const turns: Record<string, (value: any) => void> = {
    translateX: (value) => pen.translate(lengthOf(value, width), 0),
    translateY: (value) => pen.translate(0, lengthOf(value, height)),
    scale: (value) => pen.scale(value, value),
    scaleX: (value) => pen.scale(value, 1),
    scaleY: (value) => pen.scale(1, value),
    rotate: (value) => pen.rotate(angleOf(value)),
    rotateZ: (value) => pen.rotate(angleOf(value)),
  };
  // Moves to the origin, by default the centre, and back at the end, so a view of 100 by 40 turns
  // about 50,20. The steps in between run in the order of the list, and kinds that `turns` doesn't
  // have are passed over.
  pen.translate(...origin);
  for (const one of transform) for (const [kind, value] of Object.entries(one)) turns[kind]?.(value);
  pen.translate(-origin[0], -origin[1]);
}
