/*
 * Puts the slide puzzle into a dialog and shows a line of text below it after a failed try.
 * Passing only calls `onPass`, and the back key or a tap beside the box only calls `onClose`; the
 * owner hides the dialog through `visible`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { DialogBox } from '../../widgets/dialogs/DialogBox';
import { PUZZLE_WIDTH, SlidePuzzleVerify } from './SlidePuzzleVerify';

type Props = { visible: boolean; onPass: () => void; onClose: () => void };

/** The puzzle before a text message is sent. It starts anew each time it opens. */
export const PuzzleDialog = ({ visible, onPass, onClose }: Props) => (
  <DialogBox visible={visible} onBack={onClose} onBackdropPress={onClose} style={styles.box}>
    <Content onPass={onPass} />
  </DialogBox>
);

function Content({ onPass }: Pick<Props, 'onPass'>) {
  const [failText, setFailText] = useState('');
  return (
    <View style={styles.content}>
      <SlidePuzzleVerify onVerifyPassed={onPass} onVerifyFailed={() => setFailText('验证失败')} />
      <Text role="alert" style={styles.fail}>
        {failText}
      </Text>
    </View>
  );
}

/**
 * `fail` keeps its 18 points of height while empty, so the box does not jump when the text
 * appears.
 */
const styles = StyleSheet.create({
  box: { width: PUZZLE_WIDTH + 2 * 12 },
  content: { alignItems: 'center', gap: 6 },
  fail: { minHeight: 18, fontSize: 13, lineHeight: 18, color: colors.danger },
});
