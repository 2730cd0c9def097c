import { arrayAddAnDel } from '../../../core/tool/arrays';
import type { NotifyPageType, NotifyRoomType } from '../../../domain/workbench/notifications';

/** The key of the choice "all". */
export const ALL = '';

const severalAtOnce: NotifyPageType[] = ['ROOM', 'ROLE', 'ENTRUST', 'APPOINT'];
export const canChooseSeveral = (category: NotifyPageType) => severalAtOnce.includes(category);

/** The marks after a tap on a row. "All" excludes the others. */
export function toggled(marks: readonly string[], key: string) {
  if (key === ALL) return [ALL];
  const others = marks.filter((mark) => mark !== ALL);
  return arrayAddAnDel(others, key);
}

/** The title with the chosen types. */
export function titleFor(category: string, chosen: readonly string[], types: readonly NotifyRoomType[]) {
  if (chosen.length > 1) return `${category}(${chosen.length})`;
  return types.find((type) => type.notifyRoomTypeEnum === chosen[0])?.notifyRoomTypeEnumDesc ?? category;
}

/** The server has different fields for one type and for several. */
export function typeFields(category: NotifyPageType, chosen: readonly string[]) {
  const keys = chosen.filter((key) => key !== ALL);
  return canChooseSeveral(category) ? { roomTypeEnums: keys } : { roomTypeEnum: keys[0] };
}
