import { arrayAddAnDel } from '../../core/tool/arrays';
import type { EnumItem } from '../../domain/enumItems';

type WithId = { id: unknown };

/** "No restriction". Nothing else can be chosen beside it. */
export const unlimited: EnumItem<string> = { id: '不限', name: '不限', code: '' };

const MOST = 4;

export const isChosen = (chosen: readonly WithId[], { id }: WithId) => chosen.some((item) => item.id === id);

export const without = <Item extends WithId>(chosen: readonly Item[], { id }: WithId) =>
  chosen.filter((item) => item.id !== id);

/** Whether both hold the same entries, in whatever order. */
export const isSameChoice = (one: readonly WithId[], other: readonly WithId[]) =>
  one.length === other.length && one.every((item) => isChosen(other, item));

/**
 * Returns the choice after a tap on an entry. What was chosen `before`, when the picker opened, keeps its place, also if
 * it is unticked in between.
 */
export function toggled<Item extends WithId>(
  chosen: readonly Item[],
  item: Item,
  before: readonly Item[],
): Item[] {
  if (item.id === unlimited.id) return [item];
  const next = arrayAddAnDel(without(chosen, unlimited), item, 'id');
  return [
    ...before.filter((entry) => isChosen(next, entry)),
    ...next.filter((entry) => !isChosen(before, entry)),
  ];
}

/** The objection to more than the server takes. */
export const tooMuch = (chosen: readonly unknown[]) =>
  chosen.length > MOST ? `最多选择${MOST}个！` : undefined;
