import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';

type Props = {
  position: number;
  duration: number;
  /** `onDrag` is called while the thumb moves, `onSeek` when it is let go. */
  onDrag?: (position: number) => void;
  onSeek: (position: number) => void;
  color: string;
  thumbColor?: string;
};

const THUMB = 14;

/** Shows the position of a recording, and moves it when it is dragged or tapped. */
export function SeekBar({ position, duration, onDrag, onSeek, color, thumbColor = color }: Props) {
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
    // Begins with the first touch, so that the pages around it don't turn.
    minDistance: 0,
    runOnJS: true,
    onBegin: ({ x }) => drag(x),
    onUpdate: ({ x }) => drag(x),
    onFinalize: () => {
      setDragged(undefined);
      // The last place may be gone with the finger.
      onSeek(last.current);
    },
  });
  const step = (by: number) => onSeek(Math.min(Math.max(Math.round(position) + by, 0), duration));

  return (
    <GestureDetector gesture={pan}>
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
