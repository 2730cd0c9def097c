import type { Point, View } from '../View.ts';
import type { Frames } from './layOut.ts';

/**
 * A view as the phone itself keeps it. Most views only arrange others: what lies in those doesn't lie in them there, but
 * in the next one around that `holds` it. `around` are the views in between.
 */
export type Layer = { view: View; around: View[]; holds: boolean };

/** The window, or a view. */
type Outer = Pick<View, 'children'> & Partial<View>;

/** Each of these makes a view hold what lies in it, unless it says this (`ViewShadowNode.cpp`). */
const plain: Record<string, unknown> = {
  collapsable: true,
  opacity: 1,
  overflow: 'visible',
  importantForAccessibility: 'auto',
  nativeID: '',
  accessible: false,
  accessibilityElementsHidden: false,
  accessibilityViewIsModal: false,
  removeClippedSubviews: false,
  elevation: 0,
  cursor: 'auto',
  mixBlendMode: 'normal',
  isolation: 'auto',
  zIndex: undefined,
  transform: undefined,
  filter: undefined,
  shadowColor: undefined,
};
const isTouchHandler = (name: string) =>
  /^on(Pointer|Touch|Click|Responder|(Move|Start)ShouldSet|ShouldBlock|(Got|Lost)Pointer)/.test(name);

const isDetector = ({ name }: Partial<View>) => name === 'RNGestureHandlerDetector';

const isHolder = (view: View, outer: Outer) =>
  isDetector(view) || (view.props.display !== 'contents' && (view.name !== 'RCTView' || isKept(view, outer)));

const isKept = ({ props }: View, outer: Outer) =>
  isDetector(outer) ||
  outer.props?.collapsableChildren === false ||
  props.display === 'none' ||
  /^(none|box-only)$/.test(props.pointerEvents) ||
  Object.entries(props).some(
    ([prop, value]) =>
      value != null && (prop in plain ? value !== plain[prop] : !!value && isTouchHandler(prop)),
  );

/** What stands for a gesture lies as high as what it is around. */
const heightOf = (view: View): number =>
  isDetector(view) && view.children.length === 1 ? heightOf(view.children[0]) : (view.props.zIndex ?? 0);

const spread = (outer: Outer, around: View[]): Layer[] =>
  outer.children.flatMap((view) => {
    const holds = isHolder(view, outer);
    return [{ view, around, holds }, ...(holds ? [] : spread(view, [...around, view]))];
  });

/**
 * What a view holds, in the order in which it is painted: the last lies on top. A `zIndex` counts among all of that,
 * however deep the app has put it (`sliceChildShadowNodeViewPairs.cpp`).
 */
export const layersIn = (outer: Outer) =>
  spread(outer, []).sort((one, other) => heightOf(one.view) - heightOf(other.view));

/** Where a layer is in what holds it. */
export const placeOf = ({ view, around }: Layer, frames: Frames): Point =>
  [...around, view]
    .map(({ tag }) => frames.get(tag)!)
    .reduce((sum, { x, y }) => ({ x: sum.x + x, y: sum.y + y }), { x: 0, y: 0 });
