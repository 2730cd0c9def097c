import { globalToast } from '../../core/toast';
import { arrayAddAnDel } from '../../core/tool/arrays';
import type { EnumItem } from '../../domain/enumItems';

type WithId = { id: unknown };

/** "No restriction". Nothing else can be chosen beside it. */
export const unlimited: EnumItem<string> = { id: '不限', name: '不限', code: '' };

const MOST = 4;

export const isChosen = (chosen: readonly WithId[], { id }: WithId) => chosen.some((item) => item.id === id);

export const without = <Item extends WithId>(chosen: readonly Item[], { id }: WithId) =>
  chosen.filter((item) => item.id !== id);

/** Returns the choice after a tap on an entry. */
export function toggled<Item extends WithId>(chosen: readonly Item[], item: Item): Item[] {
  return item.id === unlimited.id ? [item] : arrayAddAnDel(without(chosen, unlimited), item, 'id');
}

/** Returns whether more was chosen than the server takes, and shows a toast if so. */
export function isTooMuch(chosen: readonly unknown[]) {
  if (chosen.length <= MOST) return false;
  globalToast.show(`最多选择${MOST}个！`);
  return true;
}
