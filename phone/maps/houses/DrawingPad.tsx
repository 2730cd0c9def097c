import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { colors, radius, space, text } from '../../../app/core/theme/theme';
import type { Point } from '../geometry/projection';

/** Distance between two corners of the line, in points of the screen. */
const STEP = 4;
/** A line with fewer corners was only a slip of the finger. */
const FEWEST = 12;

/** Covers the map while the broker draws a loop around houses. The loop is in points of the screen. */
export function DrawingPad({ onDrawn }: { onDrawn: (line: Point[]) => void }) {
  const [line, setLine] = useState<Point[]>([]);
  const last = useSharedValue<Point>([0, 0]);

  /** The whole line. On a slow phone the one that shows may lack its end when the finger is lifted. */
  const drawn = useRef<Point[]>([]);
  function show(points: Point[]) {
    drawn.current = points;
    setLine(points);
  }
  const start = (point: Point) => show([point]);
  const goOn = (point: Point) => show([...drawn.current, point]);
  function finish() {
    const whole = drawn.current;
    show([]);
    if (whole.length >= FEWEST) onDrawn(whole);
  }

  const pan = usePanGesture({
    minDistance: 0,
    maxPointers: 1,
    onActivate: ({ x, y }) => {
      last.set([x, y]);
      scheduleOnRN(start, [x, y]);
    },
    onUpdate: ({ x, y }) => {
      const [lastX, lastY] = last.get();
      if (Math.hypot(x - lastX, y - lastY) < STEP) return;
      last.set([x, y]);
      scheduleOnRN(goOn, [x, y]);
    },
    onDeactivate: () => scheduleOnRN(finish),
  });

  return (
    <GestureDetector gesture={pan} touchAction="none">
      <View style={styles.pad}>
        <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
          {line.length > 1 && (
            <Path
              d={'M' + line.map((point) => point.join(' ')).join('L')}
              stroke={colors.active}
              strokeWidth={4}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill={colors.active}
              fillOpacity={0.1}
            />
          )}
        </Svg>
        {!line.length && <Text style={styles.hint}>用手指在地图上圈出想找的范围</Text>}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  pad: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(40, 60, 100, 0.05)' },
  hint: {
    alignSelf: 'center',
    marginTop: 60,
    overflow: 'hidden',
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    borderRadius: radius.medium,
    fontSize: text.normal,
    color: colors.surface,
    backgroundColor: 'rgba(30, 40, 60, 0.75)',
  },
});
