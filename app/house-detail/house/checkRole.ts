import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import type { RoomRecord } from '../../domain/houses/roomRecord';

/** Fails with the server's reason if the broker may not do this work for the house. */
export const checkRole = ({ roomId, roomNo }: RoomRecord, typeEnum: 'APPOINT' | 'KEY' | 'ENTRUST') =>
  get(APIS.queryRoomRoleCheck, { roomId, roomNo, typeEnum });
