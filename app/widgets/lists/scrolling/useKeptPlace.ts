import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useInsertionEffect, useState } from 'react';

/** In points. A finger seldom stops exactly at the top. */
const AT_TOP = 5;
export const isAtTop = (offset: number) => offset <= AT_TOP;

type Handle = Pick<FlashListRef<unknown>, 'prepareForLayoutAnimationRender'>;

/**
 * When rows come or go above what the broker sees, the list follows it, so that nothing moves under his finger. Only at
 * the top new rows push the others down, and another list starts there. `id` tells lists apart.
 */
export function useKeptPlace(list: RefObject<Handle | null>, isEmpty: boolean, id?: string) {
  const [isThere, setIsThere] = useState(true);
  // An emptied list is at its top again, but sends no scroll event.
  if (isEmpty && !isThere) setIsThere(true);

  // A list that begins to follow still knows the row that it followed last, and would jump there. This keeps it from
  // moving until it has noticed another one. It is made for animations, which need the same.
  useInsertionEffect(() => list.current?.prepareForLayoutAnimationRender(), [list, id, isThere]);

  return {
    following: { disabled: isThere },
    noteOffset: (offset: number) => setIsThere(isAtTop(offset)),
  };
}
