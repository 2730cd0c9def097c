import { StyleSheet, View } from 'react-native';

import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { orderFollowStatuses, type OrderFollowStatus } from '../../domain/customers/customers';
import { items } from '../../domain/enumItems';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

/** Brokers can't choose these two, because booking and finishing a viewing sets them. The texts say so. */
const fromViewings: Partial<Record<OrderFollowStatus, string>> = {
  DATE_TO_TAKE_SEE: '发起预约带看系统将自动变为该状态!',
  HAD_TAKE_SEE: '完成带看后系统将自动变为该状态!',
};

type Status = Pick<CustomerOrder, 'orderFollowStatusEnum' | 'orderPutOffReasonEnum'>;

type Props = {
  value: OrderFollowStatus | null;
  /** The status when the form was opened. It can always be chosen again. */
  start: OrderFollowStatus | null;
  change: (part: Status) => void;
};

/** Choosing a status also ends a postponement. */
export const StatusButtons = ({ value, start, change }: Props) => (
  <View style={styles.buttons}>
    {items(orderFollowStatuses).map(({ id, name }) => {
      const hint = id === start ? undefined : fromViewings[id];
      return (
        <ThemedButton
          key={id}
          type={id === value ? 'primary' : 'default'}
          aria-selected={id === value}
          height={36}
          style={[styles.button, !!hint && styles.notYet]}
          onPress={() =>
            hint ? globalToast.show(hint) : change({ orderFollowStatusEnum: id, orderPutOffReasonEnum: null })
          }
        >
          {name}
        </ThemedButton>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.small },
  button: { flex: 1, width: 'auto' },
  notYet: { opacity: 0.45 },
});
