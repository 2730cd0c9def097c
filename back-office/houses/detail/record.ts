/*
 * Assembles the full record of one house for the broker who asks. It starts from the list's
 * record, adds entries, media and contract rights, and finally sets the fields that depend on what
 * this broker has looked up. `detailOf` makes the request handler for one kind of lease, and
 * `roomRecord` does the work for a house already found.
 */
import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import type { RoomPicture, RoomRecord } from '../../../app/domain/houses/roomRecord.ts';
import { nameOf, type Person } from '../../account/persons.ts';
import { type Asker, type Queried, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';
import { waitingFor } from '../../surveys/appointments.ts';
import { listRecord } from '../lists/listRecord.ts';
import type { House } from '../stock/house.ts';
import { isOffered } from '../stock/isOffered.ts';
import { houseToRead, houseWith, mayChangeCommittee } from '../whose.ts';
import { contactModels } from './contacts.ts';
import { knows } from './looks.ts';
import { entryModels } from './models.ts';

/** Photos and video of the house, and beside them new ones that wait for the audit. */
function mediaOf(office: Office, house: House): Partial<RoomRecord> {
  const { photos, video } = house;
  const waiting = waitingFor(office, house);
  // Photos are compared by URL, so those of a waiting survey that the house already shows aren't
  // listed twice.
  const isNew = ({ imgUrl }: RoomPicture) => !photos.some((photo) => photo.imgUrl === imgUrl);
  const named = (photo: RoomPicture) => ({ ...photo, peopleName: nameOf(office, photo.createOperatorId) });
  // `waitVideoModel` is null when the waiting video is the one already shown, and also when
  // neither side has a video.
  return {
    appointImageModel: photos.map(named),
    waitAppointImageModel: waiting?.photos.filter(isNew).map(named) ?? [],
    videoModel: video,
    waitVideoModel: waiting?.video?.videoUrl === video?.videoUrl ? null : waiting?.video,
  };
}

/** Whether a sales contract can be registered or changed. Only Shenzhen has such contracts. */
function committeeRights(house: House, person: Person) {
  const { leaseTypeEnum, roomStatusEnum, garden, committee } = house;
  const isOpen = leaseTypeEnum === 'SALE' && roomStatusEnum === 'SALE' && garden.cityCode === 'SHENZHEN';
  // Saving needs a house without a contract and editing one that has it, so the two are never
  // offered together. Editing also depends on the person.
  return {
    committeeId: committee?.committeeId,
    committeeSave: isOpen && !committee,
    committeeEdit: isOpen && !!committee && mayChangeCommittee(house, person),
  };
}

/**
 * The lowest floor decides: 21 is high, 9 to 20 are middle, 8 and below are low. A whole building
 * has no such height.
 */
const heightOf = ({ lowestFloor, roomRentWayEnum }: House) =>
  roomRentWayEnum === 'BUILDING' ? null : `${lowestFloor > 20 ? '高' : lowestFloor > 8 ? '中' : '低'}楼层`;

export function roomRecord(
  { office, person, query }: Asker & { query: { edit?: string } },
  house: House,
): RoomRecord {
  const { twinId, keyRemark, verifyTime } = house;
  const expander = office.account.persons.find(({ id }) => id === house.expandId);
  // Both are taken out of the list's record because they return below in another form: floors
  // perhaps unmasked, the decoration under another name.
  const { floors, decorationDesc, ...record } = listRecord(house, person);
  // One look opens the number and the floors together. The key has its own look.
  const knowsNumber = knows(office, person, 'rooms', house);
  // Fields written out at the end override those of the spreads. An empty `keyRemark` stays empty,
  // so `**` appears only where there is a remark to hide. `differenceTime` is in whole seconds:
  // 90000 ms ahead gives 90, and a time already past gives 0.
  return {
    ...record,
    ...entryModels(office, house, query.edit === 'true'),
    ...mediaOf(office, house),
    ...committeeRights(house, person),
    // Lists keep those of some houses back, too.
    floors: knowsNumber ? house.floors : floors,
    floorDesc: heightOf(house),
    roomDecorationEnumDesc: decorationDesc,
    roomNumber: knowsNumber ? house.roomNumber : '**',
    keyRemark: keyRemark && (knows(office, person, 'keys', house) ? keyRemark : '**'),
    confirmEntrust: house.awaitsEntrust ? 'NON_CONFIRM' : null,
    roomIdAndNoModel: twinId && isOffered(houseWith(office, twinId)) ? { roomId: twinId } : null,
    differenceTime: verifyTime && Math.max(Math.round((verifyTime - Date.now()) / 1000), 0),
    verifyRemark: office.entrustment.proofs.get(house.roomId)?.verifyRemark,
    updateTime: house.invalidTime ?? house.followTime,
    expandPositionName: expander?.positionName ?? '',
    expandOrgName: expander?.orgName ?? '',
    dutyMaintainerVOS: house.keyOperatorId ? [{ maintainerId: house.keyOperatorId }] : [],
    roomContactModels: contactModels(office, house),
  };
}

export const detailOf =
  (lease: HouseLease) =>
  (ask: Queried<'/security/room/room/getRoomKivDetail'>): RoomRecord => {
    const house = houseToRead(ask, ask.query.roomId);
    // A house for sale asked for as a rental is refused as not existing, and the other way round.
    if (house.leaseTypeEnum !== lease) throw new Refusal('E0001', '房源不存在');
    return roomRecord(ask, house);
  };
