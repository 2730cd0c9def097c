import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { colors, text } from '../../../core/theme/theme';
import { formatMediaTime, type Playback } from './playback';
import { SeekBar } from './SeekBar';

type Props = {
  playback: Playback;
  color: string;
  thumbColor?: string;
  left?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Elapsed time, seek bar and total time. While the thumb is dragged, the time is the thumb's. */
export function PlaybackBar({
  playback: { position, duration, seek },
  color,
  thumbColor,
  left,
  right,
  style,
}: Props) {
  const [dragged, setDragged] = useState<number>();
  return (
    <View style={[styles.bar, style]}>
      {left}
      <Text style={styles.time}>{formatMediaTime(dragged ?? position)}</Text>
      <SeekBar
        position={position}
        duration={duration}
        color={color}
        thumbColor={thumbColor}
        onDrag={setDragged}
        onSeek={(next) => {
          setDragged(undefined);
          seek(next);
        }}
      />
      <Text style={[styles.time, styles.total]}>{formatMediaTime(duration)}</Text>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { width: 36, fontSize: text.small, fontVariant: ['tabular-nums'], color: colors.surface },
  total: { textAlign: 'right' },
});
