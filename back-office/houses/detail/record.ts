import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import type { RoomPicture, RoomRecord, RoomVideo } from '../../../app/domain/houses/roomRecord.ts';
import { type Answer, type Ask, Refusal } from '../../answers.ts';
import { picture } from '../../pictures/address.ts';
import { practiceVideo } from '../../pictures/recordings.ts';
import { listRecord } from '../lists/listRecord.ts';
import type { House } from '../stock/house.ts';
import { holdsRole } from '../stock/roles.ts';
import { contactModels } from './contacts.ts';
import { hasLooked } from './looks.ts';
import { entryModels } from './models.ts';

const kinds: Record<string, string[]> = {
  SHOP: ['门头', '店内', '周边街景', '后厨'],
  FACTORY: ['厂房外观', '车间', '货梯', '空地'],
  BUILDING: ['办公室', '办公区', '会议室', '前台', '茶水间'],
};

/** What a photographer takes who has time: more than fits into one share. */
const surroundings = ['大堂', '电梯厅', '走廊', '洗手间', '外立面', '停车场', '园区', '周边'];
const isSurveyedInFull = ({ roomId }: House) => Number(roomId) % 5 === 0;

/** What the survey has brought. New pictures wait for the audit beside the old ones. */
function mediaOf(house: House): Partial<RoomRecord> {
  const { imgUrl, roomNo, actualUseEnum, roomSurveyStatusEnum, appointOperatorId, hasVideo } = house;
  const taken = [
    ...(kinds[actualUseEnum] ?? kinds.BUILDING),
    ...(isSurveyedInFull(house) ? surroundings : []),
  ];
  const shots = (name: string): RoomPicture[] =>
    taken.map((appointImageTypeEnumDesc, count) => ({
      imgUrl: picture('room', count ? `${name}-${count}` : name),
      appointImageTypeEnumDesc,
      createOperatorId: appointOperatorId,
    }));
  const video: RoomVideo = { videoUrl: practiceVideo, waterVideoUrl: practiceVideo };
  const isInAudit = roomSurveyStatusEnum === 'TO_AUDIT';
  return {
    appointImageModel: imgUrl ? shots(roomNo) : [],
    waitAppointImageModel: isInAudit ? shots(`${roomNo}-new`).slice(0, 2) : [],
    videoModel: hasVideo ? video : null,
    waitVideoModel: isInAudit && Number(house.roomId) % 2 ? video : null,
  };
}

/** Whom this broker may act for in the sale, which only Shenzhen registers. */
function committeeRights({ leaseTypeEnum, roomStatusEnum, garden, committee, ...house }: House, id: string) {
  const isOpen = leaseTypeEnum === 'SALE' && roomStatusEnum === 'SALE' && garden.cityCode === 'SHENZHEN';
  return {
    committeeId: committee?.committeeId,
    committeeSave: isOpen && !committee,
    committeeEdit: isOpen && !!committee && house.committeeOperatorId === id,
  };
}

const heightOf = ({ lowestFloor, roomRentWayEnum }: House) =>
  roomRentWayEnum === 'BUILDING' ? null : `${lowestFloor > 20 ? '高' : lowestFloor > 8 ? '中' : '低'}楼层`;

/** A house in full, as this broker may see it. */
export function roomRecord(
  { office, person, query }: Pick<Ask, 'office' | 'person' | 'query'>,
  house: House,
): RoomRecord {
  const { twinId, keyRemark, verifyTime, particulars } = house;
  const knows = (kind: 'rooms' | 'keys') =>
    holdsRole(house, person.id) || hasLooked(office, person.id, kind, house.roomId);
  const expander = office.account.persons.find(({ id }) => id === house.expandId);
  const { floors, ...record } = listRecord(house, person);
  return {
    ...record,
    ...entryModels(office, house, query.edit === 'true'),
    ...mediaOf(house),
    ...committeeRights(house, person.id),
    floors,
    floorDesc: heightOf(house),
    roomNumber: knows('rooms') ? house.roomNumber : '**',
    keyRemark: keyRemark && (knows('keys') ? keyRemark : '**'),
    insideArea: particulars.insideArea ?? Math.round(house.coveredArea * 0.72),
    confirmEntrust: house.awaitsEntrust ? 'NON_CONFIRM' : 'CONFIRM',
    roomIdAndNoModel: twinId ? { roomId: twinId } : null,
    differenceTime: verifyTime && Math.max(Math.round((verifyTime - Date.now()) / 1000), 0),
    updateTime: house.invalidTime ?? house.followTime,
    expandPositionName: expander?.positionName ?? '',
    expandOrgName: expander?.orgName ?? '',
    dutyMaintainerVOS: house.keyOperatorId ? [{ maintainerId: house.keyOperatorId }] : [],
    roomContactModels: contactModels(office, house),
  };
}

export const detailOf =
  (lease: HouseLease): Answer<RoomRecord> =>
  (ask) => {
    const house = ask.office.houses.list.find(({ roomId }) => roomId === String(ask.query.roomId));
    if (house?.leaseTypeEnum !== lease) throw new Refusal('E0001', '房源不存在');
    return roomRecord(ask, house);
  };
