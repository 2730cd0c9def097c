/*
 * Shows one customer with what the broker may do about him. The record is loaded by `orderId`, and
 * much else follows from it: whether a plan is asked for, which acts his rights allow, and with
 * these the edit button, the footer and whether plan and reports can be changed. The event
 * 'customerDetailsRefresh' asks for record and plan again, and the fields that lists show are
 * handed on to them.
 */
import { StyleSheet, View } from 'react-native';

import { canHavePlan } from '../business/customers/customerTexts';
import { listChanged } from '../business/recordChanged';
import { useAppEvent } from '../core/events';
import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { push } from '../core/navigation/navigation';
import { useRights } from '../core/session/permissions';
import { usePerson } from '../core/session/person';
import { colors } from '../core/theme/theme';
import { useWork } from '../core/useWork';
import type { CustomerOrder } from '../domain/customers/customerOrder';
import { DetailPage } from '../widgets/details/page/DetailPage';
import { useNewerThanList } from '../widgets/details/useNewerThanList';
import { useRecord } from '../widgets/details/useRecord';
import { RecordTabs } from './RecordTabs';
import { ActionBar } from './customer/ActionBar';
import { CustomerFacts } from './customer/CustomerFacts';
import { CustomerHead } from './customer/CustomerHead';
import { ViewingPlanCard } from './customer/ViewingPlanCard';
import { customerActs } from './customer/customerActs';
import { Recommendations } from './recommendations/Recommendations';

/** What the lists show of a customer. */
const listedOf = ({ orderId, customerName, minArea, maxArea, ...order }: CustomerOrder) => ({
  orderId,
  customerName,
  minArea,
  maxArea,
  orderFollowTypeEnum: order.orderFollowTypeEnum,
  orderFollowStatusEnum: order.orderFollowStatusEnum,
  orderRequirementTypeEnum: order.orderRequirementTypeEnum,
});

/**
 * `RecordTabs` has `orderId` as its key because it reads `start` only when it mounts. Without the
 * key, another customer on the same screen would begin with the tab of the one before.
 */
export function CustomerDetails({ route: { params } }: ScreenProps<'CustomerDetails'>) {
  const { orderId, orderIndex = 0, showPhoneType = true } = params;
  const order = useRecord(APIS.getOrderDetail, { orderId });
  const { record } = order;
  // The condition stands in the argument, since hooks must run in every render. There is an `{ id
  // }` only once the record has come and `canHavePlan` agrees; until then the argument is falsy.
  const plan = useRecord(APIS.getLookRoomPlanDetail, record && canHavePlan(record) && { id: orderId });

  // Keeps its place: an answer that comes late would put something else under his finger.
  useAppEvent('customerDetailsRefresh', () => {
    order.refresh();
    plan.refresh();
  });
  useNewerThanList(record, listedOf, listChanged.customer);

  const { holds } = useRights();
  const { data: person } = usePerson();
  // Undefined until the record is there, so the edit button and the footer are missing while it
  // loads. `showPhoneType` is true unless the caller passes false, which makes the broker a
  // companion here.
  const acts = record && customerActs(record, { id: person?.id, holds, isCompanion: !showPhoneType });

  const work = useWork();
  const lookUpAccount = () =>
    work(async () => {
      // Hands over this one field, not a whole record. The request isn't wrapped in `here`, so the
      // change is made even if he has left meanwhile; a failed request skips it.
      order.change({ orderThirdPlatformAccount: await get(APIS.getThirdPlatformAccount, { orderId }) });
    });

  return (
    <DetailPage
      query={order}
      title="客户详情"
      actions={acts?.edit ? [{ label: '编辑', press: () => push('AddAndModifyCustomer', { orderId }) }] : []}
      footer={
        acts?.follow
          ? (customer) => <ActionBar order={customer} mayHaveChanged={order.mayHaveChanged} acts={acts} />
          : undefined
      }
      end={(customer) => (
        <RecordTabs key={orderId} order={customer} start={orderIndex} canHelp={!!acts?.help} />
      )}
    >
      {(customer) => (
        <>
          {/* A partner may call him, wherever he comes from. */}
          <CustomerHead order={customer} showPhoneType={showPhoneType || customer.myEnabledOrder} />
          <CustomerFacts order={customer} onLook={lookUpAccount} />
          <Recommendations order={customer} />
          {canHavePlan(customer) && <ViewingPlanCard order={customer} plan={plan} canChange={!!acts?.help} />}
          <View style={styles.gap} />
        </>
      )}
    </DetailPage>
  );
}

const styles = StyleSheet.create({ gap: { height: 10, backgroundColor: colors.page } });
