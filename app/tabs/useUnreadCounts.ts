import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';
import { unreadNotifications } from '../workbench/messages/notifications/unreadNotifications';

/** Unread chats (`notifyCount`) and unread notifications (`messageState`). */
export function useUnreadCounts() {
  const [notifyCount, setNotifyCount] = useState(0);
  const { data: messageState = 0, refetch } = useQuery(unreadNotifications);

  // The phone may have counted before anybody listened.
  useEffect(() => {
    void nativeBridge.getIMUnreadCount().then(
      ({ count }) => setNotifyCount(count),
      () => {},
    );
  }, []);
  useAppEvent('totalUnreadCountChanged', ({ count }) => setNotifyCount(count));
  useAppEvent('totalUnreadCount', setNotifyCount);
  useAppEvent('infomationRefresh', () => void refetch());

  return { notifyCount, messageState };
}
