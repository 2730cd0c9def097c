/*
 * Lists the cooperation groups of one customer and opens the form that adds or edits a group. The
 * list loads by order id and refreshes when `updateCooperationList` is emitted, so a change made
 * on another screen shows up here. Adding is offered under narrow conditions, whereas editing is
 * left to the flag that each group's card checks.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { push } from '../../core/navigation/navigation';
import { usePerson } from '../../core/session/person';
import { colors, space, text } from '../../core/theme/theme';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { MOST_GROUPS } from '../../domain/viewings/cooperation';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { CooperationGroupCard } from './CooperationGroupCard';

/** The brokers with whom the customer's owner shares him. */
export function CooperationTab({ order }: { order: CustomerOrder }) {
  const { orderId, customerName, orderPersonId, orderPersonName, orderFollowTypeEnum } = order;
  const groups = usePages({ path: '/security/order/order/queryCooperationList', fields: { orderId } });
  // The form opens on top of this tab, which stays mounted and keeps its old rows until the event
  // arrives.
  useAppEvent('updateCooperationList', groups.refresh);
  const { data: person } = usePerson();
  // While the groups load there are no rows yet, which would look like room for more. Waiting
  // keeps the button from appearing and vanishing again.
  const hasRoom = !groups.isLoading && groups.rows.length < MOST_GROUPS;
  // Only the customer's owner may add a group, and not once the deal is closed. Until the person
  // is loaded, the id has nothing to match.
  const canAdd = hasRoom && person?.id === orderPersonId && orderFollowTypeEnum !== 'DEAL';
  // Both ways into the form need these fields. `type` tells them apart, and only an update adds
  // the `cooperationGroupId`.
  const shared = { orderId, customerName, orderPersonId, orderPersonName };

  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Text style={styles.hint}>最多三个合作组</Text>
        {canAdd && (
          <ThemedButton
            type="vacuity"
            width={80}
            height={26}
            fontStyle={styles.add}
            onPress={() => push('ExitCooperation', { ...shared, title: '发起合作', type: 'add' })}
          >
            +增加合作
          </ThemedButton>
        )}
      </View>
      <PagedList
        query={groups}
        rowKey="cooperationGroupId"
        countText={null}
        endText=""
        renderRow={(group) => (
          <CooperationGroupCard
            item={group}
            onEdit={() =>
              push('ExitCooperation', {
                ...shared,
                title: '编辑合作',
                type: 'update',
                cooperationGroupId: group.cooperationGroupId,
              })
            }
          />
        )}
      />
    </View>
  );
}

/**
 * The head has a fixed height, so the list below doesn't jump when the button of 26 appears in it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  head: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 10,
    paddingHorizontal: space.medium,
    backgroundColor: colors.surface,
  },
  hint: { fontSize: text.small, color: colors.faint },
  add: { fontSize: text.small },
});
