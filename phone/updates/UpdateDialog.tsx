/*
 * Shows a new version with its notes and reports through onChoose whether the broker wants it now.
 * It keeps no state: showUpdate opens it again for another try and hands in the reason why the
 * last one failed. A forced update leaves out the button for later and the back handler, so
 * accepting is the only choice.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../app/core/theme/theme';
import { Dialog } from '../sheets/Dialog';

type Props = {
  /**
   * Without the V, which is added here: 2.0.0 is shown as V2.0.0.
   */
  version: string;
  message: string;
  /** Why the last try has failed. */
  fault: string;
  isForced: boolean;
  onChoose: (isAccepted: boolean) => void;
};

export function UpdateDialog({ version, message, fault, isForced, onChoose }: Props) {
  // Without "as const" the kind would widen to string, which Dialog doesn't take. The back key
  // uses the same handler as this button.
  const later = { label: '暂不升级', kind: 'quiet', onPress: () => onChoose(false) } as const;
  const now = { label: '立即升级', onPress: () => onChoose(true) };

  return (
    <Dialog
      isSudden
      title="发现新版本"
      buttons={isForced ? [now] : [later, now]}
      onBack={isForced ? undefined : later.onPress}
    >
      <Text style={styles.version}>{'V' + version}</Text>
      <View style={styles.notes}>
        <Text style={styles.label}>更新内容：</Text>
        <Text style={styles.message}>{message}</Text>
      </View>
      {!!fault && (
        <Text role="alert" style={styles.fault}>
          {fault}
        </Text>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  version: {
    paddingHorizontal: space.small,
    borderRadius: radius.medium,
    overflow: 'hidden',
    fontSize: text.small,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  notes: { alignSelf: 'stretch', gap: space.tiny, marginTop: space.small },
  label: { fontSize: text.normal, color: colors.text },
  message: { fontSize: text.normal, lineHeight: 22, color: colors.muted },
  fault: { fontSize: text.small, color: colors.danger },
});
