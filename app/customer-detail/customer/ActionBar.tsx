import { StyleSheet, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { loadOr } from '../../core/storage/storage';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { FooterItem } from '../../widgets/details/FooterItem';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';
import { type customerActs, otherClasses } from './customerActs';

type Props = { order: CustomerOrder; acts: ReturnType<typeof customerActs> };

export const ActionBar = ({ order, acts }: Props) => (
  <View style={styles.bar}>
    {acts.changeClass && <FooterItem label="转分类" icon="buludaikan" onPress={() => askForClass(order)} />}
    {acts.book && <FooterItem label="约带看" icon="lianxifangyuan" onPress={() => void book(order)} />}
    <FooterItem
      label="补录带看"
      icon="buludaikan"
      onPress={() =>
        push('Reservation', { title: '补录带看', type: 'REPLENISH', orderDetail: order, bandLookId: '' })
      }
    />
    <FooterItem label="跟进" icon="genjin" onPress={() => follow(order)} />
  </View>
);

function askForClass({ orderId, customerName, orderFollowTypeEnum, orderFollowTypeEnumDesc }: CustomerOrder) {
  const classes = otherClasses(orderFollowTypeEnum);
  const options = ['取消', ...classes.map(({ name }) => name)];
  void ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 0 }, (index) => {
    const chosen = classes[index - 1];
    if (!chosen) return;
    const title = '转' + chosen.name;
    sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER', 'RECLASSIFICATION', {
      分类类型: title,
    });
    push('SortFom', {
      title,
      type: 'FOLLOW',
      orderId,
      customerName,
      orderFollowType: chosen.id,
      oldStatus: orderFollowTypeEnumDesc,
    });
  });
}

async function book(order: CustomerOrder) {
  if (order.bandLookStatusEnum === 'APPOINT_BAND_LOOK') {
    globalToast.show('请先完成已为客户发起的约带看');
    return;
  }
  const guideImg = await loadOr<string | undefined>('guideImg', undefined);
  push('Reservation', { title: '预约带看', type: 'ADD', orderDetail: order, bandLookId: '', guideImg });
}

const follow = (order: CustomerOrder) =>
  push('FollowInfo', {
    orderId: order.orderId,
    customerName: order.customerName,
    orderRequirementTypeEnum: order.orderRequirementTypeEnum,
    orderFollowStatusEnum: order.orderFollowStatusEnum,
    orderPutOffReasonEnum: order.orderPutOffReasonEnum,
  });

const styles = StyleSheet.create({
  bar: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
});
