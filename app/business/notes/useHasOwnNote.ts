import { APIS } from '../../core/http/apis';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { hasNotes } from '../../domain/houses/roomStates';
import { useRecord } from '../../widgets/details/useRecord';

/** Each broker writes one note about a house at most. */
export const useHasOwnNote = (house: RoomRecord) =>
  useRecord(APIS.checkHavingRoomNote, hasNotes(house) && { roomNo: house.roomNo });
