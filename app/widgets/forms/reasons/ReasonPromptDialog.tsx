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
        <ReasonBox {...{ reason, setReason, placeholder, maxLength, subject }} />
      </DialogBox>
      {!!reason && <LeaveQuestion />}
      <LoadingOverlay visible={busy.isBusy} onCancel={busy.onCancel} />
    </>
  );
}

/**
 * A tapped notification may close the screen below the dialog. Not part of the dialog, which isn't drawn while
 * another screen covers it.
 */
function LeaveQuestion() {
  useLeaveQuestion(true);
  return null;
}

type BoxProps = Pick<Props, 'placeholder' | 'maxLength' | 'subject'> & {
  reason: string;
  setReason: (reason: string) => void;
};

/** A component of its own, since `useKept` may only run while the dialog is open. */
function ReasonBox({ reason, setReason, subject, ...input }: BoxProps) {
  useKept(reason ? { reason } : undefined, (kept) => setReason(kept.reason), `reason ${subject}`);
  return (
    <View style={styles.box}>
      <TextBox {...input} autoFocus value={reason} onChangeText={(typed) => setReason(stripEmoji(typed))} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 20 },
  cancel: { color: colors.muted },
  confirm: { fontWeight: 'bold' },
});
