/*
 * Shows a hint with two buttons and hands the answer to `onAnswer`; the parent decides through
 * `visible` when it opens and closes.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { DialogBox } from '../../widgets/dialogs/DialogBox';

type Props = { visible: boolean; onAnswer: (isNewCustomer: boolean) => void };

/** Asks whether the plan is for a new customer or for one of the broker's own. */
export function PlanTipDialog({ visible, onAnswer }: Props) {
  // Going back or closing also answers `false`, the same as the button for an existing customer.
  // The parent can't tell a dismissal from that choice.
  const findOne = () => onAnswer(false);
  return (
    <DialogBox
      visible={visible}
      title="温馨提示"
      onBack={findOne}
      onClose={findOne}
      buttons={[
        { text: '关联已有客户', style: styles.minor, onPress: findOne },
        { text: '新建客户信息', onPress: () => onAnswer(true) },
      ]}
    >
      <Text style={styles.tip}>
        看房方案在关联对应客户后，可有助于经纪人及时跟进客户动态，请先建立或关联客户
      </Text>
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  tip: { paddingHorizontal: 20, fontSize: text.normal, lineHeight: 20, color: colors.text },
  minor: { color: colors.muted },
});
