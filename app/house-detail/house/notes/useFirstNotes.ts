/*
 * Loads the first five notes on a house, or passes a falsy query when hasNotes finds none to load.
 */
import { APIS } from '../../../core/http/apis';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { hasNotes } from '../../../domain/houses/roomStates';
import { useRecord } from '../../../widgets/details/useRecord';

export const useFirstNotes = (house: RoomRecord) =>
  useRecord(APIS.pageNoteList, hasNotes(house) && { roomNo: house.roomNo, currentPage: 1, pageSize: 5 });
