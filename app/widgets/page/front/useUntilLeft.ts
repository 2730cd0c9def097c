import { useState } from 'react';

import { useIsFront } from './useIsFront';

/** What holds until the broker goes elsewhere, like an open menu. When he comes back, it is `closed`. */
export function useUntilLeft<State>(closed: State) {
  const state = useState(closed);
  const [now, change] = state;
  if (!useIsFront() && now !== closed) change(closed);
  return state;
}
