import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/theme/theme';
import { useCountdown } from '../../core/time/useCountdown';
import { daysText } from './daysText';

const TWO_DAYS = 172_800;

type Props = {
  /** In seconds. To start again with another time, the countdown needs another `key`. */
  time?: number;
  fontSize?: number;
  fontColor?: string;
  style?: StyleProp<ViewStyle>;
  onEnd?: () => void;
};

/** The time left in words, such as "1天3小时20分钟". */
export function DayCountdownText({
  time = TWO_DAYS,
  fontSize = 12,
  fontColor = colors.text,
  style,
  onEnd,
}: Props) {
  const { left = 0 } = useCountdown({ from: time, startsAtOnce: true, onEnd });
  return (
    <View style={style}>
      <Text role="timer" style={{ fontSize, color: fontColor }}>
        {daysText(left)}
      </Text>
    </View>
  );
}
