/*
 * Opens the two dialogs that settle which customer a plan belongs to, without a parent that has to
 * keep their visibility. `askIsNewCustomer` asks whether to enter a new customer or link an
 * existing one, and `findCustomer` searches for the existing one. Both draw their content with the
 * `visible` that `openDialog` supplies and give their answer to `close`. The search can also end
 * in "new", so a caller has to be ready to enter a customer after either dialog.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { RelatedCustomer } from '../../business/customers/rows/CustomerListRow';
import { RelateCustomer } from '../../business/customers/search/RelateCustomer';
import { colors, space, text } from '../../core/theme/theme';
import type { PlanForCustomer } from '../../domain/customers/customerSources';
import { BottomSheet } from '../../widgets/dialogs/BottomSheet';
import { DialogBox } from '../../widgets/dialogs/DialogBox';
import { openDialog } from '../../widgets/dialogs/windows/openDialog';

const tip = '看房方案在关联对应客户后，可有助于经纪人及时跟进客户动态，请先建立或关联客户';

/** Whether the broker wants to enter a new customer, or to find one of his own. */
export const askIsNewCustomer = () =>
  openDialog<boolean>((visible, close) => {
    // Dismissing the dialog counts as choosing an existing customer. The answer is a plain
    // boolean, with no third value for a cancelled question.
    const findOne = () => close(false);
    return (
      <DialogBox
        visible={visible}
        title="温馨提示"
        onBack={findOne}
        onClose={findOne}
        buttons={[
          { text: '关联已有客户', style: styles.minor, onPress: findOne },
          { text: '新建客户信息', onPress: () => close(true) },
        ]}
      >
        <Text style={styles.tip}>{tip}</Text>
      </DialogBox>
    );
  });

/**
 * `undefined` means that the sheet was closed or cancelled without a choice. It is not the same as
 * "new", which asks for a customer to be entered.
 */
type Chosen = RelatedCustomer | 'new' | undefined;

/** Lets the broker find the customer of a plan. Answers "new" if he would rather enter one. */
export const findCustomer = (plan: PlanForCustomer) =>
  openDialog<Chosen>((visible, close) => (
    <BottomSheet visible={visible} onClose={() => close(undefined)}>
      <View style={styles.header}>
        <SideButton label="取消" onPress={() => close(undefined)} />
        <Text role="heading" style={styles.title}>
          关联客户
        </Text>
        <SideButton label="新建客户" onPress={() => close('new')} />
      </View>
      <View style={styles.customers}>
        <RelateCustomer {...plan} onRelate={close} />
      </View>
    </BottomSheet>
  ));

/**
 * Used on both sides of the sheet's header, where `space-between` keeps the title between them.
 */
const SideButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={10} onPress={onPress}>
    <Text style={styles.side}>{label}</Text>
  </Pressable>
);

/**
 * `customers` prefers a height of 580 but gives way when the sheet has less room, while the header
 * keeps its 50.
 */
const styles = StyleSheet.create({
  tip: { paddingHorizontal: 20, fontSize: text.normal, lineHeight: 20, color: colors.text },
  minor: { color: colors.muted },
  header: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
  },
  title: { fontSize: text.large, fontWeight: 'bold', color: colors.text },
  side: { fontSize: text.medium, color: colors.active },
  customers: { height: 580, flexShrink: 1, backgroundColor: '#F8F9FC' },
});
