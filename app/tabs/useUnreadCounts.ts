import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { emit, useAppEvent } from '../core/events';
import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';

/** Unread chats (`notifyCount`) and unread notices (`messageState`). */
export function useUnreadCounts() {
  const [notifyCount, setNotifyCount] = useState(0);
  const { data: messageState = 0, refetch } = useQuery({
    queryKey: ['unreadNotices'],
    async queryFn({ signal }) {
      const count = await get(APIS.allNotifyUnReadCount, undefined, signal);
      emit('msgUnreadCount', count);
      return count;
    },
  });

  useAppEvent('totalUnreadCountChanged', ({ count }) => setNotifyCount(count));
  useAppEvent('totalUnreadCount', setNotifyCount);
  useAppEvent('infomationRefresh', () => void refetch());

  return { notifyCount, messageState };
}
