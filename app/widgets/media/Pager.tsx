import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { passedByTab } from '../../core/native/mouse-and-keys/passedByTab';
import { isIOS, isWeb } from '../../core/native/platform';
import { scrollsByTouch } from '../../core/native/touch/scrollsByTouch';
import { FrontContext } from '../page/front/useIsFront';
import { useArrowKeys } from './useArrowKeys';
import { useTrackpad } from './useTrackpad';

const SLIDE = { duration: 300 };
/** Points per second from which a flick turns the page. */
const FLICK = 400;
/** How far the end has to be pulled out, in points. */
const FAR = 60;

type Props = {
  count: number;
  index: number;
  onIndexChange: (index: number) => void;
  draw: (index: number) => ReactNode;
  onPress?: (index: number) => void;
  /** No turning while something on the page needs the finger. */
  isLocked?: boolean;
  /** Nothing scrolls up and down around it, so that a swipe may lean. */
  isAlone?: boolean;
  /** If it is less than the window's width, the edge of the next page shows. */
  pageWidth?: number;
  /** Lies behind the last page. `onRelease` is called when it has been pulled out far enough and is let go. */
  end?: { draw: (isFarEnough: boolean) => ReactNode; onRelease: () => void };
  style?: StyleProp<ViewStyle>;
};

/**
 * Pages that are turned by finger, mouse or trackpad. Only the one in front and
 * its neighbours are drawn; to the neighbours `useIsFront` says false.
 */
export function Pager({
  count,
  index,
  onIndexChange,
  draw,
  onPress,
  isLocked = false,
  isAlone = false,
  ...look
}: Props) {
  const { width } = useWindowDimensions();
  const { pageWidth = width, end, style } = look;
  const isFront = useContext(FrontContext);
  const offset = useSharedValue(index * pageWidth);
  const start = useSharedValue(0);
  const goal = useSharedValue(index);

  // In a browser the width can change. The page in front stays there. This comes first,
  // because a phone can't read the goal right after it was set.
  useEffect(() => void offset.set(goal.get() * pageWidth), [goal, offset, pageWidth]);
  useEffect(() => {
    const way = Math.abs(goal.get() - index);
    if (!way) return;
    goal.set(index);
    // Pages that are further away aren't drawn, so there is nothing to slide past.
    offset.set(way > 1 ? index * pageWidth : withTiming(index * pageWidth, SLIDE));
  }, [index, goal, offset, pageWidth]);

  const strip = useRef<React.ComponentRef<typeof View>>(null);
  function turn(step: 1 | -1) {
    const next = index + step;
    if (!isLocked && next >= 0 && next < count) onIndexChange(next);
  }
  useArrowKeys(strip, turn);
  useTrackpad(strip, turn);

  const [isPulled, setIsPulled] = useState(false);
  const lastPage = (count - 1) * pageWidth;
  const isFarEnough = useSharedValue(false);
  const hasEnd = !!end;
  const callEnd = () => end?.onRelease();
  function notePull(isFar: boolean) {
    'worklet';
    if (isFarEnough.get() === isFar) return;
    isFarEnough.set(isFar);
    scheduleOnRN(setIsPulled, isFar);
  }

  const pan = usePanGesture({
    enabled: !isLocked && (count > 1 || hasEnd),
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    // What scrolls up and down around it takes swipes that lean.
    failOffsetY: isAlone ? undefined : [-10, 10],
    // There an iPhone's swipe closes the page. Full-screen viewers have none.
    hitSlop: isIOS && !isAlone ? { left: -30 } : undefined,
    // Browsers have a way of their own.
    enableTrackpadTwoFingerGesture: !isWeb,
    onActivate: () => start.set(offset.get()),
    onUpdate: ({ translationX }) => {
      const place = start.get() - translationX;
      const nearest = Math.min(Math.max(place, 0), lastPage);
      // Beyond the first and the last page the strip follows the finger only a little.
      offset.set(nearest + (place - nearest) / 3);
      if (hasEnd) notePull(offset.get() - lastPage >= FAR);
    },
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      if (isFarEnough.get() && !canceled) scheduleOnRN(callEnd);
      notePull(false);
      // The strip may still be on its way to the page that the last swipe has turned to.
      const turnedTo = goal.get();
      const place = turnedTo - translationX / pageWidth;
      const flicked =
        velocityX < -FLICK ? Math.ceil(place) : velocityX > FLICK ? Math.floor(place) : Math.round(place);
      // A second finger makes a pinch of it.
      const next = canceled ? turnedTo : Math.min(Math.max(flicked, 0), count - 1);
      goal.set(next);
      offset.set(withTiming(next * pageWidth, SLIDE));
      if (next !== turnedTo) scheduleOnRN(onIndexChange, next);
    },
  });
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }));

  return (
    <View ref={strip} style={[styles.window, { width }, style]}>
      <GestureDetector gesture={pan}>
        <View {...scrollsByTouch} style={styles.filling}>
          <Animated.View style={[styles.filling, { width: count * pageWidth }, sliding]}>
            {[index - 1, index, index + 1]
              .filter((page) => page >= 0 && page < count)
              .map((page) => (
                <View
                  key={page}
                  // Otherwise a video blinks on a phone whenever a page turns, and a scroll breaks off.
                  collapsable={false}
                  aria-hidden={page !== index}
                  style={[styles.page, { left: page * pageWidth, width: pageWidth }]}
                >
                  <FrontContext value={isFront && page === index}>
                    {onPress ? (
                      <Pressable
                        role="button"
                        accessibilityLabel={`查看第${page + 1}张`}
                        onPress={() => onPress(page)}
                        {...(page !== index && passedByTab)}
                        style={styles.filling}
                      >
                        {draw(page)}
                      </Pressable>
                    ) : (
                      draw(page)
                    )}
                  </FrontContext>
                </View>
              ))}
            {end && index >= count - 2 && (
              <View style={[styles.page, { left: count * pageWidth }]}>{end.draw(isPulled)}</View>
            )}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers scroll what is only hidden to a button that gets the focus there.
  window: { overflow: isWeb ? ('clip' as 'hidden') : 'hidden' },
  filling: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
