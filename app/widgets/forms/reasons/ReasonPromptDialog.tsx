import { StyleSheet, View } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { stripEmoji } from '../../../core/tool/texts';
import { DialogBox } from '../../dialogs/DialogBox';
import { LoadingOverlay } from '../../dialogs/LoadingOverlay';
import { TextBox } from '../inputs/TextBox';
import { useSave } from '../saving/useSave';
import { type FormState, useForm } from '../useForm';
import { useKeptInput } from '../useKeptInput';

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

type Written = { reason: string };

/** A dialog that asks for a short reason. For more than that, `ReasonForm` is a screen of its own. */
export function ReasonPromptDialog({ visible, title, confirmText = '确定', ...props }: Props) {
  const { placeholder, maxLength, subject, onConfirm, onCancel } = props;
  const state = useForm<Written>({ reason: '' });
  const {
    submit,
    isBusy,
    onCancel: stopWaiting,
  } = useSave(state, {
    checks: [['reason', (reason) => !reason, placeholder]],
    send: ({ reason }, { signal }) => onConfirm(reason, signal),
    title,
    again: 'repeats',
    empties: true,
  });

  function cancel() {
    state.reset();
    onCancel();
  }
  return (
    <>
      <DialogBox
        visible={visible}
        title={title}
        buttons={[
          { text: '取消', style: styles.cancel, onPress: cancel },
          { text: confirmText, style: styles.confirm, onPress: () => void submit() },
        ]}
        onBack={cancel}
        onBackdropPress={cancel}
      >
        <View style={styles.box}>
          <TextBox
            autoFocus
            placeholder={placeholder}
            maxLength={maxLength}
            value={state.form.reason}
            clean={stripEmoji}
            onChangeText={(reason) => state.change({ reason })}
          />
        </View>
      </DialogBox>
      {visible && <ReasonKeeper state={state} subject={subject} />}
      <LoadingOverlay visible={isBusy} onCancel={stopWaiting} />
    </>
  );
}

/**
 * Keeps the reason as long as the dialog is wanted. Not inside of it, because it isn't drawn while another
 * screen, such as that of a tapped notification, covers its own.
 */
function ReasonKeeper({ state, subject }: { state: FormState<Written>; subject: string }) {
  useKeptInput(state, { name: `reason ${subject}` });
  return null;
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 20 },
  cancel: { color: colors.muted },
  confirm: { fontWeight: 'bold' },
});
