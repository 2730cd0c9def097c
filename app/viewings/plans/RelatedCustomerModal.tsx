/*
 * A bottom sheet with a customer search below a header of two buttons. Each way out ends in
 * `onChoose`: a found customer is passed on as it is, the right button gives "new", and the left
 * button or closing the sheet gives `undefined`. The sheet doesn't hide itself, so the parent has
 * to change `visible` after an answer.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { RelatedCustomer } from '../../business/customers/rows/CustomerListRow';
import { RelateCustomer } from '../../business/customers/search/RelateCustomer';
import { colors, space, text } from '../../core/theme/theme';
import type { PlanForCustomer } from '../../domain/customers/customerSources';
import { BottomSheet } from '../../widgets/dialogs/BottomSheet';

/** "new" stands for a customer who has to be entered first. */
export type ChosenCustomer = RelatedCustomer | 'new' | undefined;

/**
 * `plan` is spread into the search as its props. `onChoose` must handle `undefined` as a cancelled
 * search.
 */
type Props = { visible: boolean; plan: PlanForCustomer; onChoose: (customer: ChosenCustomer) => void };

/** Searches for the customer of a plan. */
export const RelatedCustomerModal = ({ visible, plan, onChoose }: Props) => (
  <BottomSheet visible={visible} onClose={() => onChoose(undefined)}>
    <View style={styles.header}>
      <SideButton label="取消" onPress={() => onChoose(undefined)} />
      <Text role="heading" style={styles.title}>
        关联客户
      </Text>
      <SideButton label="新建客户" onPress={() => onChoose('new')} />
    </View>
    <View style={styles.customers}>
      <RelateCustomer {...plan} onRelate={onChoose} />
    </View>
  </BottomSheet>
);

/**
 * The text alone is a small target, so `hitSlop` widens it by 10 on each side.
 */
const SideButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={10} onPress={onPress}>
    <Text style={styles.side}>{label}</Text>
  </Pressable>
);

/**
 * The search area is 580 high but may shrink, so that the sheet can fit a lower screen.
 */
const styles = StyleSheet.create({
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
