/*
 * Derives the texts of a house row from its record: a veil, tags, an address, an area, a date and
 * a price. The functions don't call each other and keep no state, but `veilText` and `dateLine`
 * both branch on `isClosed`, so a closed house changes its veil and its date together. Facts that
 * depend on who is looking come in through `Reader`.
 */
import { formatDate } from '../../../core/time/dates';
import { bfcPrice } from '../../../core/tool/numbers';
import { joined } from '../../../core/tool/texts';
import type { RoomListRecord } from '../../../domain/houses/houseRecords';
import { floorNames } from '../../../domain/houses/names';
import { isClosed, isInAudit } from '../../../domain/houses/roomStates';

/** The fields of the signed-in broker on which a row depends. */
type Reader = { id?: string; verifySwitch?: unknown };

/** Why the house isn't available, or "". */
export function veilText(house: RoomListRecord, reader: Reader) {
  const { roomProcessStatusEnumDesc = '', roomApplyInvalidForRoomDetailVO: application } = house;
  if (isClosed(house)) {
    // A bare 租 or 售 is too short to be clear over a picture, so 租 becomes 出租. Longer texts such as
    // 已售 don't match the pattern and stay unchanged.
    return /^[租售]$/.test(roomProcessStatusEnumDesc)
      ? '出' + roomProcessStatusEnumDesc
      : roomProcessStatusEnumDesc;
  }
  // Without the first check, a house with no expander would count as the reader's own if his id is
  // missing too, since undefined equals undefined.
  const isMine = !!house.expandId && house.expandId === reader.id;
  return isMine && application?.roomApplyInvalidStatusEnum === 'TO_CONFIRM' ? '转无效待确认' : '';
}

/** The most important first. */
export function houseTags(house: RoomListRecord, { verifySwitch }: Reader) {
  const { havingEntrust, exclusiveEntrust, havingCommittee, exclusiveCommittee } = house;
  // The order here is the order on the row. 审 and 验 exclude each other through `verifySwitch`, and
  // so do 委 and 独 within each pair. The first 独 also needs `havingEntrust`; the second holds with
  // `exclusiveCommittee` alone.
  const tags: [text: string, holds: unknown][] = [
    ['优选好房', house.goodRoom],
    ['商住', house.actualUseEnum === 'LIVINGBUILDING'],
    ['审', !verifySwitch && isInAudit(house)],
    ['验', verifySwitch && house.toVerify],
    ['代', house.primaryAgent],
    ['委', havingEntrust && !exclusiveEntrust],
    ['独', havingEntrust && exclusiveEntrust],
    ['委', havingCommittee && !exclusiveCommittee],
    ['独', exclusiveCommittee],
    ['钥', house.hasKey || house.hasPassword],
    ['笔', house.hasNote],
  ];
  return tags.filter(([, holds]) => holds).map(([text]) => text);
}

/** The address, then the kind of house. For shops and factories the kind comes from other fields. */
export function placeLine(house: RoomListRecord, actualUse?: string) {
  const { buildingName, floors, roomNumber } = house;
  const place = joined([buildingName, floorNames(floors), roomNumber], '/');
  const kind =
    actualUse === 'SHOP' || actualUse === 'FACTORY'
      ? house.shopTypeEnumDesc || house.factoryUseTypeEnumDesc
      : house.roomPropertyRightTypeEnumDesc;
  return joined([place, kind], '\u2003');
}

/** Empty if the area isn't known. */
export const areaText = (area?: number | null, digits = 2) =>
  area == null ? '' : `${Number(Number(area).toFixed(digits))}平米`;

export function dateLine(house: RoomListRecord) {
  // The date and its label are chosen as a pair, so a date can't get the label of the other event.
  // If the chosen time is missing, the label goes too, even when the other time is known.
  const [time, event] = isClosed(house) ? [house.invalidTime, '转无效'] : [house.expandTime, '拓房'];
  const date = time ? `${formatDate(time, 'yyyy-MM-dd')} (${event})` : '';
  return joined([house.businessAreaName, date], ' ');
}

export function housePrice({ price, unitPrice }: RoomListRecord, leaseType?: string) {
  const isRent = leaseType === 'RENT';
  // Any `leaseType` other than "RENT", even a missing one, gives the units of a sale. A unit price
  // of 0 is still written; null or undefined leaves the note empty.
  return {
    amount: bfcPrice(price, isRent),
    unit: isRent ? '万元/月' : '万元',
    note: unitPrice == null ? '' : Math.round(unitPrice) + (isRent ? '元/m²·月' : '元/m²'),
  };
}
