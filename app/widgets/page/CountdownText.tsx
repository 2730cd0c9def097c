import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/theme/theme';
import { useCountdown } from '../../core/time/useCountdown';

const TWO_DAYS = 172_800;
const HURRY = 4 * 3600;

type Props = {
  /** In seconds. Another `time` doesn't restart the countdown; another `key` does. */
  time?: number;
  /** Dark digits that turn red for the last hours, in place of white ones. */
  isChangeColor?: boolean;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  timeStyle?: StyleProp<TextStyle>;
};

/** The time that is left, as in "47:59:59". */
export function CountdownText({ time = TWO_DAYS, isChangeColor, onEnd, style, timeStyle }: Props) {
  const { left = 0 } = useCountdown({ from: time, startsAtOnce: true, onEnd });
  const color = !isChangeColor ? colors.surface : left < HURRY ? '#FA3326' : colors.text;
  return (
    <View style={style}>
      <Text role="timer" style={[styles.time, timeStyle, { color }]}>
        {clockText(left)}
      </Text>
    </View>
  );
}

const clockText = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'] } });
