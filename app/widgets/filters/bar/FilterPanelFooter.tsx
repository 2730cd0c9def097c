/*
 * Draws a narrow reset button and a wide confirm button in one row, and exports the height of that
 * row.
 */
import { StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';

/**
 * `disabled` and `busy` reach only the confirm button, so neither blocks a reset.
 */
type Props = { onReset: () => void; onOk: () => void; disabled?: boolean; busy?: boolean };

/** The buttons below a panel whose choice has to be confirmed. */
export function FilterPanelFooter({ onReset, onOk, disabled, busy }: Props) {
  return (
    <View style={styles.footer}>
      <ThemedButton width="25%" height={BUTTON} onPress={onReset}>
        重置
      </ThemedButton>
      <ThemedButton
        type="highlight"
        width="70%"
        height={BUTTON}
        disabled={disabled}
        loading={busy}
        onPress={onOk}
      >
        确定
      </ThemedButton>
    </View>
  );
}

const BUTTON = 44;
/**
 * Counts the padding above and below the buttons, so it has to change together with the `footer`
 * style.
 */
export const FOOTER_HEIGHT = BUTTON + 2 * space.medium;

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', justifyContent: 'space-between', padding: space.medium },
});
