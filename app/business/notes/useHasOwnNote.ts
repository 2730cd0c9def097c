import { APIS } from '../../core/http/apis';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { hasNotes } from '../../domain/houses/roomStates';
import { useRecord } from '../../widgets/details/useRecord';

/** A broker can write only one note about each house. */
export const useHasOwnNote = (house: RoomRecord) =>
  useRecord(APIS.checkHavingRoomNote, hasNotes(house) && { roomNo: house.roomNo });
