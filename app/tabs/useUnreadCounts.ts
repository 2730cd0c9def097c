import { useState } from 'react';

import { emit, useAppEvent } from '../core/events';
import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';

/** Unread chats (`notifyCount`) and unread notices (`messageState`). */
export function useUnreadCounts() {
  const [notifyCount, setNotifyCount] = useState(0);
  const [messageState, setMessageState] = useState(0);

  useAppEvent('totalUnreadCountChanged', ({ count }) => setNotifyCount(count));
  useAppEvent('totalUnreadCount', setNotifyCount);
  useAppEvent('infomationRefresh', async () => {
    // A failed count leaves the last one in place.
    const count = await get<number>(APIS.allNotifyUnReadCount).catch(() => undefined);
    if (count === undefined) return;
    setMessageState(count);
    emit('msgUnreadCount', count);
  });

  return { notifyCount, messageState };
}
