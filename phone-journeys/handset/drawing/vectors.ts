/*
 * Paints the shapes of an SVG view. `drawVectors` fits the view box into the frame and begins with
 * a black fill, and `drawShape` goes down the tree, each shape before its children. Paints are
 * handed on as props, while matrix and opacity reach the children through the pen.
 */
import { Path2D } from '@napi-rs/canvas';

import type { Frame } from '../layout/layOut.ts';
import type { View } from '../View.ts';
import { colorOf, type Pen } from './shapes.ts';

/** What a shape takes over from the group around it. */
const inherited = ['fill', 'stroke', 'strokeWidth', 'strokeLinecap'];

const colorIn = (paint: any) => (paint?.type === 0 ? colorOf(paint.payload) : undefined);

function pathOf({ name, props }: View) {
  const [x, y, width, height, cx, cy, r, x1, y1, x2, y2] = [
    ...['x', 'y', 'width', 'height', 'cx', 'cy', 'r', 'x1', 'y1', 'x2', 'y2'],
  ].map((key) => Number(props[key]) || 0);
  if (name === 'RNSVGPath') return new Path2D(props.d ?? '');
  // For a name without a case below, such as a group's, the path stays empty, and filling it draws
  // nothing.
  const path = new Path2D();
  if (name === 'RNSVGRect') path.rect(x, y, width, height);
  // 7 radians are more than a full turn of about 6.28, so the circle closes.
  if (name === 'RNSVGCircle') path.arc(cx, cy, r, 0, 7);
  if (name === 'RNSVGLine') {
    path.moveTo(x1, y1);
    path.lineTo(x2, y2);
  }
  return path;
}

function drawShape(pen: Pen, view: View, outer: View['props']) {
  const own = view.props.propList ?? [];
  // A paint counts as the shape's own only if `propList` names it. Otherwise the outer value
  // stays, even where the shape's props hold another.
  const isOwn = (key: string) => !inherited.includes(key) || own.includes(key);
  const props = { ...outer, ...Object.fromEntries(Object.entries(view.props).filter(([key]) => isOwn(key))) };
  pen.save();
  if (props.matrix) pen.transform(...(props.matrix as [number, number, number, number, number, number]));
  pen.globalAlpha *= props.opacity ?? 1;
  const fill = colorIn(props.fill);
  const stroke = colorIn(props.stroke);
  if (fill) {
    pen.fillStyle = fill;
    pen.fill(pathOf(view), props.fillRule === 0 ? 'evenodd' : 'nonzero');
  }
  if (stroke) {
    pen.strokeStyle = stroke;
    pen.lineWidth = Number(props.strokeWidth ?? 1);
    pen.lineCap = (['butt', 'round', 'square'] as const)[props.strokeLinecap ?? 0];
    pen.stroke(pathOf(view));
  }
  const passed = Object.fromEntries(inherited.map((key) => [key, props[key]]));
  view.children.forEach((child) => drawShape(pen, child, passed));
  pen.restore();
}

export function drawVectors(pen: Pen, { width, height }: Frame, { props, children }: View) {
  const { minX = 0, minY = 0, vbWidth, vbHeight } = props;
  if (vbWidth) {
    // The smaller scale keeps the proportions and shows the whole box: 24 by 24 in a frame of 48
    // by 30 is scaled by 1.25, with 9 points left free at either side.
    const scale = Math.min(width / vbWidth, height / vbHeight);
    pen.translate((width - vbWidth * scale) / 2, (height - vbHeight * scale) / 2);
    pen.scale(scale, scale);
    pen.translate(-minX, -minY);
  }
  const black = { fill: { type: 0, payload: 0xff000000 } };
  children.forEach((child) => drawShape(pen, child, black));
}
