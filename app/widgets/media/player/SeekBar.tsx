import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';

type Props = {
  position: number;
  duration: number;
  /**
   * `onDrag` is called while the thumb moves, `onSeek` when it is let go. If a drag comes to nothing, as for an incoming
   * call, `onDrag` is told so.
   */
  onDrag?: (position: number | undefined) => void;
  onSeek: (position: number) => void;
  color: string;
  thumbColor?: string;
  /** Nothing scrolls up and down around it, so that a drag may lean. */
  isAlone?: boolean;
};

const THUMB = 14;
/** In points: less than a list or the pages around it wait for, so that they don't take a drag along the bar. */
const SLOP = 6;

/** Shows the position of a recording, and moves it when it is dragged or tapped. */
export function SeekBar({ position, duration, onDrag, onSeek, color, ...others }: Props) {
  const { thumbColor = color, isAlone = false } = others;
  const [width, setWidth] = useState(1);
  const [dragged, setDragged] = useState<number>();
  const last = useRef(0);
  const shown = dragged ?? position;
  const part = duration ? Math.min(shown / duration, 1) : 0;

  const placeOf = (x: number) => Math.round((Math.min(Math.max(x, 0), width) / width) * duration);
  function drag(x: number) {
    last.current = placeOf(x);
    setDragged(last.current);
    onDrag?.(last.current);
  }

  const pan = usePanGesture({
    enabled: duration > 0,
    runOnJS: true,
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: isAlone ? undefined : [-SLOP, SLOP],
    onActivate: ({ x }) => drag(x),
    onUpdate: ({ x }) => drag(x),
    onDeactivate: ({ canceled }) => {
      setDragged(undefined);
      // The last place may be gone with the finger.
      if (canceled) onDrag?.(undefined);
      else onSeek(last.current);
    },
  });
  const tap = useTapGesture({
    enabled: duration > 0,
    runOnJS: true,
    maxDistance: SLOP,
    onActivate: ({ x }) => onSeek(placeOf(x)),
  });
  const gesture = useCompetingGestures(pan, tap);
  const step = (by: number) => onSeek(Math.min(Math.max(Math.round(position) + by, 0), duration));

  return (
    <GestureDetector gesture={gesture}>
      <View
        role="slider"
        accessibilityLabel="播放进度"
        aria-valuemin={0}
        aria-valuemax={Math.round(duration)}
        aria-valuenow={Math.round(shown)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 5 : -5)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || 1)}
        style={styles.bar}
      >
        <View style={styles.track}>
          <View style={[styles.track, { width: `${part * 100}%`, backgroundColor: color }]} />
        </View>
        <View style={[styles.thumb, { left: part * (width - THUMB), backgroundColor: thumbColor }]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: 30, justifyContent: 'center' },
  track: { height: 3, borderRadius: 2, backgroundColor: '#989898' },
  thumb: { position: 'absolute', width: THUMB, height: THUMB, borderRadius: THUMB / 2 },
});
