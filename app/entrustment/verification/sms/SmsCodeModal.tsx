import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isAndroid } from '../../../core/native/platform';
import { colors, space, text } from '../../../core/theme/theme';
import { digitsOf } from '../../../core/tool/texts';
import { TextEntry } from '../../../core/typing/TextEntry';
import { DialogBox } from '../../../widgets/dialogs/DialogBox';

type Props = {
  visible: boolean;
  codeErrorText: string;
  onCancel: () => void;
  onOk: (code: string) => void;
  /** Number of characters of the code. */
  inputSize?: number;
};

const title = '请输入主要联系人收到的验证码';

/** Asks for the code that the contact has received. A tap beside the dialog keeps what was typed. */
export function SmsCodeModal({ visible, codeErrorText, onCancel, onOk, inputSize = 5 }: Props) {
  const [code, setCode] = useState('');
  const isWhole = code.length === inputSize;
  const confirm = () => {
    if (isWhole) onOk(code);
  };

  return (
    <DialogBox
      visible={visible}
      title={title}
      isDark
      onBack={onCancel}
      onBackdropPress={onCancel}
      onClose={() => {
        setCode('');
        onCancel();
      }}
      buttons={[{ text: '确定', style: !isWhole && styles.waiting, onPress: confirm }]}
      style={styles.box}
    >
      <View style={styles.code}>
        {Array.from({ length: inputSize }, (_, index) => (
          <View key={index} style={[styles.digit, index === code.length && styles.next]}>
            <Text style={styles.character}>{code[index]}</Text>
          </View>
        ))}
        <TextEntry
          accessibilityLabel="验证码"
          autoFocus
          // On Androids "粘贴" appears only where there is a cursor.
          caretHidden={!isAndroid}
          keyboardType="number-pad"
          clean={digitsOf}
          maxLength={inputSize}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={confirm}
          style={styles.input}
        />
      </View>
      {!!codeErrorText && (
        <Text role="alert" style={styles.error}>
          {codeErrorText}
        </Text>
      )}
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', width: 'auto', marginHorizontal: 15 },
  code: { flexDirection: 'row', alignSelf: 'center', gap: 10 },
  digit: {
    width: 43,
    height: 43,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 6,
  },
  next: { borderColor: colors.active },
  character: { fontSize: text.title, color: colors.text },
  // Lies invisibly over the boxes that show the characters. iPhones ignore touches on anything fully
  // transparent. Its own digits are so narrow that each tap puts the cursor behind them.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, outlineWidth: 0, color: 'transparent', fontSize: 1 },
  error: { marginTop: space.medium, textAlign: 'center', fontSize: 13, color: colors.danger },
  waiting: { color: '#7A828C' },
});
