import { StyleSheet, View } from 'react-native';

import type { FollowSource } from '../../business/houses/follow-ups/followSource';
import { emit } from '../../core/events';
import { post } from '../../core/http/request';
import { colors, space } from '../../core/theme/theme';
import { stripEmoji } from '../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../core/usage';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { TextBox } from '../../widgets/forms/TextBox';
import { useForm } from '../../widgets/forms/useForm';
import { useLeaveQuestion } from '../../widgets/forms/useLeaveQuestion';
import { useSubmit } from '../../widgets/forms/useSubmit';

type Props = { source: FollowSource; autoFocus: boolean };

/** Writes a follow-up. What was typed stays until it is saved. */
export function FollowWriteBox({ source, autoFocus }: Props) {
  const { form, change, reset } = useForm({ text: '' });
  useLeaveQuestion(!!form.text);
  const { submit, isBusy, onCancel } = useSubmit({
    form,
    checks: [[({ text }) => !text, source.emptyText]],
    send: ({ text }, signal) => post(source.savePath, source.bodyOf(text), signal),
    doneText: '保存成功',
    onDone() {
      reset();
      emit(source.changed);
    },
  });

  function save() {
    void sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', 'SAVE_ROOM_FOLLOW', source.usage);
    void submit();
  }

  return (
    <View style={styles.box}>
      <TextBox
        autoFocus={autoFocus}
        placeholder="请勿填写楼层、房号、钥匙等敏感信息"
        maxLength={300}
        value={form.text}
        onChangeText={(typed) => change({ text: stripEmoji(typed) })}
      />
      <ThemedButton type="highlight" radius height={40} width="100%" onPress={save}>
        跟进
      </ThemedButton>
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: space.small, padding: space.medium, backgroundColor: colors.surface },
});
