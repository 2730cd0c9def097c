/*
 * Builds the usage events of one form, with the id and number of the house added to each.
 */
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { EventOf } from '../../../core/usagePoints';
import type { ContractHouse } from '../contractHouse';

/** Sends the usage points of the form for an entrustment. */
export function entrustUsage({ roomId, roomNo }: ContractHouse, isNew: boolean) {
  const house = { 房源ID: roomId, 房源编号: roomNo };
  const track = (event: EventOf<'房源', '普通房源委托'>, more = {}) =>
    sendBuryingPointAndSave('房源', '普通房源委托', event, { ...house, ...more });
  return {
    openedGuide: () => track('查看录入说明'),
    // Whether the entrustment is exclusive matters just for a new one; changes are sent as '修改委托'
    // either way.
    ended: (result: '取消' | '失败', isExclusive: boolean) =>
      track(isNew ? (isExclusive ? '上传独家' : '上传委托') : '修改委托', { 操作结果: result }),
  };
}
