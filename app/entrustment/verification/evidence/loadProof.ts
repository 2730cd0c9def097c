import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { isClosed } from '../../../domain/houses/roomStates';
import { isInAudit } from './proof';

/** Shown if the proof is no longer needed: a notice may lead here long afterwards. */
const endingOf = (house: RoomRecord) =>
  isClosed(house) ? '该房源已转无效，无需再验真' : '该房源已通过验真，无需再提交证据';

/** `null` if the house waits for its first proof, or is in audit without one of its own. */
export async function loadProof(house: RoomRecord) {
  const record = await get(APIS.getVerifyDetailByRoomId, { id: house.roomId });
  const status = house.verifyStatusEnum;
  return status === 'TO_VERIFY' || isInAudit(status) ? record : needed(record, endingOf(house));
}
