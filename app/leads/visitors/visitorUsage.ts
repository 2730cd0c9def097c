/*
 * Sends usage events of the visitor screens under one shared module and page, so callers name just
 * what happened.
 */
import { sendBuryingPointAndSave } from '../../core/usage';

export const trackVisitors = (event: 'FILTER_BLACKLIST_VISITORS' | 'QUERY_VISITOR_DETAIL') =>
  sendBuryingPointAndSave('DATA_MODULE', 'RECENT_VISITORS', event);

export const trackOperation = (from: '访客列表' | '访客详情', operation: string) =>
  sendBuryingPointAndSave('DATA_MODULE', 'RECENT_VISITORS', 'VISITOR_OPERATION', {
    操作入口: from,
    操作类型: operation,
  });
