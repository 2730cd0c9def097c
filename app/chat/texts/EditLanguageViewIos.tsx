/*
 * Edits a phrase or writes a new one, depending on whether the route brings a text. `useTextForm`
 * keeps the text and decides when it can be saved, and `onSave` then chooses who hears of it: the
 * phone directly, or by an event the screen that opened the form.
 */
import { StyleSheet } from 'react-native';

import { emit } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { isIOS } from '../../core/native/platform';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { space } from '../../core/theme/theme';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { Page } from '../../widgets/page/Page';
import { SaveButton } from './SaveButton';
import { useTextForm } from './useTextForm';

/**
 * The form and the box must share this limit.
 */
const MOST = 300;

/** Writes a phrase. */
export function EditLanguageViewIos({ route }: ScreenProps<'EditLanguageViewIos'>) {
  const { item, type } = route.params ?? {};
  const given = item?.content ?? '';
  const form = useTextForm({
    given,
    maxLength: MOST,
    record: item?.id ?? given,
    onSave(content) {
      // An edited phrase keeps its other fields, such as the id, and `content` comes last to
      // replace the old text. A new one has just its content.
      const phrase = { ...(given && item), content };
      // On an iPhone a new phrase from a chat is emitted as `commonLanguage`, while an edited one
      // goes straight to the phone, even from a chat.
      const isForChat = type === 'chatViewAdd';
      // An iPhone finds the list of phrases itself. All else needs the view of the screen that opened the form.
      if (isIOS && (given || !isForChat)) nativeBridge.updateFrequentMessage(phrase);
      else emit(isForChat ? 'commonLanguage' : given ? 'editCommonLanguage' : 'addCommonLanguage', phrase);
    },
  });

  return (
    <Page title={given ? '编辑' : '新增'} right={<SaveButton canSave={form.canSave} onPress={form.save} />}>
      <ScrollView contentContainerStyle={styles.form}>
        <TextBox
          autoFocus
          placeholder="请输入"
          maxLength={MOST}
          value={form.text}
          onChangeText={form.write}
          style={styles.box}
        />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ form: { padding: space.medium }, box: { minHeight: 206 } });
