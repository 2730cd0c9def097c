import { arrayAddAnDel } from '../../../core/tool/arrays';
import type { NotifyPageType, NotifyRoomType } from '../../../domain/workbench/notifications';

/** The key of the choice that narrows nothing. */
export const ALL = '';

const severalAtOnce: NotifyPageType[] = ['ROOM', 'ROLE', 'ENTRUST', 'APPOINT'];
export const canChooseSeveral = (category: NotifyPageType) => severalAtOnce.includes(category);

/** What a tap on a row marks. "All" stands alone. */
export function toggled(marks: readonly string[], key: string) {
  if (key === ALL) return [ALL];
  const others = marks.filter((mark) => mark !== ALL);
  return arrayAddAnDel(others, key);
}

/** How the list is called while it is narrowed. */
export function titleFor(category: string, chosen: readonly string[], types: readonly NotifyRoomType[]) {
  if (chosen.length > 1) return `${category}(${chosen.length})`;
  return types.find((type) => type.notifyRoomTypeEnum === chosen[0])?.notifyRoomTypeEnumDesc ?? category;
}

/** The server takes one type and several under different names. */
export function typeFields(category: NotifyPageType, chosen: readonly string[]) {
  const keys = chosen.filter((key) => key !== ALL);
  return canChooseSeveral(category) ? { roomTypeEnums: keys } : { roomTypeEnum: keys[0] };
}
