import { useRoute } from '@react-navigation/native';

import { useAppEvent } from '../../core/events';
import { navigationRef, push } from '../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../core/usage';

const record = (event: '发起投诉' | '转私', attributes: object) =>
  void sendBuryingPointAndSave('线索管理', '潜客包', event, { ...attributes, 操作结果: '成功' });

/** Opens what is tapped in the phone's own views of lead packages, on this screen and on those above it. */
export function usePackageEvents() {
  const { key } = useRoute();
  /** The screen may be open twice, and one tap opens one screen. */
  function isUppermost() {
    const routes = navigationRef.getRootState()?.routes ?? [];
    return routes.findLast(({ name }) => name === 'LeadManagement')?.key === key;
  }

  useAppEvent('TapClueDetailButton', (detail) => {
    if (isUppermost()) push('BundledCluesDetail', { detail });
  });
  useAppEvent('TapCluePrivateButton', (item) => {
    // From a chat: it answers its own taps.
    if (!item.imUserId && isUppermost()) push('AddAndModifyCustomer', { type: 'dillAddClue', item });
  });
  useAppEvent('TapClueOrderDetailButton', (orderId) => {
    if (isUppermost()) push('CustomerDetails', { orderId });
  });
  useAppEvent('TapClueComplain', (packgeDetail) => {
    if (isUppermost()) push('ComplainForm', { entrance: 'STALKER', packgeDetail });
  });
  useAppEvent('refreshClueList', (change) => {
    if (!change || !isUppermost()) return;
    if (change.type === 'COMPLAIN') record('发起投诉', { 投诉编号: change.complaintNo });
    else record('转私', { 订单ID: change.clueId });
  });
}
