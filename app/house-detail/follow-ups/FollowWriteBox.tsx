/*
 * Lets a broker type a follow-up and save it to the server. Typed text goes into a kept form, a
 * press hands that form to the submit hook, and a successful save empties the box before the event
 * named by the source is emitted. The source also supplies the path, the body, the message for
 * empty text and the usage data, so the box needs no knowledge of the kind of record it writes
 * about.
 */
import { StyleSheet, View } from 'react-native';

import type { FollowSource } from '../../business/houses/follow-ups/followSource';
import { emit } from '../../core/events';
import { Explained } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { colors, space } from '../../core/theme/theme';
import { stripEmoji } from '../../core/tool/texts';
import { sendBuryingPointAndSave } from '../../core/usage';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { useKeptForm } from '../../widgets/forms/drafts/useKeptForm';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { useSubmit } from '../../widgets/forms/useSubmit';

type Props = { source: FollowSource; autoFocus: boolean };

/** Writes a follow-up. What was typed stays until it is saved, also when the session ends. */
export function FollowWriteBox({ source, autoFocus }: Props) {
  // The draft is tied to the room id, so the text belongs to one room.
  const { form, change, reset } = useKeptForm({ text: '' }, { record: source.roomId });
  const { submit, isBusy, onCancel } = useSubmit({
    form,
    checks: [[({ text }) => !text, source.emptyText]],
    // A falsy answer must be thrown here, because a plain return would count as saved and onDone
    // would then clear the text.
    async send({ text }, signal) {
      if (!(await post(source.savePath, source.bodyOf(text), signal))) throw new Explained('保存失败');
    },
    doneText: '保存成功',
    onDone() {
      reset();
      emit(source.changed);
    },
  });

  // The press is reported before the text is checked, so a press with an empty box is tracked too.
  // Neither promise is awaited, and saving does not wait for the tracking.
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
