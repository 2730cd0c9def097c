/*
 * Lets marks fly over the screen on demand. A parent calls `run` through the ref, as
 * `useHouseBasket` does when a room is added. Each call appends a throw to the state, and each
 * throw is drawn by its own `Flight`, which animates once and then has itself removed by its id.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { isWeb } from '../../../../core/native/platform';
import { IconFont } from '../../../../core/theme/IconFont';
import { colors } from '../../../../core/theme/theme';
import type { TouchPoint } from '../pickTick';
import { flightPath } from './flight';

export type FlyToCart = { run: (from: TouchPoint, to: TouchPoint) => void };

type Throw = { id: number; from: TouchPoint; to: TouchPoint };

/**
 * Counts across all instances, so that two throws between the same points still have different
 * keys.
 */
let thrown = 0;

/** When a room is chosen, a small mark flies from the finger to the counter. Several can fly at once. */
export function FlyToCartAnimation({ ref }: { ref: Ref<FlyToCart> }) {
  const [throws, setThrows] = useState<Throw[]>([]);
  useImperativeHandle(ref, () => ({
    // The updater form keeps both marks when two throws come before the next render.
    run: (from, to) => setThrows((others) => [...others, { id: ++thrown, from, to }]),
  }));
  return throws.map(({ id, from, to }) => (
    <Flight
      key={id}
      from={from}
      to={to}
      onEnd={() => setThrows((all) => all.filter((other) => other.id !== id))}
    />
  ));
}

function Flight({ from, to, onEnd }: Omit<Throw, 'id'> & { onEnd: () => void }) {
  const [progress] = useState(() => new Animated.Value(0));
  const [path] = useState(() => [{ x: 0, y: 0 }, ...flightPath(from, to)]);
  // The parent makes a new `onEnd` on each render. Keeping the first one stops the effect from
  // running again and restarting the flight when another mark is thrown.
  const [end] = useState(() => onEnd);
  useEffect(() => {
    // Progress counts points, not pixels. A curve of 21 points has the start put before it, so it
    // runs from 0 to 21; a straight way runs from 0 to 1.
    const flying = {
      toValue: path.length - 1,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    };
    const flight = Animated.timing(progress, flying);
    flight.start(end);
    return flight.stop;
  }, [progress, path, end]);

  const along = (axis: 'x' | 'y') =>
    progress.interpolate({
      inputRange: path.map((_, index) => index),
      outputRange: path.map((point) => point[axis]),
    });
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.mark,
        { left: from.x - SIZE / 2, top: from.y - SIZE / 2 },
        { transform: [{ translateX: along('x') }, { translateY: along('y') }] },
      ]}
    >
      <IconFont name="shoucang" size={SIZE} color={colors.price} />
    </Animated.View>
  );
}

const SIZE = 18;

const styles = StyleSheet.create({ mark: { position: 'absolute', zIndex: 999, pointerEvents: 'none' } });
