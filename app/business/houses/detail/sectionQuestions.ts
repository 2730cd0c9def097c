import { APIS } from '../../../core/http/apis';
import { isIOS } from '../../../core/native/platform';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { hasCommittees, hasNotes, isPlatformHouse } from '../../../domain/houses/roomStates';
import type { Question } from '../../../widgets/details/useRecord';
import { businessFields } from '../building/useBusinessInfo';
import { favourites } from '../favourites/favourites';
import { followSource, latestFields } from '../follow-ups/followSource';
import { nearbyFields } from '../surroundings/nearbyBuildings';

export const roleFields = ({ roomId, roomNo, leaseTypeEnum }: RoomRecord) => ({
  roomId,
  roomNo,
  roomTypeEnum: leaseTypeEnum,
});

/** An entrustment that the broker has yet to confirm counts as none. */
export const awaitsWord = ({ confirmEntrust }: RoomRecord) => confirmEntrust === 'NON_CONFIRM';

export const entrustFields = (house: RoomRecord) =>
  house.leaseTypeEnum === 'SALE' && !awaitsWord(house) && { id: house.roomNo };

export const committeeFields = (house: RoomRecord) =>
  house.leaseTypeEnum === 'SALE' && hasCommittees(house) && { id: house.roomId };

/** Factories have no notes. Only the first ones are shown. */
export const noteFields = (house: RoomRecord) =>
  hasNotes(house) && { roomNo: house.roomNo, currentPage: 1, pageSize: 5 };
export const ownNoteFields = (house: RoomRecord) => hasNotes(house) && { roomNo: house.roomNo };

/**
 * All that the sections of a house's detail are going to ask. It goes out together as soon as the house is known, so
 * that a section as a rule has its answer when it is drawn.
 */
export function sectionQuestions(house: RoomRecord): Question[] {
  const follows = followSource(house);
  const { isKept, named } = favourites[house.leaseTypeEnum ?? 'RENT'];
  return [
    [APIS.getGardenBasicKivDetail, businessFields(house)],
    [isKept, named(house.roomId)],
    [follows.path, latestFields(follows)],
    [APIS.pageNoteList, noteFields(house)],
    [APIS.checkHavingRoomNote, ownNoteFields(house)],
    [APIS.getRoomEntrust, entrustFields(house)],
    [APIS.getSaleCommitteeDetailByRoomId, committeeFields(house)],
    [APIS.queryRoomRoleInfo, !isPlatformHouse(house) && roleFields(house)],
    // An iPhone's own map asks for itself.
    [APIS.getSurroundingRoomInfo, !isIOS && nearbyFields(house)],
  ];
}
