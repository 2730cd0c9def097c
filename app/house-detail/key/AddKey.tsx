/*
 * Edits the one remark that goes with a house's key: text about a key, or a door code, depending
 * on the chosen kind. The form starts from the route params, and its load step reads the house
 * record and lets keyIn turn it into the same shape. The checks then compare the form with that
 * stored state, send posts the chosen kind with its remark, and recordChanged announces the
 * change. Each attempt is also logged for usage as a success, a failure or a cancellation.
 */
import { StyleSheet, Text, View } from 'react-native';

import { leases } from '../../business/houses/leases';
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import { items } from '../../domain/enumItems';
import { keyTypes } from '../../domain/houses/houses';
import { MASK } from '../../domain/houses/roomStates';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { RadioGroup } from '../../widgets/forms/inputs/RadioGroup';
import { TextBox } from '../../widgets/forms/inputs/TextBox';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { checksFor, keyFormOf, keyIn, keyParts, remarkOf } from './keyForm';

const placeholders = {
  KEY: '请按格式录入:分部名称+序号 例：DCFB001',
  PASSWORD: '请按业主设置的密码录入',
};

/** Tells the office how to enter a house: with a key or with a door code. */
export function AddKey({ route }: ScreenProps<'AddKey'>) {
  const { roomId, roomNo, roomTypeEnum, pageType, keyRemark, keyTypeEnum } = route.params;
  const isNew = pageType === 'add';
  const track = (result: '成功' | '失败' | '取消') =>
    sendBuryingPointAndSave('房源', '普通房源钥匙', isNew ? '新增钥匙' : '编辑钥匙', {
      房源ID: roomId,
      房源编号: roomNo,
      操作结果: result,
    });
  const key = useRecordForm({
    record: roomId,
    start: () => keyFormOf(keyTypeEnum, keyRemark),
    // keyIn also gets the stored form, because the record may bring the mask instead of the
    // remark. With a stored KEY of "DCFB001" and a masked KEY from the server, the stored form
    // stays as it is.
    load: async (signal, stored) => keyIn(await get(leases[roomTypeEnum].record, { roomId }, signal), stored),
    isOld: true,
    together: [['keyTypeEnum', 'KEY', 'PASSWORD']],
    // Leaving by a swipe isn't logged as a cancellation.
    onLeave(_, isSwiped) {
      if (!isSwiped) track('取消');
    },
  });
  const { form, stored, isInDoubt, change } = key;
  const remark = remarkOf(form);
  // The form still holds the mask while the box looks empty. Both comparisons are needed: the same
  // stars typed over a different stored remark are shown as typed text.
  const isMasked = remark === MASK && remark === stored[form.keyTypeEnum];

  // Without a stored form the "not changed" check can't fire. That is wanted for a new key, which
  // has nothing to differ from.
  const { submit, ...page } = useSave(key, {
    checks: checksFor(isNew || isInDoubt ? undefined : stored),
    otherParts: keyParts,
    async send(chosen, { signal }) {
      const { keyTypeEnum: kind } = chosen;
      // One remark goes out, that of the chosen kind. With KEY "DCFB001" and PASSWORD "2468",
      // choosing PASSWORD sends "2468".
      const body = { roomId, roomNo, roomTypeEnum, keyTypeEnum: kind, keyRemark: remarkOf(chosen) };
      await post(APIS.addKey, body, signal).catch((error) => {
        track('失败');
        // Thrown again after logging, or the awaited post would look successful and the saving
        // would go on.
        throw error;
      });
    },
    about: () => roomNo,
    doneText: '保存成功',
    tellOthers: () => recordChanged.house(roomTypeEnum),
    onDone: () => track('成功'),
    closes: true,
  });

  return (
    <FormPage title={isNew ? '新增钥匙' : '编辑钥匙'} {...page} buttons={[{ text: '提交', onPress: submit }]}>
      <FormSection title="钥匙类型" isRequired>
        <RadioGroup
          accessibilityLabel="钥匙类型"
          data={items(keyTypes)}
          selected={form.keyTypeEnum}
          onChange={({ id }) => change({ keyTypeEnum: id })}
        />
      </FormSection>
      <FormSection title="钥匙备注" isRequired field="keyTypeEnum">
        <View style={FormStyles.fileItem}>
          <TextBox
            accessibilityLabel="钥匙备注"
            // Typing replaces the mask: its stars must never become part of a door code.
            placeholder={isMasked ? MASK : placeholders[form.keyTypeEnum]}
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={200}
            value={isMasked ? '' : remark}
            onChangeText={(typed) => change({ [form.keyTypeEnum]: typed })}
          />
        </View>
      </FormSection>
      <Text style={styles.warning}>若被判定为虚假钥匙，将按相应规则扣除信用分，请谨慎填写！</Text>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  warning: { padding: space.medium, fontSize: text.small, lineHeight: 18, color: colors.danger },
});
