/*
 * Asks the broker to confirm a step with a house and returns a promise of his answer. Both
 * questions share `ask`, which builds the dialog and closes it with a boolean. The callers do the
 * work themselves once they get true.
 */
import { StyleSheet, Text } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { DialogBox } from '../../../widgets/dialogs/DialogBox';
import { openDialog } from '../../../widgets/dialogs/windows/openDialog';

/**
 * Shared by the picture and the button "确认".
 */
const YELLOW = '#ffa200';

/** Returns true if the broker pressed "确认". */
export const askToClaim = (house: string) => ask('确认是否认领？', house, true);
/**
 * The same dialog without the picture, and with the same answers.
 */
export const askToTurnInvalid = (house: string) => ask('确认转无效？', house);

/**
 * Each way out calls `close` with a boolean. "取消", the back button and a tap beside the dialog all
 * give false, so a caller can simply stop unless the answer is true.
 */
const ask = (question: string, house: string, hasPicture = false) =>
  openDialog<boolean>((visible, close) => (
    <DialogBox
      visible={visible}
      onBack={() => close(false)}
      onBackdropPress={() => close(false)}
      buttons={[
        { text: '取消', style: styles.cancel, onPress: () => close(false) },
        { text: '确认', style: styles.ok, onPress: () => close(true) },
      ]}
    >
      {hasPicture && <IconFont name="xuanzhong" size={48} color={YELLOW} style={styles.picture} />}
      <Text style={styles.question}>{question}</Text>
      <Text style={styles.house}>{house}</Text>
    </DialogBox>
  ));

const styles = StyleSheet.create({
  picture: { marginTop: 5, marginBottom: 10, textAlign: 'center' },
  question: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: colors.text },
  house: {
    marginTop: space.small,
    paddingHorizontal: space.large,
    fontSize: text.normal,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.muted,
  },
  cancel: { fontSize: 18, color: '#3a3a3a' },
  ok: { fontSize: 18, color: YELLOW },
});
