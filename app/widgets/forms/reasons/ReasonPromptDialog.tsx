import { StyleSheet, View } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { stripEmoji } from '../../../core/tool/texts';
import { hideKeyboard } from '../../../core/typing/hideKeyboard';
import { DialogBox } from '../../dialogs/DialogBox';
import { LoadingOverlay } from '../../dialogs/LoadingOverlay';
import { TextBox } from '../inputs/TextBox';
import type { SaveOptions } from '../saving/SaveOptions';
import { useSave } from '../saving/useSave';
import { type FormState, useForm } from '../useForm';
import { useKeptInput } from '../useKeptInput';

type Written = { reason: string };

/** How it ends; see `useSave`. */
type Ending = Pick<
  SaveOptions<Written, unknown, true>,
  'doneText' | 'tellOthers' | 'onDone' | 'closes' | 'ends'
>;

type Props = Ending & {
  visible: boolean;
  title: string;
  /** Also the toast if the broker confirms an empty box. */
  placeholder: string;
  maxLength: number;
  confirmText?: string;
  /** Identifies what the reason is about: a reason that the end of the session cut off is restored only there. */
  subject: string;
  /** The same in words, for what is told about it elsewhere. */
  about?: string;
  /** Sends the reason. If it throws, the broker reads why, and the reason stays. */
  onConfirm: (reason: string, signal: AbortSignal) => Promise<unknown>;
  onCancel: () => void;
};

/** A dialog that asks for a short reason. For more than that, `ReasonForm` is a screen of its own. */
export const ReasonPromptDialog = (props: Props) => (
  // While one reason is being sent, the next one may be about something else.
  <ReasonPrompt key={props.subject} {...props} />
);

function ReasonPrompt({ visible, title, confirmText = '确定', ...props }: Props) {
  const { placeholder, maxLength, subject, about, onConfirm, onCancel, ...ending } = props;
  const state = useForm<Written>({ reason: '' });
  const {
    submit,
    isBusy,
    isSent,
    onCancel: stopWaiting,
  } = useSave<Written, unknown>(state, {
    ...ending,
    about: () => about,
    checks: [['reason', (reason) => !reason, placeholder]],
    send: ({ reason }, { signal }) => onConfirm(reason, signal),
    title,
    again: 'repeats',
    empties: 'reason',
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
        // It may have slipped from a key, and he has written up to 200 signs.
        onBackdropPress={state.form.reason ? hideKeyboard : cancel}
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
      <LoadingOverlay visible={isBusy} isSent={isSent} onCancel={stopWaiting} />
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
