/*
 * Draws the land for one camera and size as an SVG text. The shapes keep the coordinates that
 * `landAt` gives them, and one matrix on the group around them brings all to the screen.
 */
import type { Camera, Size } from '../../phone/maps/geometry/camera.ts';
import { landAt, type Shape } from '../../phone/maps/scenery/land.ts';
import { METRES } from '../../phone/maps/scenery/lines.ts';
import { tints } from '../../phone/maps/scenery/tints.ts';
import { cityMap } from '../geography/area.ts';

/**
 * Shapes name their attributes as scripts do, so `strokeWidth` has to become `stroke-width`.
 */
const attributeOf = ([name, value]: [string, unknown]) =>
  `${name.replace(/[A-Z]/g, (letter) => '-' + letter.toLowerCase())}="${String(value)}"`;

const path = (shape: Shape) => `<path ${Object.entries(shape).map(attributeOf).join(' ')}/>`;

/** The background of the app's map, as a picture for web pages. */
export function landPicture(camera: Camera, size: Size) {
  const { x, y, scale } = camera;
  const { width, height } = size;
  const { ground, inland, coast, above } = landAt(camera, size, cityMap({}));
  // Scales first and then moves: with a factor of 0.1 and an x of 200, a point at 500 lands at
  // 250.
  const toScreen = [scale / METRES, 0, 0, scale / METRES, x, y].join(' ');
  // Later shapes cover earlier ones. Water fills everything first, `inland` is cut off at the
  // coast, and `above` may reach across it.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<rect width="${width}" height="${height}" fill="${tints.water}"/>
<g transform="matrix(${toScreen})" fill="none" stroke-linejoin="round" stroke-linecap="round">
${ground.map(path).join('')}
<clipPath id="coast"><path d="${coast}"/></clipPath>
<g clip-path="url(#coast)">${inland.map(path).join('')}</g>
${above.map(path).join('')}
</g></svg>`;
}
