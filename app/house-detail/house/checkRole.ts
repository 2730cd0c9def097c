import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import type { RoomRecord } from '../../domain/houses/roomRecord';

/** The server refuses whoever may not do this work for the house, and says why. */
export const checkRole = ({ roomId, roomNo }: RoomRecord, typeEnum: 'APPOINT' | 'KEY' | 'ENTRUST') =>
  get(APIS.queryRoomRoleCheck, { roomId, roomNo, typeEnum });
