/*
 * Gives a screen the numbers of unread chats and unread notifications, and fetches the
 * notifications again on `infomationRefresh` or when `useKeptUpToDate` calls for it.
 */
import { useQuery } from '@tanstack/react-query';

import { useUnreadChats } from '../business/useUnreadChats';
import { useAppEvent } from '../core/events';
import { useKeptUpToDate } from '../widgets/page/front/useKeptUpToDate';
import { unreadNotifications } from '../workbench/messages/notifications/unreadNotifications';

/** `notifyCount` counts unread chats, `messageState` unread notifications. */
export function useUnreadCounts() {
  const notifyCount = useUnreadChats();
  // Until a first answer has come, also if it fails, the count is 0.
  const { data: messageState = 0, dataUpdatedAt, error, refetch } = useQuery(unreadNotifications);
  const count = () => void refetch();
  useAppEvent('infomationRefresh', count);
  useKeptUpToDate(dataUpdatedAt, error, count);

  return { notifyCount, messageState };
}
