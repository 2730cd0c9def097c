import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { stripEmoji } from '../../../core/tool/texts';
import { useWork } from '../../../core/useWork';
import { DialogBox } from '../../dialogs/DialogBox';
import { LoadingOverlay } from '../../dialogs/LoadingOverlay';
import { useBusy } from '../../dialogs/useBusy';
import { useKept } from '../drafts/useKept';
import { TextBox } from '../inputs/TextBox';
import { useLeaveQuestion } from '../leaving/useLeaveQuestion';

type Props = {
  visible: boolean;
  title: string;
  /** Also the toast if the broker confirms an empty box. */
  placeholder: string;
  maxLength: number;
  confirmText?: string;
  /** Identifies what the reason is about: a reason that the end of the session cut off is restored only there. */
  subject: string;
  /** Sends the reason and closes the dialog. If it throws, the broker reads why, and the reason stays. */
  onConfirm: (reason: string, signal: AbortSignal) => Promise<void>;
  onCancel: () => void;
};

/** A dialog that asks for a short reason. For more than that, `ReasonForm` is a screen of its own. */
export function ReasonPromptDialog({ visible, title, confirmText = '确定', ...props }: Props) {
  const { placeholder, maxLength, subject, onConfirm, onCancel } = props;
  const [reason, setReason] = useState('');
  const busy = useBusy();
  const work = useWork();

  function cancel() {
    setReason('');
    onCancel();
  }
  async function confirm() {
    if (!reason) return globalToast.show(placeholder);
    await busy.whileBusy((signal) => onConfirm(reason, signal));
    setReason('');
  }

  return (
    <>
      <DialogBox
        visible={visible}
        title={title}
        buttons={[
          { text: '取消', style: styles.cancel, onPress: cancel },
          { text: confirmText, style: styles.confirm, onPress: () => work(confirm) },
        ]}
        onBack={cancel}
        onBackdropPress={cancel}
      >
        <View style={styles.box}>
          <TextBox
            autoFocus
            placeholder={placeholder}
            maxLength={maxLength}
            value={reason}
            onChangeText={(typed) => setReason(stripEmoji(typed))}
          />
        </View>
      </DialogBox>
      {visible && <ReasonKeeper {...{ reason, setReason, subject }} />}
      <LoadingOverlay visible={busy.isBusy} onCancel={busy.onCancel} />
    </>
  );
}

type KeeperProps = { reason: string; setReason: (reason: string) => void; subject: string };

/**
 * Keeps the reason as long as the dialog is wanted. Not inside of it, because it isn't drawn while another
 * screen, such as that of a tapped notification, covers its own.
 */
function ReasonKeeper({ reason, setReason, subject }: KeeperProps) {
  useKept(reason ? { reason } : undefined, (kept) => setReason(kept.reason), `reason ${subject}`);
  useLeaveQuestion(!!reason);
  return null;
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 20 },
  cancel: { color: colors.muted },
  confirm: { fontWeight: 'bold' },
});
