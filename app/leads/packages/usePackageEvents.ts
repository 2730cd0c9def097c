import { useRoute } from '@react-navigation/native';

import { useAppEvent } from '../../core/events';
import { frontName, isUppermost } from '../../core/navigation/frontScreen';
import { push, type RouteName } from '../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../core/usage';

const track = (event: '发起投诉' | '转私', attributes: object) =>
  sendBuryingPointAndSave('线索管理', '潜客包', event, { ...attributes, 操作结果: '成功' });

/**
 * Opens what the broker taps in the phone's own views of lead packages, in this screen and in those above it.
 */
export function usePackageEvents() {
  const route = useRoute();
  /** The second half of a double tap is none: by then the first has opened another screen. */
  const isTappedIn = (...names: RouteName[]) =>
    isUppermost(route) && names.some((name) => name === frontName());
  const isTapped = () => isTappedIn('LeadManagement', 'BundledCluesDetail');

  useAppEvent('TapClueDetailButton', (detail) => {
    if (isTappedIn('LeadManagement')) push('BundledCluesDetail', { detail });
  });
  useAppEvent('TapCluePrivateButton', (item) => {
    // Contacts of a chat have `imUserId`, and the chat handles their taps.
    if (item.imUserId == null && isTapped()) push('AddAndModifyCustomer', { type: 'dillAddClue', item });
  });
  useAppEvent('TapClueOrderDetailButton', (orderId) => {
    // The phone may have it as a number.
    if (isTapped()) push('CustomerDetails', { orderId: String(orderId) });
  });
  useAppEvent('TapClueComplain', (packgeDetail) => {
    if (isTapped()) push('ComplainForm', { entrance: 'STALKER', packgeDetail });
  });
  useAppEvent('refreshClueList', (change) => {
    if (!change || !isUppermost(route)) return;
    if (change.type === 'COMPLAIN') track('发起投诉', { 投诉编号: change.complaintNo });
    else track('转私', { 订单ID: change.clueId });
  });
}
