import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { isClosed } from '../../../domain/houses/roomStates';

/** Shown if the proof is no longer needed: a notice may lead here long afterwards. */
const endingOf = (house: RoomRecord) =>
  isClosed(house) ? '该房源已转无效，无需再验真' : '该房源已通过验真，无需再提交证据';

/** `null` if the house waits for its first proof. */
export async function loadProof(house: RoomRecord) {
  const record = await get(APIS.getVerifyDetailByRoomId, { id: house.roomId });
  return house.verifyStatusEnum === 'TO_VERIFY' ? record : needed(record, endingOf(house));
}
