import type { Handset } from '../Handset.ts';
import { widthOf } from '../layout/fonts.ts';
import { inputOf } from '../layout/lines.ts';
import { canScroll, isInput, isWindow, type Point, type View } from '../View.ts';
import { type Config, type Gesture, SLOP, touchGestures } from './gestureTouch.ts';

const played = ['Pan', 'Tap', 'Pinch'];

/** The gestures that the app has asked for, and who of them and the lists gets a finger. */
export function openGestures(handset: Handset) {
  const { system, screen } = handset;
  const made = new Map<number, Omit<Gesture, 'tag' | 'detector'>>();
  /** Gestures that stand for a list, and so take the finger before any list. */
  const natives = new Set<number>();

  /** A gesture may leave the edges to others. */
  function isWithin({ children: [held] }: View, { hitSlop }: Config, { x }: Point) {
    if (!hitSlop) return true;
    const { left, width } = handset.frames.get(held.tag)!;
    const [before, , behind] = Array.isArray(hitSlop) ? hitSlop : [hitSlop, hitSlop, hitSlop];
    return x >= left - (before ?? 0) && x <= left + width + (behind ?? 0);
  }

  /**
   * An Android's text box keeps the finger from all lists if it could scroll itself. Android says that of each line
   * that doesn't begin on the left, even of an empty one (`ReactEditText.kt`).
   */
  function keepsFinger(view: View) {
    if (system !== 'android' || !isInput(view) || view.props.multiline) return false;
    if (/center|right/.test(view.props.textAlign)) return true;
    const { text, isHint, style } = inputOf(view);
    return !isHint && widthOf(text, style) > handset.frames.get(view.tag)!.width;
  }

  /** On Android a gesture can keep only those lists from moving that lie inside of the outermost root. */
  function canHold(path: View[], list: View) {
    const window = path.slice(path.findLastIndex(isWindow) + 1);
    const root = window.findIndex(({ name }) => name === 'RNGestureHandlerRootView');
    return system === 'ios' || (root >= 0 && root < window.indexOf(list));
  }

  /** On Android a strip in another one never moves, unless a gesture stands for it. */
  function listsAt(path: View[]) {
    const isFirst = (list: View) => {
      const tags: number[] = path[path.indexOf(list) - 1]?.props.handlerTags ?? [];
      return [...tags].some((tag) => natives.has(tag));
    };
    const lists = path.filter((view) => canScroll(view) && !screen.isHeld(view, path)).reverse();
    if (system === 'ios') return lists;
    const strips = lists.filter(screen.isAcross);
    const taker = strips.find(isFirst) ?? strips.at(-1);
    return lists.filter((list) => list === taker || !strips.includes(list));
  }

  function change(tag: number, changes: Partial<Gesture>) {
    const one = made.get(tag);
    if (one) made.set(tag, { ...one, ...changes });
  }

  return {
    module: {
      install: () => true,
      installUIRuntimeBindings: () => true,
      createGestureHandler(name: string, tag: number) {
        const kind = name.replace('GestureHandler', '') as Gesture['kind'];
        if (played.includes(kind)) made.set(tag, { kind, config: {}, beside: [], after: [] });
        if (name === 'NativeViewGestureHandler') natives.add(tag);
      },
      setGestureHandlerConfig: (tag: number, config: Config) => change(tag, { config }),
      configureRelations: (tag: number, { simultaneousHandlers, waitFor }: Record<string, number[]>) =>
        change(tag, { beside: [...simultaneousHandlers], after: [...waitFor] }),
      dropGestureHandler: (tag: number) => void made.delete(tag),
    },

    /** A finger has come down on the last of these views. Its moves say who follows it. The lists are those in `held`. */
    begin(path: View[], held: View[], start: Point) {
      const lists = keepsFinger(held.at(-1)!) ? [] : listsAt(held);
      const gestures = path
        .filter(({ name }) => name === 'RNGestureHandlerDetector')
        .reverse()
        .flatMap((detector) => [...detector.props.handlerTags].map((tag: number) => ({ tag, detector })))
        .filter(({ tag }) => made.has(tag))
        .map((one) => ({ ...one, ...made.get(one.tag)! }))
        .filter(({ detector, config }) => config.enabled !== false && isWithin(detector, config, start));
      const touch = touchGestures(handset, gestures, start);
      return {
        ...touch,
        /** After so many ms. Returns the list that has taken the finger, or whether a gesture has. */
        move(to: Point, time: number): View | boolean {
          const way = { x: to.x - start.x, y: to.y - start.y };
          touch.move(to, time);
          const list = lists.find((one) => Math.abs(screen.isAcross(one) ? way.x : way.y) > SLOP);
          if (list && !(touch.isActive() && canHold(held, list))) {
            touch.cancel();
            return list;
          }
          touch.tellMove();
          return touch.isActive();
        },
      };
    },
  };
}
