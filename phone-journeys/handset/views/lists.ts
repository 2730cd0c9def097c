import type { Handset } from '../Handset.ts';
import type { Frames } from '../layout/layOut.ts';
import { canScroll, isScroller, isWindow, type Point, type View } from '../View.ts';
import { keptPlaces } from './keptPlace.ts';
import { shrinkingLists } from './shrinkingLists.ts';
import { contentOf, type openTree } from './tree.ts';

/** In ms. */
const FRAME = 16;

/** Moves the lists: for a finger, for the app, and when what they hold has changed. */
export function openLists(
  handset: Handset,
  { latest, now, parentOf, frameOf, scrollOf, scroll, isAcross, placeIn }: ReturnType<typeof openTree>,
  tellLater: (view: View, type: string, payload: object) => void,
) {
  const { later } = handset;
  const isAndroid = handset.system === 'android';
  const shrinking = shrinkingLists(handset);

  function tellScroll(view: View, type: string) {
    const sizeOf = ({ width, height }: { width: number; height: number }) => ({ width, height });
    tellLater(view, type, {
      contentOffset: scrollOf(view),
      contentSize: sizeOf(frameOf(contentOf(view))),
      layoutMeasurement: sizeOf(frameOf(view)),
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
      responderIgnoreScroll: isAndroid,
    });
  }
  /** The nearest place at which the list doesn't end too early. */
  function within(view: View, x: number, y: number): Point {
    const inner = frameOf(contentOf(view));
    const outer = frameOf(view);
    const keep = (value: number, room: number) => Math.max(0, Math.min(value, room));
    const height = shrinking.heightOf(view) ?? outer.height;
    return { x: keep(x, inner.width - outer.width), y: keep(y, inner.height - height) };
  }
  function moveTo(view: View, spot: Point) {
    scroll(view, spot);
    tellScroll(view, 'topScroll');
  }
  function scrollTo(view: View, x: number, y: number) {
    moveTo(view, within(view, x, y));
    tellScroll(view, 'topMomentumScrollEnd');
    // React Native takes a touch within the next frame for one that stops the list. No finger is as quick.
    later(() => later(() => {}, 2 * FRAME));
  }

  /** Moves a list back that has become too short for its place. Androids don't do so with those that go across. */
  function bringBack(list: View) {
    const isHidden = !frameOf(list).height;
    if (isHidden) return;
    const { x, y } = scrollOf(list);
    const spot = within(list, x, y);
    if (isAndroid) spot.x = x;
    if (spot.x < x || spot.y < y) moveTo(list, spot);
  }

  let waysOf: ReturnType<typeof keptPlaces> | undefined;
  /** Comes once for all that the app changes in one go: a list that is only empty in between stays where it is. */
  function settle() {
    [...latest.values()].filter(isScroller).forEach(bringBack);
    for (const [tag, way] of waysOf!(handset.frames)) {
      const list = latest.get(tag);
      if (list) scrollTo(list, scrollOf(list).x, scrollOf(list).y + way);
    }
    waysOf = undefined;
  }

  /** What a list leaves of a finger's way moves the next one around it that still can, on Androids. */
  function handOn(list: View, down: number) {
    for (let one = parentOf(list); one && !isWindow(one) && down; one = parentOf(one)) {
      if (!isScroller(one) || isAcross(one)) continue;
      const { x, y } = scrollOf(one);
      const spot = within(one, x, y + down);
      if (spot.y !== y) moveTo(one, spot);
      down -= spot.y - y;
    }
  }

  /** The last changes, as long as an Android draws them. What the app asks of a list then comes before them. */
  let undrawn: Frames | undefined;

  const lists = {
    /** Android moves the lists around a text box that gets the focus, or `only` some, until all of it is in sight. */
    bringInSight(box: View, only: (list: View) => boolean = () => true) {
      for (let list = parentOf(box); list && !isWindow(list); list = parentOf(list)) {
        if (!isScroller(list) || isAcross(list) || !only(list)) continue;
        const { x, y } = scrollOf(list);
        const top = placeIn(list, box)!.y;
        const end = top + frameOf(box).height - frameOf(list).height;
        if (end > y || top < y) scrollTo(list, x, end > y ? end : top);
      }
    },

    /** To be called before the app's views change. The lists follow when the returned function is called after that. */
    noteChange() {
      const before = handset.frames;
      if (isAndroid && !undrawn) {
        undrawn = before;
        later(() => (undrawn = undefined), FRAME);
      }
      if (!waysOf) {
        waysOf = keptPlaces(latest.values(), contentOf, before);
        later(settle);
      }
      return () => {
        shrinking.follow(latest.values(), before, handset.frames);
        const { focused } = handset.keyboard;
        const isLower = (list: View) => frameOf(list).height < (before.get(list.tag)?.height ?? 0);
        if (isAndroid && focused) lists.bringInSight(focused, isLower);
      };
    },
    /** The app lets its next change take so long, in ms. */
    prepare: shrinking.prepare,

    scrollAsAsked(view: View, x: number, y: number) {
      const { frames } = handset;
      if (undrawn?.has(view.tag)) handset.frames = undrawn;
      const spot = within(view, x, y);
      handset.frames = frames;
      scrollTo(view, spot.x, spot.y);
    },
    scrollToEnd: (view: View) => (isAcross(view) ? scrollTo(view, 1e6, 0) : scrollTo(view, 0, 1e6)),

    /** A list goes on rolling after a finger has left it, or comes to rest. Androids only tell whoever asks for it. */
    roll(list: View, isRolling: boolean) {
      if (!isAndroid || list.props.sendMomentumEvents)
        tellScroll(list, isRolling ? 'topMomentumScrollBegin' : 'topMomentumScrollEnd');
    },
    /** A finger takes a list, moves it, and lets it go. */
    pull(view: View) {
      const list = () => now(view);
      tellScroll(list(), 'topScrollBeginDrag');
      // Androids leave this to React Native.
      if (!isAndroid && list().props.keyboardDismissMode === 'on-drag') handset.keyboard.blur();
      return {
        move(right: number, down: number) {
          // A list that is switched off meanwhile still keeps the finger from all others (`ReactScrollView.kt`).
          if (!canScroll(list())) return;
          const { x, y } = scrollOf(list());
          const spot = within(list(), x + right, y + down);
          const rest = y + down - spot.y;
          // An iPhone's lists can be pulled beyond their top.
          if (!isAndroid) spot.y += Math.min(rest, 0) / 2;
          moveTo(list(), spot);
          if (isAndroid && rest && list().props.nestedScrollEnabled) handOn(list(), rest);
        },
        end() {
          tellScroll(list(), 'topScrollEndDrag');
          const { x, y } = scrollOf(list());
          scrollTo(list(), x, y);
        },
      };
    },
  };
  return lists;
}
