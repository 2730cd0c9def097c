import { StyleSheet, View } from 'react-native';

import { Explained } from '../../../core/http/failures';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space } from '../../../core/theme/theme';
import { stripEmoji } from '../../../core/tool/texts';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { LoadingOverlay } from '../../../widgets/dialogs/LoadingOverlay';
import { TextBox } from '../../../widgets/forms/inputs/TextBox';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';

type Props = {
  /** Id of the house or product. An unsaved text comes back only for the same one. */
  record: string;
  /** The number of the house, for what is told about the follow-up elsewhere. */
  about?: string;
  placeholder: string;
  button: string;
  /** The message if the text is empty. */
  emptyText: string;
  autoFocus?: boolean;
  /** Called on each press of the button, before the text is checked. */
  onPress?: () => void;
  /** Returns whether it was saved. */
  save: (text: string, signal: AbortSignal) => Promise<unknown>;
  /** Makes other screens load the follow-ups again, even if saving has failed. */
  tellOthers: () => void;
};

/** A box to write a follow-up. The text is kept until it is saved, even if the session ends. */
export function FollowWriteBox({ record, about, placeholder, button, emptyText, autoFocus, ...on }: Props) {
  const followUp = useRecordForm({ record, start: { text: '' }, isBeside: true });
  const { form, change } = followUp;
  const { submit, isBusy, isSent, onCancel } = useSave(followUp, {
    checks: [['text', (text) => !text, emptyText]],
    async send({ text }, { signal }) {
      if (!(await on.save(text, signal))) throw new Explained('保存失败');
    },
    title: '跟进',
    about: () => about,
    doneText: '保存成功',
    tellOthers: on.tellOthers,
    empties: 'text',
  });

  function press() {
    on.onPress?.();
    void submit();
  }

  return (
    <View style={styles.box}>
      <ScrollView scrollsToTop={false} style={styles.text}>
        <TextBox
          autoFocus={autoFocus}
          placeholder={placeholder}
          maxLength={300}
          value={form.text}
          clean={stripEmoji}
          onFocus={followUp.begins}
          onChangeText={(text) => change({ text })}
        />
      </ScrollView>
      <ThemedButton type="highlight" radius height={40} width="100%" onPress={press}>
        {button}
      </ThemedButton>
      <LoadingOverlay visible={isBusy} isSent={isSent} onCancel={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  // A long text scrolls above the keyboard, so that the button stays in reach.
  text: { flexGrow: 0 },
  box: { flexShrink: 1, gap: space.small, padding: space.medium, backgroundColor: colors.surface },
});
