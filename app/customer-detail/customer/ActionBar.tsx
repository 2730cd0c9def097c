/*
 * Offers the actions on a customer: change of class, booking a viewing, recording a past one, and
 * follow-up. The two for viewings go through `start`, which first fetches the newest state if the
 * one on screen may be outdated, because they hand the whole order to the next screen. The other
 * two use the order as shown. What `acts` doesn't permit is left out of the bar.
 */
import { StyleSheet, View } from 'react-native';

import { loadCustomer } from '../../business/customers/loadCustomer';
import { Interrupted } from '../../core/http/failures';
import { push } from '../../core/navigation/navigation';
import { loadOr } from '../../core/storage/storage';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { FooterItem } from '../../widgets/details/FooterItem';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { type customerActs, otherClasses } from './customerActs';

type Props = {
  order: CustomerOrder;
  /** Whether a newer state of the customer is due. */
  mayHaveChanged: boolean;
  acts: ReturnType<typeof customerActs>;
};

export function ActionBar({ order, mayHaveChanged, acts }: Props) {
  // The task returns a function instead of navigating itself, so that loading comes first and the
  // next screen opens as a separate step.
  const open = useOpening();
  /** He may just have corrected the name or the number, or finished the viewing that was booked. */
  const start = (begin: (newest: CustomerOrder) => unknown, mustKnow = false) =>
    open(async (signal) => {
      // Nothing newer is due, so the order on screen will do and no request is made.
      if (!mayHaveChanged) return () => begin(order);
      // A failed load normally falls back to the order on screen. It is passed on as an error if
      // the caller must know the state, or if the load was interrupted, since then nothing should
      // open.
      const newest = await loadCustomer({ orderId: order.orderId }, signal).catch((error) => {
        if (mustKnow || error instanceof Interrupted) throw error;
        return order;
      });
      return () => begin(newest);
    });

  // A booking must know the newest state only if the order on screen says that one is booked.
  // Falling back to that order would refuse a customer whose viewing has just been finished.
  return (
    <View style={styles.bar}>
      {acts.changeClass && <FooterItem label="转分类" icon="buludaikan" onPress={() => askForClass(order)} />}
      {acts.book && (
        <FooterItem label="约带看" icon="lianxifangyuan" onPress={() => start(book, isBooked(order))} />
      )}
      <FooterItem label="补录带看" icon="buludaikan" onPress={() => start(record)} />
      <FooterItem label="跟进" icon="genjin" onPress={() => follow(order)} />
    </View>
  );
}

function askForClass({ orderId, customerName, orderFollowTypeEnum, orderFollowTypeEnumDesc }: CustomerOrder) {
  const classes = otherClasses(orderFollowTypeEnum);
  // Cancel takes place 0 and shifts the classes by one, so `index - 1` leads back to the class.
  // Choosing 2 gives `classes[1]`.
  const options = ['取消', ...classes.map(({ name }) => name)];
  void ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 0 }, (index) => {
    // Cancelling gives `classes[-1]`, which is `undefined`, and ends here before any usage is
    // recorded.
    const chosen = classes[index - 1];
    if (!chosen) return;
    // The same text serves as the usage value and as the title of the form, which builds its
    // placeholder from it.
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

const isBooked = ({ bandLookStatusEnum }: CustomerOrder) => bandLookStatusEnum === 'APPOINT_BAND_LOOK';

/**
 * Checks the order it is given, which `start` may have replaced with a newer one. The button
 * therefore stays usable for a booked customer and explains the refusal.
 */
async function book(order: CustomerOrder) {
  if (isBooked(order)) {
    globalToast.show('请先完成已为客户发起的约带看');
    return;
  }
  // Read from storage at the time of the tap. Without a stored value the screen opens with
  // `undefined`.
  const guideImg = await loadOr<string | undefined>('guideImg', undefined);
  push('Reservation', { title: '预约带看', type: 'ADD', orderDetail: order, bandLookId: '', guideImg });
}

/** Enters a viewing that was never booked. */
const record = (orderDetail: CustomerOrder) =>
  push('Reservation', { title: '补录带看', type: 'REPLENISH', orderDetail, bandLookId: '' });

/**
 * Passes single fields rather than the order, so a field that the follow-up screen newly needs
 * must be added here.
 */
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
