import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { DialogBox } from './DialogBox';

type Props = {
  visible: boolean;
  title?: string;
  text?: string;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  cancelText?: string;
  confirmText?: string;
  hideCancel?: boolean;
  /** For questions where both answers do something: the back key must not choose one. */
  mustChoose?: boolean;
  /** Opened by the app while he was doing something else. It takes no tap that was meant for that. */
  isSudden?: boolean;
  /**
   * Called with true by the confirm button, with false by the cancel button and the
   * back key. It has to hide the dialog.
   */
  onChangeDialog: (isConfirmed: boolean) => void;
};

/** A question with a confirm and a cancel button, or a notice with one button. */
export function AlertDialog({ visible, title, text, hideCancel = false, onChangeDialog, ...others }: Props) {
  const { titleStyle, textStyle, cancelText = '取消', confirmText = '确定', mustChoose, isSudden } = others;
  const cancel = { text: cancelText, style: styles.cancel, onPress: () => onChangeDialog(false) };
  const ok = { text: confirmText, onPress: () => onChangeDialog(true) };

  return (
    <DialogBox
      visible={visible}
      isSudden={isSudden}
      buttons={hideCancel ? [ok] : [cancel, ok]}
      onBack={hideCancel || mustChoose ? undefined : cancel.onPress}
    >
      <View style={styles.content}>
        {!!title && (
          <Text role="heading" style={[styles.title, titleStyle]}>
            {title}
          </Text>
        )}
        {!!text && <Text style={[styles.text, textStyle]}>{text}</Text>}
      </View>
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingVertical: 7, gap: 8 },
  title: { fontSize: 15, lineHeight: 18, color: colors.text },
  text: { fontSize: 12, lineHeight: 16, color: colors.secondary },
  cancel: { color: colors.muted },
});
