export type Point = { x: number; y: number };

/** What React Native's renderer has made for one element. A change makes a new one with the same tag. */
export type View = {
  readonly tag: number;
  /** That of the native component. */
  readonly name: string;
  readonly props: Readonly<Record<string, any>>;
  /** By which the renderer knows it in events. */
  readonly handle: object;
  readonly children: View[];
  /** How far a list has been moved. */
  scrolled?: Point;
};

/** The measures of a phone, in points. `top` and `bottom` are what the system's bars take. */
export type Size = { width: number; height: number; top: number; bottom: number; density: number };

export const isWindow = ({ name }: View) => name.endsWith('ModalHostView');
export const isScroller = ({ name }: View) => name.endsWith('ScrollView');
export const canScroll = (view: View) => isScroller(view) && view.props.scrollEnabled !== false;
export const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTSelectableText';
export const isInput = ({ name }: View) => name.includes('TextInput');

/** The navigator keeps screens that nobody sees, and describes its own header, which this app doesn't show. */
export const isShown = ({ name, props }: View) =>
  props.display !== 'none' &&
  props.activityState !== 0 &&
  !/^(RNSScreenStackHeaderConfig|DebuggingOverlay)$/.test(name);
