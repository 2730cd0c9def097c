import type { Handset } from '../Handset.ts';
import { widthOf } from '../layout/fonts.ts';
import { inputOf } from '../layout/lines.ts';
import { canScroll, isInput, isWindow, type Point, type View } from '../View.ts';

type Config = Record<string, number | boolean | undefined>;
type Pan = { tag: number; detector: View; config: Config; isWaiting: boolean };

/** As react-native-gesture-handler names them to the app. */
const States = { UNDETERMINED: 0, FAILED: 1, BEGAN: 2, CANCELLED: 3, ACTIVE: 4, END: 5 };
/** How far a finger moves before something follows it, in points. */
const SLOP = 8;

const isBeyond = (config: Config, range: string, { x, y }: Point) =>
  x < Number(config[`${range}XStart`]) ||
  x > Number(config[`${range}XEnd`]) ||
  y < Number(config[`${range}YStart`]) ||
  y > Number(config[`${range}YEnd`]);

function isMeant(config: Config, way: Point) {
  const hasRange = Object.keys(config).some((key) => key.startsWith('activeOffset'));
  const least = Number(config.minDist ?? (hasRange ? Infinity : SLOP));
  return Math.hypot(way.x, way.y) >= least || isBeyond(config, 'activeOffset', way);
}

const hasFailed = (config: Config, way: Point) =>
  isBeyond(config, 'failOffset', way) || (!!config.activateAfterLongPress && Math.hypot(way.x, way.y) > SLOP);

/** Gestures that follow one finger. Pinches aren't played. */
export function openGestures(handset: Handset) {
  const { system, screen } = handset;
  const pans = new Map<number, Config>();
  /** Gestures that stand for a list, and so take the finger before any list. */
  const natives = new Set<number>();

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

  return {
    module: {
      install: () => true,
      installUIRuntimeBindings: () => true,
      createGestureHandler(kind: string, tag: number) {
        if (kind === 'PanGestureHandler') pans.set(tag, {});
        if (kind === 'NativeViewGestureHandler') natives.add(tag);
      },
      setGestureHandlerConfig: (tag: number, config: Config) => void (pans.has(tag) && pans.set(tag, config)),
      dropGestureHandler: (tag: number) => void pans.delete(tag),
    },

    /** A finger has come down on the last of these views. Its moves say who follows it. The lists are those in `held`. */
    begin(path: View[], held: View[], start: Point) {
      let at = start;
      let from = start;
      let speed = { x: 0, y: 0 };
      let active: Pan | undefined;
      const lists = keepsFinger(held.at(-1)!) ? [] : listsAt(held);
      const touched = path
        .filter(({ name }) => name === 'RNGestureHandlerDetector')
        .reverse()
        .flatMap((detector) => [...detector.props.handlerTags].map((tag: number) => ({ tag, detector })))
        .map((pan): Pan => ({ ...pan, config: pans.get(pan.tag) ?? { enabled: false }, isWaiting: true }))
        .filter(({ config }) => config.enabled !== false);

      function tell({ tag: handlerTag, detector }: Pan, state: number, oldState?: number) {
        const [translationX, translationY] = [at.x - from.x, at.y - from.y];
        const place = { x: at.x, y: at.y, absoluteX: at.x, absoluteY: at.y };
        const velocity = { velocityX: speed.x, velocityY: speed.y };
        const handlerData = { ...place, translationX, translationY, ...velocity };
        const type = oldState === undefined ? 'topGestureHandlerEvent' : 'topGestureHandlerStateChange';
        screen.tell(detector, type, { handlerTag, state, oldState, handlerData });
      }
      function leave(pan: Pan, state: number) {
        if (pan.isWaiting) tell(pan, state, pan === active ? States.ACTIVE : States.BEGAN);
        pan.isWaiting = false;
      }
      function activate(pan: Pan) {
        touched.filter((other) => other !== pan).forEach((other) => leave(other, States.CANCELLED));
        active = pan;
        from = at;
        tell(pan, States.ACTIVE, States.BEGAN);
      }
      const end = (state: number) =>
        touched.forEach((pan) => leave(pan, pan === active ? state : States.FAILED));
      touched.forEach((pan) => tell(pan, States.BEGAN, States.UNDETERMINED));

      return {
        /** Until what can be dragged has noticed it. */
        rest() {
          const held = touched.find(({ config }) => config.activateAfterLongPress);
          if (held) activate(held);
          return !!held;
        },
        /** After so many ms. Returns the list that has taken the finger, or whether a gesture has. */
        move(to: Point, time: number): View | boolean {
          speed = { x: ((to.x - at.x) / time) * 1000, y: ((to.y - at.y) / time) * 1000 };
          at = to;
          const way = { x: to.x - start.x, y: to.y - start.y };
          for (const pan of active ? [] : touched.filter(({ isWaiting }) => isWaiting)) {
            if (hasFailed(pan.config, way)) leave(pan, States.FAILED);
            else if (!active && isMeant(pan.config, way)) activate(pan);
          }
          const list = lists.find((one) => Math.abs(screen.isAcross(one) ? way.x : way.y) > SLOP);
          if (list && !(active && canHold(held, list))) {
            end(States.CANCELLED);
            return list;
          }
          if (active) tell(active, States.ACTIVE);
          return !!active;
        },
        end: () => end(States.END),
      };
    },
  };
}
