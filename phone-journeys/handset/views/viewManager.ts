/*
 * Plays the native side of React Native's renderer: it keeps the views that the renderer builds,
 * lays them out, and sends events back through the handler registered with it. Views are plain
 * objects, and a change makes a copy under the same tag, so the handset knows nothing of it until
 * `completeRoot` hands over the whole tree. Then the tree is placed, the lists follow, and the
 * views are told their places. Code that holds an older copy has to look up the latest one by its
 * tag.
 */
import type { Handset } from '../Handset.ts';
import { isInput, isScroller, type View } from '../View.ts';
import { openLists } from './lists.ts';
import { contentOf, openTree } from './tree.ts';

/** Takes the views that React Native's renderer makes, puts them in their places, and tells them about it. */
export function viewManager(handset: Handset) {
  const { own, later } = handset;
  const isAndroid = handset.system === 'android';
  /** The places that views know of. */
  const told = new Map<number, string>();
  // Stays unset until the renderer registers its handler, so telling a view anything before that
  // throws.
  let hear: (handle: object, type: string, payload: object) => void;

  const tell = (view: View, type: string, payload: object = {}) => hear(view.handle, type, own(payload));
  const tellLater = (view: View, type: string, payload?: object) => later(() => tell(view, type, payload));
  const tree = openTree(handset);
  const { latest, frameOf, scrollOf, placeIn } = tree;
  const lists = openLists(handset, tree, tellLater);

  const greetWindow = (provider: View) => tellLater(provider, 'topInsetsChange', handset.safeArea);

  /** Tells each view its place when that has changed, and every picture that it is there. */
  function greet(view: View) {
    const { tag, name, props, children } = view;
    const { x, y, width, height } = frameOf(view);
    // Joined into one string so that places compare by value: a row at 0, 56 that is 390 by 56
    // gives 0,56,390,56.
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
    // Has to come after the checks above, which take a tag that isn't in the map yet for a new
    // view.
    told.set(tag, spot);
    children.forEach(greet);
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
    // Answers at once, unlike the two above. `placeIn` finds no place if `outer` isn't around the
    // view, and then `fail` is called.
    measureLayout(view: View, outer: View, fail: () => void, answer: Answer) {
      const place = placeIn(outer, view);
      if (place) answer(place.x, place.y, frameOf(view).width, frameOf(view).height);
      else fail();
    },
  };

  /** The view that React Native has given the touch to. */
  let taker: number | undefined;

  // Props that aren't among the changes stay. The copy shares its array of children with the old
  // view; the clones below that get new children start with an array of their own, because
  // `appendChild` pushes into it.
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
      // Must come before `place`, which overwrites the frames: the lists compare the old ones with
      // the new ones in `follow`.
      const follow = lists.noteChange();
      tree.place(views);
      follow();
      views.forEach(greet);
      handset.windows.follow(views);
      handset.wheels.follow(views);
      handset.keyboard.follow(tree.canHaveFocus);
      handset.onDraw();
    },
    dispatchCommand({ tag }: View, command: string, args: unknown[]) {
      const view = latest.get(tag);
      if (!view) return;
      if (command === 'focus') later(() => handset.keyboard.focus(view));
      if (command === 'blur') handset.keyboard.blurSoon(view);
      if (command === 'setTextAndSelection') {
        const [, text, start] = args as [number, string | null, number];
        if (text !== null) handset.keyboard.rewrite(view, text);
        if (start >= 0) handset.keyboard.putCursor(start, view);
      }
      if (command === 'scrollTo') lists.scrollAsAsked(view, ...(args as [number, number]));
      if (command === 'scrollToEnd') lists.scrollToEnd(view);
    },
    // A view that gives up the touch after another has got it changes nothing: with 7 as the
    // taker, a release by 5 leaves 7.
    setIsJSResponder({ tag }: View, isTaker: boolean) {
      if (isTaker) taker = tag;
      else if (taker === tag) taker = undefined;
    },
    configureNextLayoutAnimation({ duration }: { duration: number }, done: () => void) {
      // Holds for the next change alone, as the lists set it back to 0 once they have followed, so
      // it has to be called before `completeRoot`.
      lists.prepare(duration);
      later(done, duration);
    },
    sendAccessibilityEvent() {},
  };

  /** How the app asks when it treats views as a browser's elements. */
  const dom = {
    ...measuring,
    linkRootNode: () => ({}),
    getBoundingClientRect: boxOf,
    isConnected: (view?: View) => latest.has(view?.tag ?? 0),
    getParentNode: (view: View) => tree.parentOf(view)?.handle,
    getChildNodes: (view: View) => own((latest.get(view.tag)?.children ?? []).map(({ handle }) => handle)),
    getScrollPosition: (view: View) => own([scrollOf(view).x, scrollOf(view).y]),
    getInnerSize: (view: View) => boxOf(view).slice(2),
    getScrollSize: (view: View) => boxOf(contentOf(tree.now(view))).slice(2),
    /** 20 if the other one is within it. */
    compareDocumentPosition: (view: View, other: View) => (tree.isWithin(view, other) ? 20 : 1),
  };

  return {
    fabric,
    dom,
    tell,
    /** The latest version of a view. */
    now: tree.now,
    isAcross: tree.isAcross,
    bringInSight: lists.bringInSight,
    roll: lists.roll,
    pull: lists.pull,
    /** The window has another size. */
    refit() {
      tree.place(handset.views);
      handset.views.forEach(greet);
      // `greet` tells a provider its insets just once, when it is new, so they are sent again
      // here.
      [...latest.values()].filter(({ name }) => name === 'RNCSafeAreaProvider').forEach(greetWindow);
    },
    /**
     * Lists don't move while a view around them has the touch (`RCTScrollViewComponentView.mm`, `JSResponderHandler.kt`).
     * On Androids another list may have it. What is only there for React Native is no view of the phone.
     */
    isHeld(list: View, path: View[]) {
      // The path runs from the outside in, so this looks at what stands around the list: in a path
      // of 1, 4, 9 with 9 as the list, 1 or 4 can hold it, but 9 can't.
      const holder = path.slice(0, path.indexOf(list)).find(({ tag }) => tag === taker);
      return !!holder && holder.props.display !== 'contents' && !(isAndroid && isScroller(holder));
    },
  };
}
