/*
 * Edits one text of a note on its own page and hands it back to the form that opened it. The text
 * starts from the navigation params, lives in a record form while it is typed and is checked on
 * confirm. The save step sends nothing to a server: it builds the answer, which then goes to the
 * opener through the picker event.
 */
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { globalToast } from '../../core/toast';
import { stripEmoji } from '../../core/tool/texts';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { sectionChecks } from './sectionChecks';

export function NoteFormItem({ route: { params } }: ScreenProps<'NoteFormItem'>) {
  // The opening row sends undefined for an empty text, which becomes an empty string here.
  const { roomId, title, type, size, minSize, inputed = '', placeholderText, event } = params;
  // The key joins house and field, as in `100005 noteTitle`, so the text of one section is not
  // taken for another's.
  const section = useRecordForm({ record: `${roomId} ${type}`, start: { text: inputed } });
  const { form, change } = section;
  const answer = usePickerAnswer(event);
  const { submit, ...page } = useSave(section, {
    checks: sectionChecks(title, minSize),
    // `type` is the field of the note and `name` its new text, as the opening row expects them.
    send: async ({ text }) => ({ type, name: text }),
    onDone: (written) => written && answer(written),
    // Long enough to read several banned words.
    tell: (text) => globalToast.show(text, 3000),
  });

  return (
    <FormPage
      title={title}
      {...page}
      right={
        <ThemedButton type="text" onPress={submit}>
          确定
        </ThemedButton>
      }
    >
      <FormSection>
        <View style={FormStyles.fileItem}>
          <TextBox
            autoFocus
            placeholder={placeholderText}
            maxLength={size}
            value={form.text}
            clean={stripEmoji}
            onChangeText={(text) => change({ text })}
            style={styles.input}
          />
        </View>
      </FormSection>
    </FormPage>
  );
}

// With its counter the box is 240 high. On low phones no more fits above the keyboard.
const styles = StyleSheet.create({ input: { minHeight: 194 } });
