import { useState } from 'react';

import { useIsFront } from './useIsFront';

/** Like `useState`, but goes back to `closed` when the broker leaves the page: for an open menu, say. */
export function useUntilLeft<State>(closed: State) {
  const state = useState(closed);
  const [now, change] = state;
  if (!useIsFront() && now !== closed) change(closed);
  return state;
}
