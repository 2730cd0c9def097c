/*
 * Shows the tick box for the agreement, with links to the two documents beside it. The parent owns
 * the state: the box only reports the value it wants, and the links lie outside the pressable
 * part, so opening a document doesn't change the tick.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { colors, text } from '../../core/theme/theme';
import { TickMark } from '../../widgets/buttons/TickMark';

type Props = {
  isAccepted: boolean;
  onChange: (isAccepted: boolean) => void;
  /** Called for Enter once it is accepted, as from the boxes above. */
  onEnter: () => void;
};

/**
 * Enter on an empty box calls `onChange(true)`, and Enter once more calls `onEnter` with the tick
 * kept. Without a key name, as on a phone, a press only toggles, so a second tap takes the consent
 * back.
 */
export function Agreement({ isAccepted, onChange, onEnter }: Props) {
  // Only a browser names the key.
  const press = (event: { key?: string }) =>
    isAccepted && event.key === 'Enter' ? onEnter() : onChange(!isAccepted);

  return (
    <View style={styles.row}>
      <Pressable
        role="checkbox"
        aria-checked={isAccepted}
        onPress={(event) => press(event as { key?: string })}
        style={styles.tick}
        hitSlop={8}
      >
        <TickMark isChosen={isAccepted} size={16} emptyColor={colors.faint} />
        <Text style={styles.text}>我已阅读并同意</Text>
      </Pressable>
      <Text role="link" style={styles.link} onPress={() => push('userAgreement')}>
        《用户协议》
      </Text>
      <Text style={styles.text}>和</Text>
      <Text role="link" style={styles.link} onPress={() => push('PrivacyPolicy')}>
        《隐私政策》
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginTop: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexWrap: 'wrap',
  },
  tick: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: text.small, color: colors.muted },
  link: { fontSize: text.small, color: colors.active },
});
