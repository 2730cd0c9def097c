import type { Handset } from './handset/Handset.ts';
import { widthOf } from './handset/layout/fonts.ts';
import { inputOf, textOf } from './handset/layout/lines.ts';
import { isInput, isScroller, isText, isWindow, type Point, type View } from './handset/View.ts';
import { type Box, hasArea, middleOf, paintedOn, type Sight } from './sights.ts';

/** In points: a frame around both moves the cover by as much as its line is wide. */
const NEAR = 2;
const sides = ['left', 'top', 'right', 'bottom'] as const;
const isNear = (one: Box, other: Box) => sides.every((side) => Math.abs(one[side] - other[side]) < NEAR);

/** The app may have drawn it again since he has looked. */
const isSame = (one?: View, other?: View) => one?.tag === other?.tag;
const holds = ({ path }: Sight, { view }: Sight) => path.some((one) => isSame(one, view));

/** Whether something lies right over a text box, and is as large. */
const isCoverOf = (met: Sight, { view, path, box }: Sight) =>
  isInput(view) && isSame(met.path.at(-2), path.at(-2)) && isNear(met.box, box);

/** Whether the phone itself gives it touches. React Native's own buttons hear of them in another way. */
const isDirect = (view: View) => isScroller(view) || isInput(view) || /WebView|VideoView/.test(view.name);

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

    /** What a finger meets there. An Android's lists may not be the ones around what React Native tells of it. */
    touchedAt: ({ x, y }: Point, as: 'touched' | 'held' = 'touched') =>
      paintedOn(handset).findLast(
        ({ takesTouches, [as]: { left, top, right, bottom } }) =>
          takesTouches && x >= left && x <= right && y >= top && y <= bottom,
      ),

    /** Whether a touch in its middle reaches it, the button around it, or what takes the touches for a text box. */
    isReachable(sight: Sight) {
      const met = eyes.isVisible(sight) && eyes.touchedAt(middleOf(sight.visible));
      return !!met && (holds(met, sight) || holds(sight, met) || isCoverOf(met, sight));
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

    /** Lists and the like that hear nothing where they lie outside of what holds them. */
    deaf: () =>
      eyes
        .front()
        .filter(({ view, takesTouches }) => takesTouches && isDirect(view))
        .filter(({ visible, held }) => hasArea(visible) && !isNear(visible, held))
        .map(({ view }) => nameOf(view)),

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

/** What a view is called by, or the first thing in it that says something. */
export const nameOf = (view: View): string =>
  [...wordsOf(view), ...view.children.map(nameOf)].find(Boolean) ?? '';

/** What a view says to somebody who reads it or has it read out. */
export const wordsOf = (view: View) =>
  [
    isText(view) || isInput(view) ? textOf(view) : undefined,
    view.props.accessibilityLabel,
    view.props['aria-label'],
    view.props.placeholder,
  ].filter((word): word is string => typeof word === 'string');
