/*
 * Builds the labelled lines of a viewing's card from one ordered list, in which conditions leave
 * out what doesn't suit the type of to-do.
 */
import { spread } from '../../core/tool/texts';
import type { BandLookTodo } from '../../domain/viewings/bandLookTodos';
import type { TodoRow } from './TodoCard';
import { customerText, roomsOf, roomsText } from './viewingFacts';

/** The lines of a viewing's card, which depend on what the broker is asked to do. */
export function viewingRows({ todoTypeEnum: type, jsonStr: viewing }: BandLookTodo) {
  const isOver = type === 'AFFIRM_BAND_LOOK';
  const isCompanion = type === 'COMPANION_BAND_LOOK';
  const rooms = roomsText(roomsOf(viewing));
  // The order here is the order on the card. Unless the viewing is over, the meeting place comes
  // last, which puts the card's corner button beside it.
  const rows: (TodoRow | false | '')[] = [
    { label: spread('客户'), value: customerText(viewing) },
    isOver && { label: '带看顾问', value: viewing.bandLookName },
    rooms && { label: isOver ? '带看房源' : '约看房源', value: rooms },
    isCompanion && {
      label: '约看房源',
      value: viewing.bandLookTypeEnum === 'AGAIN_BAND_LOOK' ? '复看' : '首看',
    },
    isCompanion && { label: '约看顾问', value: viewing.bandLookName },
    !isOver && { label: '见面地点', value: viewing.bandLookLocation },
    isOver && !!viewing.remark && { label: spread('备注'), value: viewing.remark },
  ];
  // Drops false and the empty string that `rooms` yields when no room is known.
  return rows.filter((row): row is TodoRow => !!row);
}
