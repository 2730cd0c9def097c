/*
 * Shows a countdown above its caption, starting from the seconds that `secondsLeft` works out from
 * the house record. When it runs out, `tellVerified` is called with the same record, so the result
 * depends on how fresh the house passed in is.
 */
import { StyleSheet, Text, View } from 'react-native';

import { secondsLeft } from '../../business/houses/secondsLeft';
import { colors, space, text } from '../../core/theme/theme';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { CountdownText } from '../../widgets/page/CountdownText';
import { tellVerified } from './verifiedHouse';

/** The time in which the house can still be proved real. */
export const TimeLeft = ({ house }: { house: RoomRecord }) => (
  <View style={styles.block}>
    <CountdownText
      time={secondsLeft(house)}
      isChangeColor
      onEnd={() => tellVerified(house)}
      timeStyle={styles.time}
    />
    <Text style={styles.caption}>验真时间还剩</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.tiny, paddingVertical: space.large },
  time: { fontSize: 40, fontWeight: '600' },
  caption: { fontSize: text.small, color: colors.muted },
});
