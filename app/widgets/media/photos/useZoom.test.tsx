/*
 * Feeds the pinch of `useZoom` with touches by hand and compares the transform after each one.
 * `Photo` hands the gesture out through `pinching`, and the fake timers let the animated style
 * catch up before it is read.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { PinchGesture } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import Animated, { getAnimatedStyle } from 'react-native-reanimated';

import { useZoom } from './useZoom';

// Its type lacks both the view and the answer.
const styleOf = getAnimatedStyle as unknown as (view: object) => object;
const area = { width: 400, height: 800 };
let pinching: PinchGesture;

function Photo() {
  const { gesture, style } = useZoom({ area, content: area, isZoomed: false, onZoom() {}, onPullOver() {} });
  useEffect(() => {
    // The pinch is the first gesture that `useZoom` combines. Another order there would put a
    // different one here.
    pinching = gesture.gestures[0] as PinchGesture;
  });
  return <Animated.View testID="photo" style={style} />;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps a zoomed photo where it is when a finger is lifted and comes back somewhere else', async () => {
  await render(<Photo />);
  const pinch = createGestureController(pinching);
  // The focus is the middle of the area, so the first zoom to 2 moves nothing.
  const start = { numberOfPointers: 2, focalX: 200, focalY: 400, scale: 1 };
  pinch.begin();
  pinch.activate(start);

  // What lies under the fingers stays there.
  for (const [numberOfPointers, focalX, focalY, scale, translateX, translateY] of [
    [2, 200, 400, 2, 0, 0],
    [1, 300, 500, 2, 0, 0],
    [2, 250, 500, 2, 0, 0],
    [2, 250, 500, 3, -25, -50],
  ]) {
    // In the last row the fingers are 50 and 100 points off the middle and the scale grows by 3 /
    // 2, so the photo moves to 50 - 50 × 1.5 = -25 and 100 - 100 × 1.5 = -50.
    const touch = { numberOfPointers, focalX, focalY, scale };
    pinch.update(touch);
    await act(() => jest.advanceTimersByTime(100));
    const transform = [{ translateX }, { translateY }, { scale }];
    expect(styleOf(screen.getByTestId('photo'))).toMatchObject({ transform });
  }
});
