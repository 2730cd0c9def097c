/*
 * Offers the three acts on a booked viewing. Changing and finishing both lead to the screen
 * Reservation, told apart by the type in its params, while cancelling is sent from here after a
 * question. Only the change first asks for the time limit, so it alone runs through useWork.
 */
import { StyleSheet, View } from 'react-native';

import { changeOfViewing } from '../../business/viewings/changeOfViewing';
import { loadViewingLimits } from '../../business/viewings/viewingLimits';
import { APIS } from '../../core/http/apis';
import { insist } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import type { BandLookRecord } from '../../domain/viewings/viewings';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { Change } from '../../widgets/changes/sendChange';
import { useChange } from '../../widgets/changes/useChange';
import { cancelRequest, isTooLate } from './viewingFacts';

type Props = { viewing: BandLookRecord; order: CustomerOrder };

/** Buttons to change, finish or cancel a booked viewing. */
export function ViewingActs({ viewing, order }: Props) {
  const work = useWork();
  const change = useChange();
  // The keys are the labels of the buttons as well as their React keys, and their order here is
  // the order on the screen.
  const acts = {
    变更: () => work(() => changeViewing(viewing, order)),
    完成: () => finishViewing(viewing, order),
    取消: () => change(cancellationOf(viewing)),
  };
  return (
    <View style={styles.acts}>
      {Object.entries(acts).map(([name, act]) => (
        <ThemedButton key={name} type="primary" width={70} height={32} onPress={() => void act()}>
          {name}
        </ThemedButton>
      ))}
    </View>
  );
}

async function changeViewing(viewing: BandLookRecord, orderDetail: CustomerOrder) {
  // The limit is loaded at each press, so the check compares the current time with it and not the
  // time at which the row was drawn.
  const { editTime } = await loadViewingLimits();
  // A viewing that is too close ends here with a toast, and the form is never opened.
  if (isTooLate(viewing, editTime)) return globalToast.show('时间过短,不允许变更');
  push('Reservation', { title: '变更带看', type: 'EDIT', orderDetail, bandLookId: viewing.bandLookId });
}

const finishViewing = ({ bandLookId }: BandLookRecord, orderDetail: CustomerOrder) =>
  push('Reservation', { title: '完成带看', type: 'FINISH', orderDetail, bandLookId });

function cancellationOf(viewing: BandLookRecord): Change {
  // changeOfViewing is given the start under the name time, which the record calls bandLookTime.
  const change = changeOfViewing({ ...viewing, time: viewing.bandLookTime });
  // The common parts come first, so that the act, question, request and final text below win over
  // fields of the same name.
  return {
    ...change,
    act: 'cancel',
    question: { title: `确定取消${change.about}？`, okText: '是', cancelText: '否' },
    send: (signal) => insist('post', APIS.cancelBandLook, cancelRequest(viewing), '取消失败', signal),
    doneText: '取消成功',
  };
}

const styles = StyleSheet.create({
  acts: { flexDirection: 'row', gap: space.small, marginTop: 12 },
});
