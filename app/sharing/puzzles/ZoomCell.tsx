import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { PosterPicture } from '../../business/posters/PosterPicture';
import { moved, type Touch, UNTOUCHED, zoomed } from './framing';
import { useWheel } from './useWheel';

/** In ms: what comes sooner after the last step belongs to it. Fast screens report a finger twice as often as others. */
const STEP = 10;

/** One notch of a mouse wheel is about 100. */
const WHEEL_SLOWNESS = 1000;

/** A photo in a frame. One finger moves it, two fingers or a mouse wheel zoom it. */
export function ZoomCell({ uri }: { uri: string }) {
  const framing = useSharedValue(UNTOUCHED);
  const touch = useSharedValue<Touch>({ fingers: [], shift: UNTOUCHED.shift });
  const move = useSharedValue({ at: 0, from: UNTOUCHED });

  const gesture = usePanGesture({
    // Takes the finger before the page scrolls.
    minDistance: 0,
    onTouchesDown: ({ allTouches }) => {
      touch.set({ fingers: places(allTouches), shift: framing.get().shift });
    },
    onTouchesMove: ({ allTouches }) => {
      // Browsers report each finger separately.
      const now = Date.now();
      if (now - move.get().at >= STEP) move.set({ at: now, from: framing.get() });
      framing.set(moved(move.get().from, touch.get(), places(allTouches)));
    },
  });
  const cell = useWheel((distance) => framing.set(zoomed(framing.get(), -distance / WHEEL_SLOWNESS)));
  const style = useAnimatedStyle(() => {
    const { scale, shift } = framing.get();
    return { transform: [{ scale }, { translateY: shift.y }, { translateX: shift.x }] };
  });

  return (
    <GestureDetector gesture={gesture}>
      <View ref={cell} style={styles.cell}>
        <Animated.View style={[styles.photo, style]}>
          {!!uri && <PosterPicture source={uri} style={styles.photo} />}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

function places(touches: { absoluteX: number; absoluteY: number }[]) {
  'worklet';
  return touches.map(({ absoluteX, absoluteY }) => ({ x: absoluteX, y: absoluteY }));
}

const styles = StyleSheet.create({
  cell: { flex: 1, overflow: 'hidden', borderRadius: 4 },
  photo: { width: '100%', height: '100%' },
});
