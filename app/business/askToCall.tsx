/*
 * Puts a question between the broker's tap and the dialler. A number that can't be dialled ends in
 * a toast before any dialog opens; otherwise the dialog's answer decides whether to dial and is
 * also the result.
 */
import { StyleSheet, Text } from 'react-native';

import { dial, dialFault } from '../core/native/other-apps/dial';
import { colors } from '../core/theme/theme';
import { formatDate } from '../core/time/dates';
import { globalToast } from '../core/toast';
import { DialogBox } from '../widgets/dialogs/DialogBox';
import { openDialog } from '../widgets/dialogs/windows/openDialog';

export type Callee = {
  name: string | null | undefined;
  number: string | null | undefined;
  /** The time until which the number works. */
  validUntil?: number | null;
};

/**
 * Asks the broker, then opens the dialler. Returns whether he wanted to
 * call; `undefined` if the number can't be called or he hasn't answered.
 */
export async function askToCall({ name, number, validUntil }: Callee) {
  const fault = dialFault(number);
  if (fault) {
    globalToast.show(fault);
    return undefined;
  }
  // The promise settles with whatever `close` is given. The cancel button gives false, but going
  // back or tapping beside the box gives undefined, so callers can tell a refusal from no answer.
  // The validity is left out if it is null, undefined or 0.
  const wantsTo = await openDialog<boolean | undefined>((visible, close) => (
    <DialogBox
      visible={visible}
      buttons={[
        { text: '取消', style: styles.cancel, onPress: () => close(false) },
        { text: '确认', style: styles.confirm, onPress: () => close(true) },
      ]}
      onBack={() => close(undefined)}
      onBackdropPress={() => close(undefined)}
    >
      <Text style={styles.question}>{`是否拨打${name ?? ''}电话？`}</Text>
      <Text style={styles.number}>
        {number}
        {!!validUntil && (
          <Text style={styles.validity}>{`（${formatDate(validUntil, 'hh:mm')}前有效）`}</Text>
        )}
      </Text>
    </DialogBox>
  ));
  // The dialler isn't awaited, so callers get the answer without learning whether the call came
  // about.
  if (wantsTo) void dial(number);
  return wantsTo;
}

const dark = '#3a3a3a';

const styles = StyleSheet.create({
  question: { textAlign: 'center', fontSize: 16, lineHeight: 26, color: dark },
  number: { textAlign: 'center', fontSize: 16, lineHeight: 26, color: dark },
  validity: { fontSize: 12, color: colors.muted },
  cancel: { fontSize: 18, color: dark },
  confirm: { fontSize: 18, color: '#ffa200' },
});
