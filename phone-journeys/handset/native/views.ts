import type { Handset } from '../Handset.ts';
import { type Frames, layOut } from '../layout/layOut.ts';
import { canScroll, isInput, isScroller, isWindow, type Point, type View } from '../View.ts';
import { keptPlaces } from './keptPlace.ts';
import { shrinkingLists } from './shrinkingLists.ts';

/** In ms. */
const FRAME = 16;

const NOWHERE = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };

/** An iPhone's ring for reloading stands beside what the list holds. */
const contentOf = ({ children }: View) => children.find(({ name }) => !name.includes('Refresh'));

/** Takes the views that React Native's renderer makes, puts them in their places, and tells them about it. */
export function viewManager(handset: Handset) {
  const { size, own, later } = handset;
  const isAndroid = handset.system === 'android';
  /** The latest version of each view, and the one that it stands in. */
  const latest = new Map<number, View>();
  const parents = new Map<number, View>();
  const scrolls = new Map<number, Point>();
  /** The places that views know of. */
  const told = new Map<number, string>();
  const shrinking = shrinkingLists(handset);
  let hear: (handle: object, type: string, payload: object) => void;

  const frameOf = (view?: View) => handset.frames.get(view?.tag ?? 0) ?? NOWHERE;
  const scrollOf = (view?: View) => scrolls.get(view?.tag ?? 0) ?? { x: 0, y: 0 };
  const tell = (view: View, type: string, payload: object = {}) => hear(view.handle, type, own(payload));
  const tellLater = (view: View, type: string, payload?: object) => later(() => tell(view, type, payload));

  function gather(view: View, parent?: View) {
    latest.set(view.tag, view);
    if (parent) parents.set(view.tag, parent);
    if (isScroller(view)) {
      if (!scrolls.has(view.tag)) scrolls.set(view.tag, { x: 0, y: 0, ...view.props.contentOffset });
      view.scrolled = scrolls.get(view.tag);
    }
    view.children.forEach((child) => gather(child, view));
  }
  function place(views: View[]) {
    latest.clear();
    parents.clear();
    views.forEach((view) => gather(view));
    handset.views = views;
    handset.frames = layOut(views, size);
  }

  const greetWindow = (provider: View) => tellLater(provider, 'topInsetsChange', handset.safeArea);

  /** Tells each view its place when that has changed, and every picture that it is there. */
  function greet(view: View) {
    const { tag, name, props, children } = view;
    const { x, y, width, height } = frameOf(view);
    const spot = [x, y, width, height].join();
    if (props.onLayout && told.get(tag) !== spot)
      tellLater(view, 'topLayout', { layout: { x, y, width, height } });
    if (!told.has(tag) && name.includes('Image')) {
      const [{ uri = '' } = {}] = [props.source ?? []].flat();
      void handset.pictures
        .sizeOf(uri)
        .then((source) => tell(view, 'topLoad', { source: { ...source, url: uri } }));
    }
    if (!told.has(tag) && name === 'RNCSafeAreaProvider') greetWindow(view);
    if (!told.has(tag) && isInput(view) && props.autoFocus) later(() => handset.keyboard.focus(view));
    told.set(tag, spot);
    children.forEach(greet);
  }

  function tellScroll(view: View, type: string) {
    const sizeOf = ({ width, height }: typeof NOWHERE) => ({ width, height });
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
    scrolls.set(view.tag, spot);
    place(handset.views);
    tellScroll(view, 'topScroll');
  }
  function scrollTo(view: View, x: number, y: number) {
    moveTo(view, within(view, x, y));
    tellScroll(view, 'topMomentumScrollEnd');
  }

  /** The last changes, as long as an Android draws them. What the app asks of a list then comes before them. */
  let undrawn: Frames | undefined;
  function scrollAsAsked(view: View, x: number, y: number) {
    const now = handset.frames;
    if (undrawn?.has(view.tag)) handset.frames = undrawn;
    const spot = within(view, x, y);
    handset.frames = now;
    scrollTo(view, spot.x, spot.y);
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
  function settleLists() {
    [...latest.values()].filter(isScroller).forEach(bringBack);
    for (const [tag, way] of waysOf!(handset.frames)) {
      const list = latest.get(tag);
      if (list) scrollTo(list, scrollOf(list).x, scrollOf(list).y + way);
    }
    waysOf = undefined;
  }

  /** What a list leaves of a finger's way moves the next one around it that still can, on Androids. */
  function handOn(list: View, down: number) {
    for (let one = parents.get(list.tag); one && !isWindow(one) && down; one = parents.get(one.tag)) {
      if (!isScroller(one) || isAcross(one)) continue;
      const { x, y } = scrollOf(one);
      const spot = within(one, x, y + down);
      if (spot.y !== y) moveTo(one, spot);
      down -= spot.y - y;
    }
  }

  /** A navigator removes the screens below the last one, and a new window takes the focus. */
  function canHaveFocus({ tag }: View) {
    const window = [...latest.values()].findLast(isWindow);
    for (let view = latest.get(tag); view && view !== window; view = parents.get(view.tag)) {
      const outer = parents.get(view.tag);
      if (!outer) return !window;
      if (outer.name === 'RNSScreenStack' && outer.children.at(-1) !== view) return false;
    }
    return latest.has(tag);
  }

  /** Android moves the lists around a text box that gets the focus, or `only` some, until all of it is in sight. */
  function bringInSight(box: View, only: (list: View) => boolean = () => true) {
    for (let list = parents.get(box.tag); list && !isWindow(list); list = parents.get(list.tag)) {
      if (!isScroller(list) || isAcross(list) || !only(list)) continue;
      const { x, y } = scrollOf(list);
      const top = placeIn(list, box)!.y;
      const end = top + frameOf(box).height - frameOf(list).height;
      if (end > y || top < y) scrollTo(list, x, end > y ? end : top);
    }
  }

  /** Where a view is in one around it as long as no list has been moved, or in the window that it stands in. */
  function placeIn(outer: View, view: View): Point | undefined {
    const at = { x: 0, y: 0 };
    let isOutside = false;
    for (let one = latest.get(view.tag); one && one.props.display !== 'none'; one = parents.get(one.tag)) {
      if (one.tag === outer.tag) return at;
      isOutside ||= isWindow(one);
      if (isOutside) continue;
      at.x += frameOf(one).x;
      at.y += frameOf(one).y;
    }
  }
  const boxOf = (view?: View) => {
    const { left, top, width, height } = frameOf(view);
    return own([left, top, width, height]);
  };
  type Answer = (...places: number[]) => void;
  const measuring = {
    measure(view: View, answer: Answer) {
      const { x, y, width, height, left, top } = frameOf(view);
      later(() => answer(x, y, width, height, left, top));
    },
    measureInWindow: (view: View, answer: Answer) => later(() => answer(...boxOf(view))),
    measureLayout(view: View, outer: View, fail: () => void, answer: Answer) {
      const place = placeIn(outer, view);
      if (place) answer(place.x, place.y, frameOf(view).width, frameOf(view).height);
      else fail();
    },
  };

  /** The view that React Native has given the touch to. */
  let taker: number | undefined;

  const changed = (view: View, changes: object) => ({ ...view, props: { ...view.props, ...changes } });
  const fabric = {
    ...measuring,
    registerEventHandler: (handler: typeof hear) => void (hear = handler),
    createNode: (tag: number, name: string, _root: number, props: object | null, handle: object): View => ({
      tag,
      name,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNodeWithNewProps: changed,
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, changes: object) => ({
      ...changed(view, changes),
      children: [],
    }),
    appendChild: (view: View, child: View) => view.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (views: View[], view: View) => views.push(view),
    completeRoot(_root: number, views: View[]) {
      const before = handset.frames;
      if (isAndroid && !undrawn) {
        undrawn = before;
        later(() => (undrawn = undefined), FRAME);
      }
      if (!waysOf) {
        waysOf = keptPlaces(latest.values(), contentOf, before);
        later(settleLists);
      }
      place(views);
      shrinking.follow(latest.values(), before, handset.frames);
      const { focused } = handset.keyboard;
      const isLower = (list: View) => frameOf(list).height < (before.get(list.tag)?.height ?? 0);
      if (isAndroid && focused) bringInSight(focused, isLower);
      views.forEach(greet);
      handset.windows.follow(views);
      handset.keyboard.follow(canHaveFocus);
      handset.onDraw();
    },
    dispatchCommand({ tag }: View, command: string, args: unknown[]) {
      const view = latest.get(tag);
      if (!view) return;
      if (command === 'focus') later(() => handset.keyboard.focus(view));
      if (command === 'blur') later(() => handset.keyboard.blur(view));
      if (command === 'setTextAndSelection') {
        const [, text, start] = args as [number, string | null, number];
        handset.keyboard.rewrite(text);
        if (start >= 0) handset.keyboard.putCursor(start, view);
      }
      if (command === 'scrollTo') scrollAsAsked(view, ...(args as [number, number]));
      if (command === 'scrollToEnd')
        scrollTo(view, ...((isAcross(view) ? [1e6, 0] : [0, 1e6]) as [number, number]));
    },
    setIsJSResponder({ tag }: View, isTaker: boolean) {
      if (isTaker) taker = tag;
      else if (taker === tag) taker = undefined;
    },
    configureNextLayoutAnimation({ duration }: { duration: number }, done: () => void) {
      shrinking.prepare(duration);
      later(done, duration);
    },
    sendAccessibilityEvent() {},
  };

  /** An iPhone's lists don't say which way they move. */
  const isAcross = (view: View) =>
    isScroller(view) &&
    (view.name.includes('Horizontal') || frameOf(contentOf(view)).width > frameOf(view).width + 1);

  function outerOf({ tag }: View) {
    const tags: number[] = [];
    for (let outer = parents.get(tag); outer; outer = parents.get(outer.tag)) tags.push(outer.tag);
    return tags;
  }

  /** How the app asks when it treats views as a browser's elements. */
  const dom = {
    ...measuring,
    linkRootNode: () => ({}),
    getBoundingClientRect: boxOf,
    isConnected: (view?: View) => latest.has(view?.tag ?? 0),
    getParentNode: (view: View) => parents.get(view.tag)?.handle,
    getChildNodes: (view: View) => own((latest.get(view.tag)?.children ?? []).map(({ handle }) => handle)),
    getScrollPosition: (view: View) => own([scrollOf(view).x, scrollOf(view).y]),
    getInnerSize: (view: View) => boxOf(view).slice(2),
    getScrollSize: (view: View) => boxOf(contentOf(latest.get(view.tag) ?? view)).slice(2),
    /** 20 if the other one is within it. */
    compareDocumentPosition: (view: View, other: View) => (outerOf(other).includes(view.tag) ? 20 : 1),
  };

  return {
    fabric,
    dom,
    tell,
    isAcross,
    bringInSight,
    /** The latest version of a view. */
    now: (view: View) => latest.get(view.tag) ?? view,
    /** The window has another size. */
    refit() {
      place(handset.views);
      handset.views.forEach(greet);
      [...latest.values()].filter(({ name }) => name === 'RNCSafeAreaProvider').forEach(greetWindow);
    },
    /**
     * Lists don't move while a view around them has the touch (`RCTScrollViewComponentView.mm`, `JSResponderHandler.kt`).
     * On Androids another list may have it. What is only there for React Native is no view of the phone.
     */
    isHeld(list: View, path: View[]) {
      const holder = path.slice(0, path.indexOf(list)).find(({ tag }) => tag === taker);
      return !!holder && holder.props.display !== 'contents' && !(isAndroid && isScroller(holder));
    },
    /** A list goes on rolling after a finger has left it, or comes to rest. Androids only tell whoever asks for it. */
    roll(list: View, isRolling: boolean) {
      if (!isAndroid || list.props.sendMomentumEvents)
        tellScroll(list, isRolling ? 'topMomentumScrollBegin' : 'topMomentumScrollEnd');
    },
    /** A finger takes a list, moves it, and lets it go. */
    pull(view: View) {
      const list = () => latest.get(view.tag) ?? view;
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
}
