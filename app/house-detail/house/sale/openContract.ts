import { push } from '../../../core/navigation/navigation';
import type { Here } from '../../../core/useWork';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { confirm } from '../../../widgets/dialogs/confirm';
import { checkRole } from '../checkRole';

type PageType = 'ADD' | 'EDIT';
type Form = { pageType: PageType; isSole?: boolean };

/**
 * Opens the form for an entrustment if the broker may do this work. If an entrustment still waits for his
 * confirmation, he is asked to confirm that one first.
 */
export async function openEntrust(house: RoomRecord, form: Form, here: Here) {
  await here(checkRole(house, 'ENTRUST'));
  if (house.confirmEntrust !== 'NON_CONFIRM') return push('EntrustForm', { roomKivDetail: house, ...form });
  const question = {
    title: '需要确定委托信息?',
    okText: '去确认',
    cancelText: '稍候处理',
    isSudden: true,
  };
  void confirm(question).then((isSure) => {
    if (isSure) push('EntrustLook', { roomKivDetail: house, pageType: 'EDIT' });
  });
}

export const openCommission = (house: RoomRecord, pageType: PageType) =>
  push('CommissionForm', { roomKivDetail: house, pageType });
