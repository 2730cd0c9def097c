import { useEffect, useState } from 'react';

import { useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';

/** How many messages wait in the broker's chats. */
export function useUnreadChats() {
  const [count, setCount] = useState<number>();

  // The phone may have counted before anybody listened. What it has told meanwhile is newer.
  useEffect(() => {
    void nativeBridge.getIMUnreadCount().then(
      (answer) => setCount((told) => told ?? answer.count),
      () => {},
    );
  }, []);
  useAppEvent('totalUnreadCountChanged', (change) => setCount(change.count));
  useAppEvent('totalUnreadCount', setCount);

  return count ?? 0;
}
