/*
 * Shows a label, a countdown and a button until a given moment, and nothing from then on. The
 * remaining time is fixed at mounting and handed to the countdown, whose end hides the block and
 * informs the owner.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DayCountdownText } from './DayCountdownText';

type Props = {
  label: string;
  button: string;
  /** When the time is over. Another moment needs another `key`. */
  until: number;
  onPress: () => void;
  onEnd: () => void;
};

/** Something that the broker can do for a while yet. */
export function TimedAction({ label, button, until, onPress, onEnd }: Props) {
  // Computed once, so rendering again does not change the countdown's start. A moment 90,000 ms
  // ahead gives 90 seconds.
  const [seconds] = useState(() => (until - Date.now()) / 1000);
  // If the moment has passed before mounting, nothing shows and `onEnd` is not called.
  const [isOver, setIsOver] = useState(seconds <= 0);
  if (isOver) return null;

  function end() {
    setIsOver(true);
    onEnd();
  }
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <DayCountdownText time={seconds} fontSize={15} onEnd={end} />
      </View>
      <ThemedButton type="highlight" width={120} height={36} style={styles.button} onPress={onPress}>
        {button}
      </ThemedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.large, padding: space.medium },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 80, marginRight: space.tiny, fontSize: text.normal, color: colors.faint },
  button: { alignSelf: 'center' },
});
