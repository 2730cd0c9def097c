import type { Handset } from '../Handset.ts';
import { layOut } from '../layout/layOut.ts';
import { isScroller, isWindow, type Point, type View } from '../View.ts';

const NOWHERE = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };

/** An iPhone's ring for reloading stands beside what the list holds. */
export const contentOf = ({ children }: View) => children.find(({ name }) => !name.includes('Refresh'));

/** Knows the views that are there, what each stands in, and where. */
export function openTree(handset: Handset) {
  /** The latest version of each view, and the one that it stands in. */
  const latest = new Map<number, View>();
  const parents = new Map<number, View>();
  const scrolls = new Map<number, Point>();

  const frameOf = (view?: View) => handset.frames.get(view?.tag ?? 0) ?? NOWHERE;

  function gather(view: View, parent?: View) {
    latest.set(view.tag, view);
    if (parent) parents.set(view.tag, parent);
    if (isScroller(view)) {
      if (!scrolls.has(view.tag)) scrolls.set(view.tag, { x: 0, y: 0, ...view.props.contentOffset });
      view.scrolled = scrolls.get(view.tag);
    }
    view.children.forEach((child) => gather(child, view));
  }

  const tree = {
    latest,
    frameOf,
    now: (view: View) => latest.get(view.tag) ?? view,
    parentOf: ({ tag }: View) => parents.get(tag),
    /** How far a list has been moved. */
    scrollOf: (view?: View) => scrolls.get(view?.tag ?? 0) ?? { x: 0, y: 0 },

    place(views: View[]) {
      latest.clear();
      parents.clear();
      views.forEach((view) => gather(view));
      handset.views = views;
      handset.frames = layOut(views, handset.size);
    },
    scroll({ tag }: View, spot: Point) {
      scrolls.set(tag, spot);
      tree.place(handset.views);
    },

    /** An iPhone's lists don't say which way they move. */
    isAcross: (view: View) =>
      isScroller(view) &&
      (view.name.includes('Horizontal') || frameOf(contentOf(view)).width > frameOf(view).width + 1),

    isWithin(outer: View, view: View) {
      let one = parents.get(view.tag);
      while (one && one.tag !== outer.tag) one = parents.get(one.tag);
      return !!one;
    },

    /** Where a view is in one around it as long as no list has been moved, or in the window that it stands in. */
    placeIn(outer: View, view: View): Point | undefined {
      const at = { x: 0, y: 0 };
      let isOutside = false;
      for (let one = latest.get(view.tag); one && one.props.display !== 'none'; one = parents.get(one.tag)) {
        if (one.tag === outer.tag) return at;
        isOutside ||= isWindow(one);
        if (isOutside) continue;
        at.x += frameOf(one).x;
        at.y += frameOf(one).y;
      }
    },

    /** A navigator removes the screens below the last one, and a new window takes the focus. */
    canHaveFocus({ tag }: View) {
      const window = [...latest.values()].findLast(isWindow);
      for (let view = latest.get(tag); view && view !== window; view = parents.get(view.tag)) {
        const outer = parents.get(view.tag);
        if (!outer) return !window;
        if (outer.name === 'RNSScreenStack' && outer.children.at(-1) !== view) return false;
      }
      return latest.has(tag);
    },
  };
  return tree;
}
