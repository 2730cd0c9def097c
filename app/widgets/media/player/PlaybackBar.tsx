/*
 * Puts a seek bar between two times, with room for a button at either end. Position and duration
 * come from the playback, while a drag is kept here until it ends and only then reaches `seek`. A
 * still bar passes the seek bar a duration of 0, which turns off its gestures and leaves its thumb
 * at the left, though the total is still shown.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { colors, text } from '../../../core/theme/theme';
import { formatMediaTime, type Playback } from './playback';
import { SeekBar } from './SeekBar';

type Props = {
  playback: Pick<Playback, 'position' | 'duration' | 'seek'>;
  color: string;
  thumbColor?: string;
  timeColor?: string;
  /** Shows the times, but can't be dragged. */
  isStill?: boolean;
  /** Nothing scrolls up and down around it. */
  isAlone?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Elapsed time, seek bar and total time. While the thumb is dragged, its time shows. */
export function PlaybackBar({
  playback: { position, duration, seek },
  color,
  thumbColor,
  timeColor = colors.surface,
  isStill,
  isAlone,
  left,
  right,
  style,
}: Props) {
  // Undefined while nothing is dragged. A drag to 0 is a real place, so the time falls back to
  // `position` by `??`.
  const [dragged, setDragged] = useState<number>();
  return (
    <View style={[styles.bar, style]}>
      {left}
      <Text style={[styles.time, { color: timeColor }]}>{formatMediaTime(dragged ?? position)}</Text>
      <SeekBar
        position={position}
        duration={isStill ? 0 : duration}
        color={color}
        thumbColor={thumbColor}
        isAlone={isAlone}
        onDrag={setDragged}
        onSeek={(next) => {
          // Lets the elapsed time follow the player again.
          setDragged(undefined);
          seek(next);
        }}
      />
      <Text style={[styles.time, styles.total, { color: timeColor }]}>{formatMediaTime(duration)}</Text>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { width: 36, fontSize: text.small, fontVariant: ['tabular-nums'] },
  total: { textAlign: 'right' },
});
