/*
 * Turns the props of a view into calls on its Yoga node. While the module loads, it fills one
 * table from a prop's name to a setter, and `applyStyle` looks the props up there. What depends on
 * the kind of view comes after that, because a later call replaces what a prop has set.
 */
import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';

import { isWindow, type Size, type View } from '../View.ts';

type Setter = (node: any, value: unknown) => void;
const setters: Record<string, Setter> = {};

/** "space-between" is called `SpaceBetween` by the layout engine. */
const pascal = (word: unknown) => String(word).replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());
const capital = (name: string) => name[0].toUpperCase() + name.slice(1);

const words: Record<string, object> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  boxSizing: BoxSizing,
  display: Display,
  flexDirection: FlexDirection,
  justifyContent: Justify,
  overflow: Overflow,
};
// `alignItems: 'flex-start'` becomes `node.setAlignItems(Align.FlexStart)`: the prop's name gives
// the method, its value the member of the enum.
for (const [name, values] of Object.entries(words))
  setters[name] = (node, value) => node[`set${capital(name)}`](values[pascal(value) as never]);
setters.position = (node, value) => node.setPositionType(PositionType[pascal(value) as never]);
// `pascal` would make "Nowrap" of "nowrap", but the enum spells it `NoWrap`.
setters.flexWrap = (node, value) =>
  node.setFlexWrap(value === 'nowrap' ? Wrap.NoWrap : Wrap[pascal(value) as never]);

const measures = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis'],
];
for (const name of measures) setters[name] = (node, value) => node[`set${capital(name)}`](value);
setters.aspectRatio = (node, value) => {
  // "16/9" gives 16 / 9, and a plain 1.5 gives 1.5 / 1.
  const [width, height = 1] = String(value).split('/').map(Number);
  node.setAspectRatio(width / height);
};
setters.gap = (node, value) => node.setGap(Gutter.All, value);
setters.rowGap = (node, value) => node.setGap(Gutter.Row, value);
setters.columnGap = (node, value) => node.setGap(Gutter.Column, value);

const ends = ['Horizontal', 'Vertical', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End'] as const;
// The empty end stands for `padding`, `margin` and `borderWidth` themselves. Yoga keeps each edge
// apart and prefers the narrower one, so the order of the props doesn't matter.
for (const end of ['', ...ends] as const) {
  const edge = end ? Edge[end] : Edge.All;
  setters[`padding${end}`] = (node, value) => node.setPadding(edge, value);
  setters[`margin${end}`] = (node, value) => node.setMargin(edge, value);
  setters[`border${end}Width`] = (node, value) => node.setBorder(edge, value);
}
// Without the first two, as no position is called "horizontal" or "vertical".
for (const end of ends.slice(2))
  setters[end.toLowerCase()] = (node, value) => node.setPosition(Edge[end], value);
setters.inset = (node, value) => node.setPosition(Edge.All, value);

function fill(node: Node, width: number | '100%', height: number | '100%') {
  node.setPositionType(PositionType.Absolute);
  node.setPosition(Edge.Left, 0);
  node.setPosition(Edge.Top, 0);
  node.setWidth(width);
  node.setHeight(height);
}

export function applyStyle(node: Node, view: View, size: Size) {
  const { name, props } = view;
  // Props without a setter, such as colours, don't concern the layout and are passed over.
  for (const [key, value] of Object.entries(props)) if (value != null) setters[key]?.(node, value);
  if (/^RNS(Modal)?Screen$/.test(name)) fill(node, '100%', '100%');
  if (isWindow(view)) fill(node, size.width, size.height);
  if (name === 'RNSScreenStackHeaderConfig') node.setDisplay(Display.None);
  // An iPhone's wheels bring their own size (`RNDateTimePickerComponentView.mm`).
  if (name === 'RNDateTimePicker') {
    node.setWidth(330);
    node.setHeight(216);
  }
  if (name === 'RNCSafeAreaView') keepOffBars(node, props, size);
  if (name === 'AndroidTextInput') padInput(node, props);
}

function keepOffBars(node: Node, props: View['props'], size: Size) {
  for (const [end, bar] of [
    ['Top', size.top],
    ['Bottom', size.bottom],
  ] as const) {
    // An edge that is missing or "off" keeps the padding from the props. Otherwise the bar is
    // added to it: `paddingTop` 10 under a bar of 24 makes 34.
    const mode = props.edges?.[end.toLowerCase()];
    if (mode && mode !== 'off')
      node.setPadding(Edge[end], (props[`padding${end}`] ?? props.padding ?? 0) + bar);
  }
}

/** Android's text boxes have a background of their own, which brings these. */
export const INPUT_PADDING = { Left: 4, Right: 4, Top: 10, Bottom: 11 };

function padInput(node: Node, props: View['props']) {
  // The empty name lets a plain `padding` count for every side. With only `paddingVertical: 8`,
  // left and right get 4 each, while top and bottom stay at 8. Setting them here would beat the
  // app's value, since a single edge wins over a general one.
  const has = (...names: string[]) => ['', ...names].some((end) => props[`padding${end}`] != null);
  if (!has('Start', 'Left', 'Horizontal')) node.setPadding(Edge.Left, INPUT_PADDING.Left);
  if (!has('End', 'Right', 'Horizontal')) node.setPadding(Edge.Right, INPUT_PADDING.Right);
  if (!has('Top', 'Vertical')) node.setPadding(Edge.Top, INPUT_PADDING.Top);
  if (!has('Bottom', 'Vertical')) node.setPadding(Edge.Bottom, INPUT_PADDING.Bottom);
}
