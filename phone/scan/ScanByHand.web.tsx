/*
 * Draws the dialog in which the broker types the text of a QR code or picks a picture that
 * readQrCode searches for one. Either way ends in answer, while the cancel button and the back key
 * call close. A picture without a readable code leaves the dialog open with a message, so he can
 * pick another one or type.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, radius, space, text } from '../../app/core/theme/theme';
import { hasKeyboard } from '../../app/core/typing/hasKeyboard';
import { TextEntry } from '../../app/core/typing/TextEntry';
import { Dialog, DialogText } from '../sheets/Dialog';
import { readQrCode } from './readQrCode.web';

type Props = { answer: (scanned: { code: string }) => void; close: () => void };

/** Browsers get no camera: the code's text is typed, or read from a picture. */
export function ScanByHand({ answer, close }: Props) {
  // The confirm button and Enter work only while this isn't empty, so no empty code is answered.
  const [code, setCode] = useState('');
  const [fault, setFault] = useState('');

  async function choosePicture() {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
    // There are no assets if the broker leaves the picker without a choice. The dialog then stays
    // as it was, with any earlier message.
    if (!assets) return;
    // A picture that can't be loaded counts as one without a code: the error becomes undefined and
    // leads to the same message.
    const found = await readQrCode(assets[0].uri).catch(() => undefined);
    if (found) answer({ code: found });
    else setFault('图片中没有找到二维码');
  }

  return (
    <Dialog
      isPractice
      title="扫一扫"
      buttons={[
        { label: '取消', kind: 'quiet', onPress: close },
        { label: '确定', disabled: !code, onPress: () => answer({ code }) },
      ]}
      onBack={close}
    >
      <DialogText>手机会打开相机。这里可以输入二维码的内容，或选择一张带二维码的图片。</DialogText>
      <TextEntry
        aria-label="二维码内容"
        placeholder="二维码内容"
        placeholderTextColor={colors.faint}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={hasKeyboard && code ? () => answer({ code }) : undefined}
        style={styles.input}
      />
      <Pressable role="button" onPress={choosePicture} style={styles.picture}>
        <Text style={styles.pictureLabel}>选择图片</Text>
      </Pressable>
      {!!fault && (
        <Text role="alert" style={styles.fault}>
          {fault}
        </Text>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  input: {
    alignSelf: 'stretch',
    height: 44,
    marginTop: space.small,
    paddingHorizontal: 12,
    borderRadius: radius.small,
    fontSize: text.medium,
    color: colors.text,
    backgroundColor: colors.field,
  },
  picture: { alignSelf: 'stretch', height: 40, alignItems: 'center', justifyContent: 'center' },
  pictureLabel: { fontSize: text.normal, color: colors.active },
  fault: { fontSize: text.small, color: colors.danger },
});
