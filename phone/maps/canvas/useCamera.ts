import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type Camera, isSamePlace, type Size, within, zoomed } from '../geometry/camera';

const FLIGHT = { duration: 380, easing: Easing.inOut(Easing.quad) };
const FAR = 1e7;

export type CameraControl = ReturnType<typeof useCamera>;

/**
 * The place where the map stands. Fingers move it without React hearing of it; React is told where it comes to rest
 * and where it is sent.
 */
export function useCamera(start: Camera, size: Size) {
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const scale = useSharedValue(start.scale);
  /** What moves the map. */
  const motion = useSharedValue<'none' | 'finger' | 'slide' | 'flight'>('none');
  /** How much of the motion has not arrived yet. */
  const underWay = useSharedValue(0);
  /** Where it rests or is flying to, and for what occasion it was last sent there. */
  const [aim, setAim] = useState<Camera & { occasion?: number }>(start);

  const read = (): Camera => {
    'worklet';
    return { x: x.get(), y: y.get(), scale: scale.get() };
  };

  /** Takes the map there at once, out of any flight. `rest` has to follow. */
  const place = (wanted: Camera) => {
    'worklet';
    const next = within(size, wanted);
    motion.set('finger');
    x.set(next.x);
    y.set(next.y);
    scale.set(next.scale);
  };

  function rest() {
    const now = read();
    motion.set('none');
    setAim((old) => (isSamePlace(old, now) ? old : { ...now, occasion: old.occasion }));
  }

  // What needn't move has arrived at once. Each direction stops at its own border.
  const arrive = (isOver?: boolean) => {
    'worklet';
    if (!isOver) return;
    underWay.set(underWay.get() - 1);
    if (underWay.get() === 0) scheduleOnRN(rest);
  };

  function flyTo(wanted: Camera, occasion?: number) {
    const goal = within(size, wanted);
    setAim((old) => ({ ...goal, occasion: occasion ?? old.occasion }));
    motion.set('flight');
    underWay.set(3);
    x.set(withTiming(goal.x, FLIGHT, arrive));
    y.set(withTiming(goal.y, FLIGHT, arrive));
    scale.set(withTiming(goal.scale, FLIGHT, arrive));
  }

  /** Lets the map slide on after a flick. */
  const slide = (velocityX: number, velocityY: number) => {
    'worklet';
    const least = within(size, { x: -FAR, y: -FAR, scale: scale.get() });
    const most = within(size, { x: FAR, y: FAR, scale: scale.get() });
    motion.set('slide');
    underWay.set(2);
    x.set(withDecay({ velocity: velocityX, clamp: [least.x, most.x] }, arrive));
    y.set(withDecay({ velocity: velocityY, clamp: [least.y, most.y] }, arrive));
  };

  /** Room is given and taken at the top, by the app's bars. The land on the screen stays where it is. */
  const resize = useEffectEvent((grown: number) => {
    if (motion.get() === 'flight') return flyTo({ ...aim, y: aim.y + grown });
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
  return { x, y, scale, motion, size, aim, read, place, rest, flyTo, slide, zoomBy };
}
