import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';

/** The number of unread notifications. Only the tab bar reloads it. */
export const unreadNotifications = queryOptions({
  queryKey: ['unreadNotifications'],
  queryFn: ({ signal }) => get(APIS.allNotifyUnReadCount, undefined, signal),
});
