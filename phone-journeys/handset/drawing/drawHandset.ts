/*
 * Paints the handset's present views into a PNG. All pictures are loaded first, because the
 * painting itself doesn't wait for anything. Then `draw` walks down the layers and gives each view
 * its surface and after that its text, vectors or inner layers. Windows met on the way are put
 * aside until the rest is done, and the keyboard's area comes last. The pen is saved and restored
 * around each view, so its shift, clip and opacity reach only what is drawn inside it.
 */
import { createCanvas, type Image } from '@napi-rs/canvas';

import type { Handset } from '../Handset.ts';
import { type Layer, layersIn, placeOf } from '../layout/layers.ts';
import type { Frame } from '../layout/layOut.ts';
import { isInput, isShown, isText, isWindow, type View } from '../View.ts';
import { picturesOf } from './pictures.ts';
import { applyTransform, colorOf, drawBorder, drawGradient, outline, type Pen } from './shapes.ts';
import { drawInput, drawText } from './texts.ts';
import { drawVectors } from './vectors.ts';

/** Pixels of the picture for each point. */
const SCALE = 2;
const GREY = 'rgba(110,125,150,.18)';

const allOf = (views: View[]): View[] => views.flatMap((view) => [view, ...allOf(view.children)]);

/** What the handset shows, as a PNG. */
export async function drawHandset(handset: Handset) {
  const { size, views, frames, keyboard } = handset;
  const album = new Map<string, Image | undefined>();
  const uris = new Set(allOf(views).flatMap(picturesOf));
  await Promise.all([...uris].map(async (uri) => album.set(uri, await handset.pictures.get(uri))));

  const canvas = createCanvas(size.width * SCALE, size.height * SCALE);
  const pen = canvas.getContext('2d');
  pen.scale(SCALE, SCALE);
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, size.width, size.height);

  /** Windows lie above all else, wherever they were opened. */
  const windows: View[] = [];
  function draw(layer: Layer) {
    const { view, holds } = layer;
    if (isWindow(view)) return void windows.push(view);
    const frame = frames.get(view.tag);
    if (!frame || !isShown(view)) return;
    const { props } = view;
    pen.save();
    const { x, y } = placeOf(layer, frames);
    pen.translate(x, y);
    applyTransform(pen, frame, props);
    // Multiplied and not set, so a view of 0.5 inside another of 0.5 is drawn at 0.25.
    pen.globalAlpha *= Number(props.opacity ?? 1);
    drawSurface(pen, frame, view, album);
    // Clipping comes after the surface, as an even border is stroked half outside the outline and
    // would lose that half.
    if (props.overflow === 'hidden' || props.overflow === 'scroll') {
      outline(pen, frame, props);
      pen.clip();
    }
    if (isText(view)) drawText(pen, frame, view);
    else if (isInput(view)) drawInput(pen, frame, view);
    else if (view.name.startsWith('RNSVGSvgView')) drawVectors(pen, frame, view);
    else if (holds) {
      // A list moved by 100 points draws its content 100 points higher, while its own surface,
      // already painted, stays in place.
      pen.translate(-(view.scrolled?.x ?? 0), -(view.scrolled?.y ?? 0));
      layersIn(view).forEach(draw);
    }
    pen.restore();
  }
  layersIn({ children: views }).forEach(draw);
  // A window inside another is pushed while this loop runs. `for...of` still reaches it, so it is
  // drawn later and lies above the one that holds it.
  for (const window of windows) if (!handset.windows.isHidden(window)) layersIn(window).forEach(draw);

  pen.fillStyle = 'rgba(200,205,215,.93)';
  pen.fillRect(0, size.height - keyboard.height, size.width, keyboard.height);
  return canvas.toBuffer('image/png');
}

function drawSurface(pen: Pen, frame: Frame, view: View, album: Map<string, Image | undefined>) {
  const { name, props } = view;
  const background = colorOf(props.backgroundColor);
  if (background) {
    pen.fillStyle = background;
    outline(pen, frame, props);
    pen.fill();
  }
  if (name.includes('LinearGradient')) drawGradient(pen, frame, props);
  const picture = picturesOf(view)
    .map((uri) => album.get(uri))
    .find(Boolean);
  if (picture) drawPicture(pen, frame, view, picture);
  else if (/Image|WebView|VideoView|CameraView/.test(name)) {
    pen.fillStyle = GREY;
    pen.fillRect(0, 0, frame.width, frame.height);
  }
  drawBorder(pen, frame, props);
}

function drawPicture(pen: Pen, frame: Frame, { props }: View, picture: Image) {
  const fit = props.resizeMode ?? props.contentFit ?? 'cover';
  const scales = [frame.width / picture.width, frame.height / picture.height];
  // A picture of 200 by 100 in a frame of 100 by 100 has the scales 0.5 and 1. `contain` and
  // `center` take 0.5, `none` takes 1, and a word not listed here, such as `cover`, gets the
  // greater one, whose overhang the clip cuts off. Only `stretch` and `fill` use both.
  const scale = { contain: Math.min(...scales), none: 1, center: Math.min(1, ...scales) }[fit as string];
  const [across, down] = /stretch|fill/.test(fit)
    ? scales
    : [scale ?? Math.max(...scales), scale ?? Math.max(...scales)];
  const [width, height] = [picture.width * across, picture.height * down];
  pen.save();
  outline(pen, frame, props);
  pen.clip();
  pen.translate((frame.width - width) / 2, (frame.height - height) / 2);
  if (width > 0 && height > 0) pen.drawImage(tinted(picture, colorOf(props.tintColor)), 0, 0, width, height);
  pen.restore();
}

function tinted(picture: Image, tint?: string) {
  if (!tint) return picture;
  const canvas = createCanvas(picture.width, picture.height);
  const pen = canvas.getContext('2d');
  pen.drawImage(picture, 0, 0);
  // Keeps the picture's transparency and replaces its colours. This needs a canvas of its own,
  // since on the handset's the fill would also affect what is painted already.
  pen.globalCompositeOperation = 'source-in';
  pen.fillStyle = tint;
  pen.fillRect(0, 0, picture.width, picture.height);
  return canvas;
}
