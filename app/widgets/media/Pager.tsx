import { type ReactNode, useContext, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { screen } from '../../core/native/metrics';
import { scrollsByTouch } from '../../core/native/touch/scrollsByTouch';
import { useDragEnd } from '../../core/native/touch/useDragEnd';
import { FrontContext } from '../page/useIsFront';

const SLIDE = { duration: 300 };
/** Points per second from which a flick turns the page. */
const FLICK = 400;

type Props = {
  count: number;
  index: number;
  onIndexChange: (index: number) => void;
  draw: (index: number) => ReactNode;
  /** Hears a tap on a page. */
  onPress?: (index: number) => void;
  /** No turning, as long as something on the page needs the finger. */
  isLocked?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Pages as wide as the window, turned by finger, mouse or trackpad. Only the page in front and its neighbours are
 * there, and the neighbours know that they are not in front.
 */
export function Pager({ count, index, onIndexChange, draw, onPress, isLocked = false, style }: Props) {
  const isFront = useContext(FrontContext);
  const offset = useSharedValue(index * screen.width);
  const start = useSharedValue(0);
  const goal = useSharedValue(index);
  const { noteEnd, isClick } = useDragEnd();

  useEffect(() => {
    const way = Math.abs(goal.get() - index);
    if (!way) return;
    goal.set(index);
    // The pages on a longer way aren't there to slide past.
    offset.set(way > 1 ? index * screen.width : withTiming(index * screen.width, SLIDE));
  }, [index, goal, offset]);

  const pan = usePanGesture({
    enabled: !isLocked && count > 1,
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    enableTrackpadTwoFingerGesture: true,
    onActivate: () => start.set(offset.get()),
    onUpdate: ({ translationX }) => {
      const place = start.get() - translationX;
      const end = (count - 1) * screen.width;
      const nearest = Math.min(Math.max(place, 0), end);
      // Beyond the ends the strip gives way only a little.
      offset.set(nearest + (place - nearest) / 3);
    },
    onDeactivate: ({ velocityX }) => {
      noteEnd();
      const place = offset.get() / screen.width;
      const flicked =
        velocityX < -FLICK ? Math.ceil(place) : velocityX > FLICK ? Math.floor(place) : Math.round(place);
      const next = Math.min(Math.max(flicked, 0), count - 1);
      goal.set(next);
      offset.set(withTiming(next * screen.width, SLIDE));
      if (next !== index) scheduleOnRN(onIndexChange, next);
    },
  });
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }));

  return (
    <GestureHandlerRootView style={[styles.window, style]}>
      <GestureDetector gesture={pan}>
        <View {...scrollsByTouch} style={styles.filling}>
          <Animated.View style={[styles.filling, { width: count * screen.width }, sliding]}>
            {[index - 1, index, index + 1]
              .filter((page) => page >= 0 && page < count)
              .map((page) => (
                <View
                  key={page}
                  aria-hidden={page !== index}
                  style={[styles.page, { left: page * screen.width }]}
                >
                  <FrontContext value={isFront && page === index}>
                    {onPress ? (
                      <Pressable
                        role="button"
                        accessibilityLabel={`查看第${page + 1}张`}
                        onPress={() => isClick() && onPress(page)}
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
          </Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { width: screen.width, overflow: 'hidden' },
  filling: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: screen.width },
});
