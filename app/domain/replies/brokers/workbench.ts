import type { PageResult } from '../../pages.ts';
import type { AdvertRecord } from '../../workbench/adverts.ts';
import type { NoticeRecord, NoticeType } from '../../workbench/notices.ts';
import type {
  NotifyPageType,
  NotifyRecord,
  NotifyRoomType,
  NotifySummary,
} from '../../workbench/notifications.ts';
import type { HomeQuantification, QuantifyReportRecord } from '../../workbench/quantify.ts';
import type { TodoRecord } from '../../workbench/todos.ts';
import type { Takes } from '../Takes.ts';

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

type Category = { notifyPageTypeEnum: NotifyPageType };

/** Where in the app an advertisement stands */
type AdvertQuery = {
  channel: string;
  platform: string;
  status: string;
  adPlacement: string;
  isEffect: boolean;
};

/** "2026-01-01", both days included */
type ReportQuery = { personId: string | undefined; startTime: string; endTime: string };

export type WorkbenchReplies = {
  '/security/room/room/getRoomStatisticsForTop': Takes<object, HouseCounts | null>;
  '/security/notify/notice/getHomeRedPoint': Takes<object, HomeRedPoints | null>;
  '/security/business/advertisement/pageAdvertisement': Takes<AdvertQuery, AdvertRecord[] | null>;
  '/security/business/advertisement/queryAdvertisement': Takes<AdvertQuery, AdvertRecord[] | null>;

  '/security/todo/todo/pageTodo': Takes<object, PageResult<TodoRecord>>;
  /** Whether the to-do was still open and is now done. */
  '/security/todo/todo/updateTodoStatus': Takes<{ id: string }, boolean>;

  '/security/quantitativeReport/queryHomeQuantification': Takes<ReportQuery, HomeQuantification | null>;
  '/security/quantitativeReport/queryQuantitativeReportInfo': Takes<ReportQuery, QuantifyReportRecord | null>;

  '/openapi/combo/notice/queryNoticeTypeEnum': Takes<object, NoticeType[] | null>;
  '/security/notify/notice/getUnreadNotice': Takes<object, number | null>;
  '/security/notify/notice/queryHomePageNotice': Takes<
    { type: string; publishStatus: string },
    PageResult<NoticeRecord>
  >;
  '/security/notify/notice/getHomePageNoticeById': Takes<{ id: string }, NoticeRecord | null>;
  '/security/notify/notice/noticeLike': Takes<{ noticeId: string; likeType: string }, boolean>;

  /** Only houses that are "ENABLED" can be opened. */
  '/security/room/room/checkRoomAbandonByRoomId': Takes<
    { roomId: string },
    { abandonStatus: 'ENABLED' | 'DISABLED' } | null
  >;
  /** Refuses whoever may not see the customer; true once there is a deal. */
  '/security/order/order/canGetInOrderDetail': Takes<{ orderId: string }, boolean | null>;

  '/security/notify/notify/allNotifyUnReadCount': Takes<object, number>;
  '/security/notify/notify/pageMenuNotify': Takes<object, { items: NotifySummary[] } | null>;
  '/security/notify/notify/pageNotify': Takes<
    Category & { roomTypeEnum?: string; roomTypeEnums?: string[] },
    PageResult<NotifyRecord>
  >;
  '/security/notify/notify/pageNotifyRoomTypeEnum': Takes<Category, NotifyRoomType[] | null>;
  /** Whether anything is still unread, despite its name. */
  '/security/notify/notify/isAllNotifyReadStatus': Takes<Category, boolean>;
  /** Marks all as read; without a category those of every one. */
  '/security/notify/notify/cancelNotify': Takes<Partial<Category>, boolean>;
  '/security/notify/notify/updateReadStatusByIds': Takes<{ ids: string }, boolean>;
};
