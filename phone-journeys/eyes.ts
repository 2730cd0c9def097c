import type { Handset } from './handset/Handset.ts';
import { widthOf } from './handset/layout/fonts.ts';
import { inputOf, textOf } from './handset/layout/lines.ts';
import {
  inPaintingOrder,
  isInput,
  isScroller,
  isShown,
  isText,
  isWindow,
  type Point,
  type View,
} from './handset/View.ts';

export type Box = { left: number; top: number; right: number; bottom: number };

/** A view as somebody sees it who looks at the handset. */
export type Sight = {
  view: View;
  /** Where it is in the window, and what the lists around it leave of that. */
  box: Box;
  visible: Box;
  /** Where it hears touches, which may be more than can be seen. */
  touched: Box;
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

/** All views in the order in which they are painted. What comes later lies above. */
function paintedOn({ size, views, frames, windows }: Handset): Sight[] {
  const whole = { left: 0, top: 0, right: size.width, bottom: size.height };
  const sights: Sight[] = [];
  const opened: { view: View; path: View[] }[] = [];

  function look(
    view: View,
    corner: { left: number; top: number },
    clip: Box,
    outer: View[],
    reached: boolean,
  ) {
    const frame = frames.get(view.tag);
    if (!frame || !isShown(view)) return;
    const path = [...outer, view];
    if (isWindow(view)) return void (windows.isHidden(view) || opened.push({ view, path }));
    const moves: Record<string, unknown>[] = Array.isArray(view.props.transform) ? view.props.transform : [];
    const moved = (kind: string) => moves.reduce((sum, move) => sum + (Number(move[kind]) || 0), 0);
    const left = corner.left + frame.x + moved('translateX');
    const top = corner.top + frame.y + moved('translateY');
    const box = { left, top, right: left + frame.width, bottom: top + frame.height };
    const visible = crossing(box, clip);
    const { pointerEvents = 'auto', overflow } = view.props;
    const takesTouches = reached && !/none/.test(pointerEvents);
    const touched = crossing(withSlop(box, view), clip);
    sights.push({ view, box, visible, touched, path, takesTouches });
    if (isText(view) || isInput(view)) return;
    const inner = overflow === 'hidden' || isScroller(view) ? visible : clip;
    const { x, y } = view.scrolled ?? { x: 0, y: 0 };
    const reachedInside = reached && !/^(none|box-only)$/.test(pointerEvents);
    for (const child of inPaintingOrder(view.children))
      look(child, { left: left - x, top: top - y }, inner, path, reachedInside);
  }

  views.forEach((view) => look(view, whole, whole, [], true));
  for (const { view, path } of opened) {
    sights.push({ view, box: whole, visible: whole, touched: whole, path, takesTouches: true });
    view.children.forEach((child) => look(child, whole, whole, path, true));
  }
  return sights;
}

/** In points: a frame around both moves the cover by as much as its line is wide. */
const NEAR = 2;

/** Whether something lies right over a text box, and is as large. */
const isCoverOf = (met: Sight, { view, path, box }: Sight) =>
  isInput(view) &&
  met.path.at(-2) === path.at(-2) &&
  (Object.keys(box) as (keyof Box)[]).every((side) => Math.abs(met.box[side] - box[side]) < NEAR);

const screensIn = (path: View[]) => path.filter(({ name }) => name === 'RNSScreen');

/** What isn't below another screen or window. */
function inFront(sights: Sight[]) {
  const window = sights.findLastIndex(({ view }) => isWindow(view));
  if (window >= 0) return sights.slice(window);
  const screen = sights.findLast(
    ({ view, path }) => view.name === 'RNSScreen' && screensIn(path).length === 1,
  );
  return screen ? sights.filter(({ path }) => path.includes(screen.view) || !screensIn(path).length) : sights;
}

/** The broker's name, all over the app. */
const isWatermark = (text: string) => /^\p{Script=Han}+\d{4}$/u.test(text);
const isReadable = (text: string) => text.trim().length > 1 && !isWatermark(text);

/** A broker's eyes: only what can be seen on the front screen counts. */
export function eyesOn(handset: Handset) {
  const isAcross = (view: View) => handset.screen.isAcross(view);
  /** An Android has buttons of its own below, which take the touches there. */
  const ownButtons = handset.system === 'android' ? handset.size.bottom : 0;
  const lowest = () => handset.size.height - Math.max(handset.keyboard.height, ownButtons);

  const eyes = {
    isAcross,
    front: () => inFront(paintedOn(handset)),
    isVisible: ({ visible }: Sight) => hasArea(visible) && middleOf(visible).y < lowest(),

    /** What a finger meets there. */
    touchedAt: ({ x, y }: Point) =>
      paintedOn(handset).findLast(
        ({ touched, takesTouches }) =>
          takesTouches && x >= touched.left && x <= touched.right && y >= touched.top && y <= touched.bottom,
      ),

    /** Whether a touch in its middle reaches it, the button around it, or what takes the touches for a text box. */
    isReachable(sight: Sight) {
      const met = eyes.isVisible(sight) && eyes.touchedAt(middleOf(sight.visible));
      return (
        !!met && (met.path.includes(sight.view) || sight.path.includes(met.view) || isCoverOf(met, sight))
      );
    },

    /** The texts that can be read, from top to bottom. */
    texts: () =>
      eyes
        .front()
        .filter((sight) => (isText(sight.view) || isInput(sight.view)) && hasArea(sight.visible))
        .map(({ view }) => textOf(view))
        .filter(isReadable),

    /** Whether there is a title at most. */
    isBlank: () =>
      eyes.texts().length < 2 &&
      !eyes.front().some(({ view }) => /Image|Input|WebView|Video|SVG/.test(view.name)),

    /** Texts that reach over the edge of the window, where no list brings them in. */
    strays: () =>
      eyes
        .front()
        .filter(
          ({ view, box }) =>
            isText(view) && box.right > box.left + 2 && box.left < handset.size.width && box.right > 0,
        )
        .filter(({ box }) => box.left < -2 || box.right > handset.size.width + 2)
        .filter(({ path }) => !path.some((view) => isAcross(view) || view.props.transform))
        .map(({ view }) => textOf(view))
        .filter(isReadable),

    /**
     * Texts that can't be changed and show only their end, which no swipe moves. An Android's box of one line shows the
     * part with the cursor.
     */
    startless: () =>
      eyes
        .front()
        .filter(({ view }) => handset.system === 'android' && isInput(view) && view.props.editable === false)
        .filter(({ view, box }) => {
          const { text, isHint, style } = inputOf(view);
          const isWider = !view.props.multiline && widthOf(text, style) > box.right - box.left;
          return isWider && !isHint && handset.keyboard.cursorIn(view) > 0;
        })
        .map(({ view }) => textOf(view)),

    /** Texts that don't name their font. Androids may draw them wider than they have measured them (`TextLayoutManager.kt`). */
    nameless: () =>
      eyes
        .front()
        .filter(({ view }) => handset.system === 'android' && isText(view) && !view.props.fontFamily)
        .map(({ view }) => textOf(view))
        .filter(isReadable),
  };
  return eyes;
}

/** What a view says to somebody who reads it or has it read out. */
export const wordsOf = (view: View) =>
  [
    isText(view) || isInput(view) ? textOf(view) : undefined,
    view.props.accessibilityLabel,
    view.props['aria-label'],
    view.props.placeholder,
  ].filter((word): word is string => typeof word === 'string');
