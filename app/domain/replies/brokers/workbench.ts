import type { PageResult } from '../../pages.ts';
import type { AdvertRecord } from '../../workbench/adverts.ts';
import type { NoticeRecord, NoticeType } from '../../workbench/notices.ts';
import type { NotifyRecord, NotifyRoomType, NotifySummary } from '../../workbench/notifications.ts';
import type { HomeQuantification, QuantifyReportRecord } from '../../workbench/quantify.ts';
import type { TodoRecord } from '../../workbench/todos.ts';

/** Houses that can be had, and those of them that came in the last 24 hours. */
type HouseCounts = {
  roomCount: number;
  saleRoomCount: number;
  addForToday: number;
  addSaleForToday: number;
};

/** What is new behind the tools of the home page. */
export type HomeRedPoints = {
  visitor?: number | null;
  claimRoom?: number | null;
  clue?: number | null;
  notConnectClueManagements?: number | null;
};

type Notify<Name extends string> = `/security/notify/notify/${Name}`;

export type WorkbenchReplies = {
  '/security/room/room/getRoomStatisticsForTop': HouseCounts | null;
  '/security/notify/notice/getHomeRedPoint': HomeRedPoints | null;
  '/security/business/advertisement/pageAdvertisement': AdvertRecord[] | null;
  '/security/business/advertisement/queryAdvertisement': AdvertRecord[] | null;

  '/security/todo/todo/pageTodo': PageResult<TodoRecord>;
  /** Whether the to-do was still open and is now done. */
  '/security/todo/todo/updateTodoStatus': boolean;

  '/security/quantitativeReport/queryHomeQuantification': HomeQuantification | null;
  '/security/quantitativeReport/queryQuantitativeReportInfo': QuantifyReportRecord | null;

  '/openapi/combo/notice/queryNoticeTypeEnum': NoticeType[] | null;
  '/security/notify/notice/getUnreadNotice': number | null;
  '/security/notify/notice/queryHomePageNotice': PageResult<NoticeRecord>;
  '/security/notify/notice/getHomePageNoticeById': NoticeRecord | null;
  '/security/notify/notice/noticeLike': boolean;

  /** Only houses that are "ENABLED" can be opened. */
  '/security/room/room/checkRoomAbandonByRoomId': { abandonStatus: 'ENABLED' | 'DISABLED' } | null;
  /** Refuses whoever may not see the customer; true once there is a deal. */
  '/security/order/order/canGetInOrderDetail': boolean | null;
} & Record<Notify<'allNotifyUnReadCount'>, number> &
  Record<Notify<'pageMenuNotify'>, { items: NotifySummary[] } | null> &
  Record<Notify<'pageNotify'>, PageResult<NotifyRecord>> &
  Record<Notify<'pageNotifyRoomTypeEnum'>, NotifyRoomType[] | null> &
  /** Whether anything is still unread, despite its name. */
  Record<Notify<'isAllNotifyReadStatus'>, boolean> &
  /** Whether it was done. */
  Record<Notify<'cancelNotify' | 'updateReadStatusByIds'>, boolean>;
