import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, useAnimatedReaction, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type Camera, type Size, within, zoomed } from './camera';

const FLIGHT = { duration: 380, easing: Easing.inOut(Easing.quad) };
const FAR = 1e7;

/** How much of the land is drawn on each side of what is in sight, in parts of the view. */
export const AROUND = 0.4;

export type CameraControl = ReturnType<typeof useCamera>;

/**
 * The place where the map stands. Fingers move it without React hearing of it; React is told where it comes to rest,
 * and when it has left what was drawn.
 */
export function useCamera(start: Camera, size: Size) {
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const scale = useSharedValue(start.scale);
  const isFlying = useSharedValue(false);
  /** For which place the land was last drawn. */
  const [drawn, setDrawn] = useState(start);
  /** Where the map rests or is flying to, and for what occasion it was last sent there. */
  const [aim, setAim] = useState<Camera & { occasion?: number }>(start);

  const read = (): Camera => {
    'worklet';
    return { x: x.get(), y: y.get(), scale: scale.get() };
  };

  /** Takes the map there at once, out of any flight. */
  const place = (wanted: Camera) => {
    'worklet';
    const next = within(size, wanted);
    isFlying.set(false);
    x.set(next.x);
    y.set(next.y);
    scale.set(next.scale);
  };

  const redraw = () => setDrawn(read());
  function rest() {
    const now = read();
    isFlying.set(false);
    setAim(({ occasion }) => ({ ...now, occasion }));
    setDrawn(now);
  }

  function flyTo(wanted: Camera, occasion = aim.occasion) {
    const goal = within(size, wanted);
    const arrive = (hasArrived?: boolean) => {
      'worklet';
      if (hasArrived) scheduleOnRN(rest);
    };
    setAim({ ...goal, occasion });
    isFlying.set(true);
    x.set(withTiming(goal.x, FLIGHT));
    y.set(withTiming(goal.y, FLIGHT));
    scale.set(withTiming(goal.scale, FLIGHT, arrive));
  }

  /** Lets the map slide on after a flick. */
  const slide = (velocityX: number, velocityY: number) => {
    'worklet';
    const { scale: now } = read();
    const least = within(size, { x: -FAR, y: -FAR, scale: now });
    const most = within(size, { x: FAR, y: FAR, scale: now });
    const stop = (isOver?: boolean) => {
      'worklet';
      if (isOver) scheduleOnRN(rest);
    };
    isFlying.set(true);
    x.set(withDecay({ velocity: velocityX, clamp: [least.x, most.x], deceleration: 0.995 }, stop));
    y.set(withDecay({ velocity: velocityY, clamp: [least.y, most.y], deceleration: 0.995 }, stop));
  };

  useAnimatedReaction(
    () => {
      const shrunk = drawn.scale / scale.get();
      const left = drawn.x - x.get() * shrunk;
      const top = drawn.y - y.get() * shrunk;
      const room = AROUND * 0.9;
      return (
        left < -room * size.width ||
        top < -room * size.height ||
        left + size.width * shrunk > (1 + room) * size.width ||
        top + size.height * shrunk > (1 + room) * size.height
      );
    },
    (isOutside, wasOutside) => {
      // A flight crosses so much land that only its end is worth drawing.
      if (isOutside && !wasOutside) scheduleOnRN(redraw);
    },
  );

  /** Room is given and taken at the top, by the app's bars. The land on the screen stays where it is. */
  const resize = useEffectEvent((grown: number) => {
    if (isFlying.get()) return flyTo({ ...aim, y: aim.y + grown });
    place({ ...read(), y: y.get() + grown });
    rest();
  });
  const height = useRef(size.height);
  useEffect(() => {
    const grown = size.height - height.current;
    height.current = size.height;
    if (grown) resize(grown);
  }, [size.height]);

  const zoomBy = (factor: number) => flyTo(zoomed(aim, factor, size.width / 2, size.height / 2));
  return { x, y, scale, isFlying, size, drawn, aim, read, place, rest, flyTo, slide, zoomBy };
}
