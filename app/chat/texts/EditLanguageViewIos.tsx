import { StyleSheet } from 'react-native';

import { emit } from '../../core/events';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { space } from '../../core/theme/theme';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { Page } from '../../widgets/page/Page';
import { SaveButton } from './SaveButton';
import { useTextForm } from './useTextForm';

const MOST = 300;

/** Writes a phrase. The screen that opened the form passes it to the phone. */
export function EditLanguageViewIos({ route }: ScreenProps<'EditLanguageViewIos'>) {
  const { item, type } = route.params ?? {};
  const given = item?.content ?? '';
  const form = useTextForm({
    given,
    maxLength: MOST,
    record: item?.id ?? given,
    onSave(content) {
      const asker =
        type === 'chatViewAdd' ? 'commonLanguage' : given ? 'editCommonLanguage' : 'addCommonLanguage';
      emit(asker, { ...(given && item), content });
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
