import Yoga, { Direction, Errata, MeasureMode, type MeasureFunction, type Node } from 'yoga-layout';

import { isInput, isText, isWindow, type Size, type View } from '../View.ts';
import { breakText, inputOf, type Line, piecesOf } from './lines.ts';
import { applyStyle } from './styles.ts';

/** Where a view is: in its parent, and in the window. */
export type Frame = { x: number; y: number; width: number; height: number; left: number; top: number };
export type Frames = Map<number, Frame>;

const configs = new Map<number, ReturnType<typeof Yoga.Config.create>>();
function configOf(density: number) {
  let config = configs.get(density);
  if (!config) {
    config = Yoga.Config.create();
    config.setUseWebDefaults(false);
    config.setErrata(Errata.All);
    config.setPointScaleFactor(density);
    configs.set(density, config);
  }
  return config;
}

/** Lays views out as a phone does: by React Native's own engine, with texts as wide and high as their fonts make them. */
export function layOut(views: View[], size: Size): Frames {
  const nodes = new Map<View, Node>();
  function build(view: View) {
    const node = Yoga.Node.create(configOf(size.density));
    nodes.set(view, node);
    applyStyle(node, view, size);
    if (isText(view) || isInput(view)) node.setMeasureFunc(measurer(view, size.density));
    else view.children.filter(isLaidOut).forEach((child, at) => node.insertChild(build(child), at));
    return node;
  }
  const root = Yoga.Node.create(configOf(size.density));
  root.setWidth(size.width);
  root.setHeight(size.height);
  views.forEach((view, at) => root.insertChild(build(view), at));
  root.calculateLayout(size.width, size.height, Direction.LTR);

  const frames: Frames = new Map();
  function read(view: View, left: number, top: number) {
    const node = nodes.get(view);
    if (!node) return;
    const { left: x, top: y, width, height } = node.getComputedLayout();
    // A window begins in the corner, wherever it was opened.
    const frame = isWindow(view)
      ? { x, y, width, height, left: 0, top: 0 }
      : { x, y, width, height, left: left + x, top: top + y };
    frames.set(view.tag, frame);
    const moved = view.scrolled ?? { x: 0, y: 0 };
    view.children.forEach((child) => read(child, frame.left - moved.x, frame.top - moved.y));
  }
  views.forEach((view) => read(view, 0, 0));
  root.freeRecursive();
  return frames;
}

/** What stands inside a drawing has places of its own. */
const isLaidOut = ({ name }: View) => name !== 'RCTRawText' && !/^RNSVG(?!SvgView)/.test(name);

const measured = new WeakMap<View, MeasureFunction>();
/** Most texts stay the same from one change to the next. */
function measurer(view: View, density: number) {
  const known = measured.get(view);
  if (known) return known;
  const pieces = isText(view) ? piecesOf(view) : [typed(view)];
  const isOneLine = isInput(view) && !view.props.multiline;
  const found = new Map<number, Line[]>();
  const measure: MeasureFunction = (width, widthMode, height, heightMode) => {
    const room = widthMode === MeasureMode.Undefined || isOneLine ? Infinity : width;
    const lines = found.get(room) ?? breakText(pieces, room, view.props.numberOfLines).lines;
    found.set(room, lines);
    const toPixels = (value: number) => Math.ceil(value * density - 0.001) / density;
    return {
      width: fitted(toPixels(Math.max(0, ...lines.map((line) => line.width))), width, widthMode),
      height: fitted(toPixels(lines.reduce((sum, line) => sum + line.height, 0)), height, heightMode),
    };
  };
  measured.set(view, measure);
  return measure;
}

/** An empty box is as high as a letter. */
function typed(view: View) {
  const { text, style } = inputOf(view);
  return { text: text || '中', style };
}

function fitted(wanted: number, given: number, mode: MeasureMode) {
  if (mode === MeasureMode.Exactly) return given;
  return mode === MeasureMode.AtMost ? Math.min(wanted, given) : wanted;
}
