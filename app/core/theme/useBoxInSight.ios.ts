import {
  type ComponentProps,
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
// eslint-disable-next-line no-restricted-syntax -- only tells which box has the focus
import { Keyboard, type ScrollView, TextInput } from 'react-native';

/** In points: what a box shows below its text. */
const BELOW = 45;
/** In ms: until the page has come to rest above an open keyboard. */
const REST = 150;

/**
 * Keeps the box in which somebody types above the keyboard, also while it grows. An iPhone itself does so
 * only for boxes of one line.
 */
export function useBoxInSight({ ref, ...props }: ComponentProps<typeof ScrollView>) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useImperativeHandle(ref, () => scroller.current!, []);
  const room = useRef(0);
  const long = useRef(0);
  const known = useRef<{ box?: object; height: number }>({ height: 0 });
  const isMoving = useRef(false);

  /** `longer` is by how much the content has grown: a text that is pasted first of all makes the box grow unseen. */
  function bringInSight(isCovered: boolean, longer = 0) {
    const box = TextInput.State.currentlyFocusedInput();
    const view = scroller.current?.getNativeScrollRef();
    const content = scroller.current?.getInnerViewRef();
    if (!box || !view || !content || props.horizontal) return;
    box.measureLayout(content, (_left, top, _width, height) => {
      const grown = known.current.box === box ? height - known.current.height : longer;
      known.current = { box, height };
      const hidden = top + height + BELOW - view.scrollTop - room.current;
      if (hidden <= 0 || !(isCovered || grown > 0)) return;
      isMoving.current ||= isCovered;
      // In a box that is too high, the line where he types stays where it is.
      const way = height + BELOW < room.current ? hidden : Math.max(grown, 0);
      scroller.current?.scrollTo({ y: view.scrollTop + way });
    });
  }

  // A page shrinks as slowly as the keyboard opens. Until then it can't scroll to its end.
  const finish = useEffectEvent(() => {
    if (isMoving.current) bringInSight(true);
    isMoving.current = false;
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const heard = Keyboard.addListener('keyboardDidShow', () => {
      clearTimeout(timer);
      timer = setTimeout(() => finish(), REST);
    });
    return () => {
      heard.remove();
      clearTimeout(timer);
    };
  }, []);

  return {
    ...props,
    ref: scroller,
    onScrollBeginDrag(event) {
      props.onScrollBeginDrag?.(event);
      isMoving.current = false;
    },
    onLayout(event) {
      props.onLayout?.(event);
      const { height } = event.nativeEvent.layout;
      const isCovered = height < room.current;
      room.current = height;
      if (isCovered) bringInSight(true);
    },
    onContentSizeChange(width, height) {
      props.onContentSizeChange?.(width, height);
      const longer = height - long.current;
      long.current = height;
      bringInSight(false, longer);
    },
  } satisfies ComponentProps<typeof ScrollView>;
}
