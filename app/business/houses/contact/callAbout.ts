import { sendBuryingPointAndSave } from '../../../core/usage';
import type { LeaseType } from '../../../domain/houses/houses';
import { askToCall, type Callee } from '../../askToCall';

/** Asks whether to call somebody about a house. Only calls about houses to let are tracked. */
export function callAbout(lease: LeaseType, callee: Callee) {
  void askToCall(callee).then((wantsTo) => {
    if (lease !== 'RENT' || wantsTo === undefined) return;
    const result = wantsTo ? '拨出电话' : '取消';
    sendBuryingPointAndSave('房源', '角色信息', '拨打角色电话', { 操作结果: result });
  });
}
