import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type Camera, isSamePlace, type Size, within, zoomed } from '../geometry/camera';

const FLIGHT = { duration: 380, easing: Easing.inOut(Easing.quad) };
const FAR = 1e7;

export type CameraControl = ReturnType<typeof useCamera>;

/**
 * Where the map is. While it moves, only the shared values change, so React needn't draw. React gets `aim`:
 * where the map rests or is flying to.
 */
export function useCamera(start: Camera, size: Size) {
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const scale = useSharedValue(start.scale);
  const motion = useSharedValue<'none' | 'finger' | 'slide' | 'flight'>('none');
  /** How many of the animations (x, y, scale) are still running. */
  const underWay = useSharedValue(0);
  /** `forQuery` is the `currentTime` of the query for which the map last flew. */
  const [aim, setAim] = useState<Camera & { forQuery?: number }>(start);

  const read = (): Camera => {
    'worklet';
    return { x: x.get(), y: y.get(), scale: scale.get() };
  };

  /**
   * Moves the map at once, ends any flight, and returns where the map is now. The caller has to call `rest` when
   * the movement is over.
   */
  const place = (wanted: Camera) => {
    'worklet';
    const next = within(size, wanted);
    motion.set('finger');
    x.set(next.x);
    y.set(next.y);
    scale.set(next.scale);
    return next;
  };

  function rest(now = read()) {
    motion.set('none');
    setAim((old) => (isSamePlace(old, now) ? old : { ...now, forQuery: old.forQuery }));
  }

  // Called for each animation. They end one by one: x and y may meet their borders at different times.
  const arrive = (isOver?: boolean) => {
    'worklet';
    if (!isOver) return;
    underWay.set(underWay.get() - 1);
    if (underWay.get() === 0) scheduleOnRN(rest);
  };

  function flyTo(wanted: Camera, forQuery?: number) {
    const goal = within(size, wanted);
    setAim((old) => ({ ...goal, forQuery: forQuery ?? old.forQuery }));
    motion.set('flight');
    underWay.set(3);
    x.set(withTiming(goal.x, FLIGHT, arrive));
    y.set(withTiming(goal.y, FLIGHT, arrive));
    scale.set(withTiming(goal.scale, FLIGHT, arrive));
  }

  /** Lets the map go on sliding after a flick. */
  const slide = (velocityX: number, velocityY: number) => {
    'worklet';
    const least = within(size, { x: -FAR, y: -FAR, scale: scale.get() });
    const most = within(size, { x: FAR, y: FAR, scale: scale.get() });
    motion.set('slide');
    underWay.set(2);
    x.set(withDecay({ velocity: velocityX, clamp: [least.x, most.x] }, arrive));
    y.set(withDecay({ velocity: velocityY, clamp: [least.y, most.y] }, arrive));
  };

  /**
   * The app's bars above the map can appear and disappear, which changes its height. The land on the screen
   * must not move with that.
   */
  const resize = useEffectEvent((grown: number) => {
    if (motion.get() === 'flight') return flyTo({ ...aim, y: aim.y + grown });
    // On a phone, what has just been set here can't be read yet.
    rest(place({ ...read(), y: y.get() + grown }));
  });
  const height = useRef(size.height);
  useEffect(() => {
    const grown = size.height - height.current;
    height.current = size.height;
    if (grown) resize(grown);
  }, [size.height]);

  const zoomBy = (factor: number) => flyTo(zoomed(aim, factor, size.width / 2, size.height / 2));
  return { x, y, scale, motion, size, aim, read, place, rest, flyTo, slide, zoomBy };
}
