/*
 * Draws a list that can be pulled down to load it again, with a line of text above it.
 * `followPull` listens to finger and mouse and reports the distance, which moves the list while
 * the pull lasts. On letting go the distance returns to 0, and a pull that was long enough calls
 * `onRefresh`, unless a refresh is already running.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import { colors, space, text } from '../../../core/theme/theme';
import { pullText } from './pullText';
import type { PullProps } from './PullToRefresh';

const HEAD = isIOS ? 80 : 40;
/**
 * A pull must at least uncover the whole head: 80 where `isIOS` holds, otherwise 60 with a head of
 * 40.
 */
const ENOUGH = Math.max(HEAD, 60);

/** Browsers have no `RefreshControl`: here the list itself is pulled down, by finger or by mouse. */
export function PullToRefresh({ refreshing, onRefresh, loadedAt, children }: PullProps) {
  const [pulled, setPulled] = useState(0);
  const body = useRef<React.ComponentRef<typeof View>>(null);

  // The listeners are added only once, so a plain function would keep the `refreshing` and
  // `onRefresh` of the first render.
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= ENOUGH && !refreshing) void onRefresh?.();
  });
  useEffect(() => followPull(body.current as unknown as HTMLElement, setPulled, release), []);

  // Pulled further than the head is high, the list follows more slowly.
  const offset = pulled ? Math.min(pulled, HEAD) + Math.max(pulled - HEAD, 0) / 4 : refreshing ? HEAD : 0;
  // The finger's distance counts here, not the slowed offset: with a head of 40, a pull of 60
  // moves the list by 45 and is `ready`.
  const state = refreshing ? 'refreshing' : pulled >= ENOUGH ? 'ready' : 'pulling';

  return (
    <View style={styles.box}>
      {offset > 0 && (
        <View style={styles.head}>
          {refreshing && <ActivityIndicator size="small" color={colors.faint} />}
          <Text style={styles.text}>{pullText(state, loadedAt)}</Text>
        </View>
      )}
      <View ref={body} style={[styles.body, !pulled && slides, { transform: [{ translateY: offset }] }]}>
        {children}
      </View>
    </View>
  );
}

type Point = { clientX: number; clientY: number };

function followPull(
  body: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) {
  // Looked up once, when the effect runs: the first child has to be the element that scrolls.
  const scroller = body.firstElementChild as HTMLElement;
  const listeners = new AbortController();
  const { signal } = listeners;
  let start: Point | undefined;
  let distance = 0;

  const begin = (point: Point) => {
    start = scroller.scrollTop <= 0 ? point : undefined;
    distance = 0;
  };
  const move = ({ clientX, clientY }: Point, event: Event) => {
    if (!start) return;
    const down = clientY - start.clientY;
    // A swipe to the side is meant for the tabs around the list, even if it goes a little down.
    if (!distance && Math.abs(clientX - start.clientX) > Math.abs(down)) {
      // Gives up this touch until the next `begin`. Once the list has been pulled down, a move to
      // the side no longer ends it.
      start = undefined;
      return;
    }
    distance = scroller.scrollTop <= 0 ? Math.max(down, 0) : 0;
    // Keeps the browser from pulling the whole page.
    if (distance && event.cancelable) event.preventDefault();
    onPull(distance);
  };
  const end = () => {
    if (start && distance) onRelease(distance);
    start = undefined;
  };

  // `touchmove` can't be passive like this one, because `preventDefault` would then do nothing.
  body.addEventListener('touchstart', (event) => begin(event.touches[0]), { signal, passive: true });
  body.addEventListener('touchmove', (event) => move(event.touches[0], event), {
    signal,
    passive: false,
  });
  body.addEventListener('touchend', end, { signal });
  body.addEventListener('touchcancel', end, { signal });
  body.addEventListener('mousedown', (event) => begin(event), { signal });
  // On the document and the window, so that a mouse that leaves the list still pulls it and can
  // let go.
  document.addEventListener('mousemove', (event) => move(event, event), { signal });
  window.addEventListener('mouseup', end, { signal });
  return () => listeners.abort();
}

/**
 * Left out during a pull, or the list would lag behind the finger.
 */
const slides = { transitionProperty: 'transform', transitionDuration: '200ms' } as ViewStyle;

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  body: { flex: 1 },
  head: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEAD,
    flexDirection: 'row',
    gap: space.small,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: text.small, lineHeight: 17, textAlign: 'center', color: colors.faint },
});
