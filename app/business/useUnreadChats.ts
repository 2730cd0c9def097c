import { useEffect, useState } from 'react';

import { useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';

/** The number of unread messages in the broker's chats. */
export function useUnreadChats() {
  const [count, setCount] = useState<number>();

  // Asks once for the present number. If an event has come meanwhile, that is newer.
  useEffect(() => {
    void nativeBridge.getIMUnreadCount().then(
      (answer) => setCount((newer) => newer ?? answer.count),
      () => {},
    );
  }, []);
  useAppEvent('totalUnreadCountChanged', (change) => setCount(change.count));
  useAppEvent('totalUnreadCount', setCount);

  return count ?? 0;
}
