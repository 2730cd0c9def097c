import { useQuery } from '@tanstack/react-query';

import { useUnreadChats } from '../business/useUnreadChats';
import { useAppEvent } from '../core/events';
import { unreadNotifications } from '../workbench/messages/notifications/unreadNotifications';

/** `notifyCount` counts unread chats, `messageState` unread notifications. */
export function useUnreadCounts() {
  const notifyCount = useUnreadChats();
  const { data: messageState = 0, refetch } = useQuery(unreadNotifications);
  useAppEvent('infomationRefresh', () => void refetch());

  return { notifyCount, messageState };
}
