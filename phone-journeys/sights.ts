import type { Handset } from './handset/Handset.ts';
import { type Layer, layersIn, placeOf } from './handset/layout/layers.ts';
import { isInput, isScroller, isShown, isText, isWindow, type View } from './handset/View.ts';

export type Box = { left: number; top: number; right: number; bottom: number };

/** A view as somebody sees it who looks at the handset. */
export type Sight = {
  view: View;
  /** Where it is in the window, and what the lists around it leave of that. */
  box: Box;
  visible: Box;
  /** Where it hears touches, which may be more than can be seen. */
  touched: Box;
  /** Where the phone itself gives it touches, as it does to lists and text boxes. */
  held: Box;
  /** What it stands in, from the outside in, with itself. */
  path: View[];
  takesTouches: boolean;
};

export const crossing = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
function withSlop(box: Box, { props: { hitSlop = 0 } }: View): Box {
  const slop = (side: keyof Box) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  return {
    left: box.left - slop('left'),
    top: box.top - slop('top'),
    right: box.right + slop('right'),
    bottom: box.bottom + slop('bottom'),
  };
}

export const middleOf = ({ left, top, right, bottom }: Box) => ({
  x: (left + right) / 2,
  y: (top + bottom) / 2,
});
export const hasArea = ({ left, top, right, bottom }: Box) => right - left > 1 && bottom - top > 1;

/** On Androids these don't know `pointerEvents` (`ReactPointerEventsView.kt`). */
const isForeign = (view: View) => isText(view) || view.name.startsWith('ViewManagerAdapter');

type Ground = {
  left: number;
  top: number;
  /** What the lists around leave of the window, and what all views do that hold this one. */
  clip: Box;
  hold: Box;
  path: View[];
  reached: boolean;
};

/** All views in the order in which they are painted. What comes later lies above. */
export function paintedOn({ system, size, views, frames, windows }: Handset): Sight[] {
  const whole = { left: 0, top: 0, right: size.width, bottom: size.height };
  const sights: Sight[] = [];
  const opened: { view: View; path: View[] }[] = [];

  function look(layer: Layer, ground: Ground) {
    const { view, around, holds } = layer;
    const frame = frames.get(view.tag);
    if (!frame || !isShown(view)) return;
    const path = [...ground.path, ...around, view];
    if (isWindow(view)) return void (windows.isHidden(view) || opened.push({ view, path }));
    const moves: Record<string, unknown>[] = Array.isArray(view.props.transform) ? view.props.transform : [];
    const moved = (kind: string) => moves.reduce((sum, move) => sum + (Number(move[kind]) || 0), 0);
    const place = placeOf(layer, frames);
    const left = ground.left + place.x + moved('translateX');
    const top = ground.top + place.y + moved('translateY');
    const box = { left, top, right: left + frame.width, bottom: top + frame.height };
    const visible = crossing(box, ground.clip);
    const { overflow } = view.props;
    const { pointerEvents = 'auto' } = system === 'android' && isForeign(view) ? {} : view.props;
    const takesTouches = ground.reached && !/none/.test(pointerEvents);
    const touched = crossing(withSlop(box, view), ground.clip);
    const held = crossing(visible, ground.hold);
    sights.push({ view, box, visible, touched, held, path, takesTouches });
    if (isText(view) || isInput(view) || !holds) return;
    const { x, y } = view.scrolled ?? { x: 0, y: 0 };
    // What a gesture surrounds decides how large it is.
    const isBound = system === 'android' && view.name !== 'RNGestureHandlerDetector';
    const inside = {
      left: left - x,
      top: top - y,
      clip: overflow === 'hidden' || isScroller(view) ? visible : ground.clip,
      hold: isBound ? held : ground.hold,
      path,
      reached: ground.reached && !/^(none|box-only)$/.test(pointerEvents),
    };
    layersIn(view).forEach((layer) => look(layer, inside));
  }

  const ground = { left: 0, top: 0, clip: whole, hold: whole, path: [], reached: true };
  layersIn({ children: views }).forEach((layer) => look(layer, ground));
  for (const { view, path } of opened) {
    const takesTouches = true;
    sights.push({ view, box: whole, visible: whole, touched: whole, held: whole, path, takesTouches });
    layersIn(view).forEach((layer) => look(layer, { ...ground, path }));
  }
  return sights;
}
