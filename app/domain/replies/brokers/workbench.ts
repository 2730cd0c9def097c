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

/** Houses on the market, and those that were added in the last 24 hours. */
type HouseCounts = {
  roomCount: number;
  saleRoomCount: number;
  addForToday: number;
  addSaleForToday: number;
};

/** How much is new under each tool of the home page. */
export type HomeRedPoints = {
  visitor?: number | null;
  claimRoom?: number | null;
  clue?: number | null;
  notConnectClueManagements?: number | null;
};

type Category = { notifyPageTypeEnum: NotifyPageType };

/** `adPlacement` says where in the app the advert is shown. */
type AdvertQuery = {
  channel: string;
  platform: string;
  status: string;
  adPlacement: string;
  isEffect: boolean;
};

/** Days as "2026-01-01". Both are included. */
type ReportQuery = { personId: string | undefined; startTime: string; endTime: string };

export type WorkbenchReplies = {
  '/security/room/room/getRoomStatisticsForTop': Takes<object, HouseCounts | null>;
  '/security/notify/notice/getHomeRedPoint': Takes<object, HomeRedPoints | null>;
  '/security/business/advertisement/pageAdvertisement': Takes<AdvertQuery, AdvertRecord[] | null>;
  '/security/business/advertisement/queryAdvertisement': Takes<AdvertQuery, AdvertRecord[] | null>;

  '/security/todo/todo/pageTodo': Takes<object, PageResult<TodoRecord>>;
  /** True if the to-do was still open. It is done now. */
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

  /** The app may open only "ENABLED" houses. */
  '/security/room/room/checkRoomAbandonByRoomId': Takes<
    { roomId: string },
    { abandonStatus: 'ENABLED' | 'DISABLED' } | null
  >;
  /** Refuses brokers who may not see the customer. True if there is a deal with him. */
  '/security/order/order/canGetInOrderDetail': Takes<{ orderId: string }, boolean | null>;

  '/security/notify/notify/allNotifyUnReadCount': Takes<object, number>;
  '/security/notify/notify/pageMenuNotify': Takes<object, { items: NotifySummary[] } | null>;
  '/security/notify/notify/pageNotify': Takes<
    Category & { roomTypeEnum?: string; roomTypeEnums?: string[] },
    PageResult<NotifyRecord>
  >;
  '/security/notify/notify/pageNotifyRoomTypeEnum': Takes<Category, NotifyRoomType[] | null>;
  /** True if something is still unread, although the name says the opposite. */
  '/security/notify/notify/isAllNotifyReadStatus': Takes<Category, boolean>;
  /** Marks all as read, of one category or of all. */
  '/security/notify/notify/cancelNotify': Takes<Partial<Category>, boolean>;
  '/security/notify/notify/updateReadStatusByIds': Takes<{ ids: string }, boolean>;
};
