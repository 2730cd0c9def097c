import { StyleSheet, View } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { loadViewingLimits } from '../../business/viewings/viewingLimits';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { push } from '../../core/navigation/navigation';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import type { BandLookRecord } from '../../domain/viewings/viewings';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { confirm } from '../../widgets/dialogs/confirm';
import { useBusy, type WhileBusy } from '../../widgets/dialogs/useBusy';
import { cancelRequest, isTooLate } from './viewingFacts';

type Props = { viewing: BandLookRecord; order: CustomerOrder };

/** Buttons to change, finish or cancel a booked viewing. */
export function ViewingActs({ viewing, order }: Props) {
  const work = useWork();
  const { isBusy, whileBusy, onCancel } = useBusy();
  const acts = {
    变更: () => changeViewing(viewing, order),
    完成: async () => finishViewing(viewing, order),
    取消: () => cancelViewing(viewing, whileBusy),
  };
  return (
    <View style={styles.acts}>
      {Object.entries(acts).map(([name, act]) => (
        <ThemedButton key={name} type="primary" width={70} height={32} onPress={() => work(act)}>
          {name}
        </ThemedButton>
      ))}
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </View>
  );
}

async function changeViewing(viewing: BandLookRecord, orderDetail: CustomerOrder) {
  const { editTime } = await loadViewingLimits();
  if (isTooLate(viewing, editTime)) return globalToast.show('时间过短,不允许变更');
  push('Reservation', { title: '变更带看', type: 'EDIT', orderDetail, bandLookId: viewing.bandLookId });
}

const finishViewing = ({ bandLookId }: BandLookRecord, orderDetail: CustomerOrder) =>
  push('Reservation', { title: '完成带看', type: 'FINISH', orderDetail, bandLookId });

async function cancelViewing(viewing: BandLookRecord, whileBusy: WhileBusy) {
  const { customerName, bandLookTime } = viewing;
  const title = `确定取消客户${customerName ?? ''}${bandLookTime ?? ''}的带看预约？`;
  if (!(await confirm({ title, okText: '是', cancelText: '否' }))) return;
  const isCancelled = await thenTell(
    whileBusy((signal) => post(APIS.cancelBandLook, cancelRequest(viewing), signal)),
    recordChanged.viewing,
  );
  if (!isCancelled) throw new Explained('取消失败');
  globalToast.show('取消成功');
}

const styles = StyleSheet.create({
  acts: { flexDirection: 'row', gap: space.small, marginTop: 12 },
});
