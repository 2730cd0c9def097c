/*
 * A screen with a single text field for a contact's remark. The text form holds what is typed and
 * decides whether it can be saved; a save hands the trimmed text to the native side and then tells
 * the app's own listeners through an event.
 */
import { StyleSheet, View } from 'react-native';

import { emit } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { Page } from '../../widgets/page/Page';
import { SearchBox } from '../../widgets/search/SearchBox';
import { SaveButton } from './SaveButton';
import { useTextForm } from './useTextForm';

/**
 * Used twice: the form cuts a longer given remark down to it, and the box accepts no more than
 * this while typing.
 */
const MOST = 10;

/** The broker's own name for a contact. */
export function EditRemark({ route }: ScreenProps<'EditRemark'>) {
  // `params` may be missing altogether. The form then starts without a text.
  const { remark, imUserId = '' } = route.params ?? {};
  const form = useTextForm({
    given: remark ?? '',
    maxLength: MOST,
    record: imUserId,
    onEmpty: () => globalToast.show('请输入内容'),
    onSave(title) {
      nativeBridge.updateIMRemarkName({ title });
      emit('TitleChange', title);
    },
  });

  return (
    <Page title="设置备注" right={<SaveButton canSave={form.canSave} onPress={form.save} />}>
      <View style={styles.form}>
        <SearchBox
          before={<View />}
          autoFocus={!!remark}
          placeholder="请输入"
          returnKeyType="done"
          maxLength={MOST}
          value={form.text}
          onChangeText={form.write}
          onSubmitEditing={form.save}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ form: { padding: space.medium } });
