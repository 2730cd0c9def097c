/*
 * Turns a room record into the short texts of its row. Missing parts are filtered out before
 * joining, so no separator is left hanging.
 */
import { handleDate } from '../../core/time/dates';
import { isSome } from '../../core/tool/numbers';
import type { GroupRoomRecord } from '../../domain/houses/buildings/gardenRecords';
import { floorNames } from '../../domain/houses/names';

/**
 * A decoration that is missing or not listed here is shown as 毛坯.
 */
const decorations: Record<string, string> = { HARDCOVER: '精装', NORMAL: '普通装修' };

const isOpen = ({ roomTypeEnum }: GroupRoomRecord) => roomTypeEnum === 'OPEN_LOCATION';

export function roomTitle(room: GroupRoomRecord, isCentre: boolean) {
  const place = [floorNames(room.floors), room.roomNumber].filter(Boolean).join('，');
  // In a centre only an open seat gets a heading, so any other room there is named by floor and
  // number alone.
  const head = isCentre ? isOpen(room) && '开放工位' : room.buildingName;
  return [head, place].filter(Boolean).join('，');
}

export const roomKind = ({ decorationEnum, roomTypeEnum, coveredArea }: GroupRoomRecord) =>
  [
    decorations[decorationEnum ?? ''] ?? '毛坯',
    roomTypeEnum === 'PRIVATE_OFFICE' && '独立办公室',
    coveredArea && `${coveredArea}㎡`,
  ]
    .filter(Boolean)
    .join('\u00a0\u00a0');

/**
 * An open seat never gets a note, even if it has a unit price.
 */
export const unitPriceNote = (room: GroupRoomRecord, isCentre: boolean) =>
  isOpen(room) || !isSome(room.unitPrice) ? '' : `(${room.unitPrice}${isCentre ? '元/工位/月' : '元/m²/月'})`;

export const updateLine = ({ updateTime }: GroupRoomRecord, now: number) =>
  updateTime ? `${handleDate(updateTime, now)}更新` : '';
