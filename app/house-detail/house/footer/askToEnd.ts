import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import { globalToast } from '../../../core/toast';
import type { Here } from '../../../core/useWork';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { MASK } from '../../../domain/houses/roomStates';

/** Opens the form that asks to take a house off the market, unless that has already been asked. */
export async function askToEnd(house: RoomRecord, here: Here) {
  const { roomId, roomNumber } = house;
  const isAsked = await here(get(APIS.checkRoomInApplyInvalidByRoomId, { roomId }));
  if (isAsked) return globalToast.show('房源已被发起转无效申请，请耐心等待审核结果');
  if (roomNumber === MASK) return globalToast.show('请在房源详情查看房号后再转无效');
  push('HouseInvalid', { roomId, detail: house });
}
