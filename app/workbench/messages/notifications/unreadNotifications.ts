import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';

/** How many notifications the broker has not read. The tab bar keeps it up to date; others only look at it. */
export const unreadNotifications = queryOptions({
  queryKey: ['unreadNotifications'],
  queryFn: ({ signal }) => get(APIS.allNotifyUnReadCount, undefined, signal),
});
