import type { Screens } from '../core/navigation/Screens';
import type { NoticeRecord } from '../domain/workbench/notices';
import type { MessageCategory } from '../domain/workbench/notifications';

export type WorkbenchRoutes = {
  Calculator: undefined;
  Taxation: undefined;
  Coin: undefined;
  QuantifyList: undefined;
  MessageList: {
    msgItem: Pick<MessageCategory, 'type' | 'name'>;
    /** Sent when messages were read or when the filter of the list has changed. */
    eventName: string;
  };
  /** The type to show first. Empty for the first type, which has all unread notices. */
  NoticeList: { type: string };
  NoticeDetail: { result: NoticeRecord; id: string };
  PersonPage: undefined;
  PersonSearch: {
    /** The unit in which to search. */
    orgLongNumber: string;
  };
};

export const screens: Screens<WorkbenchRoutes> = {
  load: {
    Calculator: () => require('./web-pages/Calculator').Calculator,
    Taxation: () => require('./web-pages/Taxation').Taxation,
    Coin: () => require('./web-pages/Coin').Coin,
    QuantifyList: () => require('./quantify/QuantifyList').QuantifyList,
    MessageList: () => require('./messages/notifications/MessageList').MessageList,
    NoticeList: () => require('./notices/NoticeList').NoticeList,
    NoticeDetail: () => require('./notices/NoticeDetail').NoticeDetail,
    PersonPage: () => require('./address-book/PersonPage').PersonPage,
    PersonSearch: () => require('./address-book/PersonSearch').PersonSearch,
  },
  swipeBack: [
    'Calculator',
    'Taxation',
    'Coin',
    'QuantifyList',
    'NoticeList',
    'NoticeDetail',
    'PersonPage',
    'PersonSearch',
  ],
  needs: {
    MessageList: { msgItem: true, eventName: false },
    NoticeList: { type: false },
    NoticeDetail: { id: true, result: true },
    PersonSearch: { orgLongNumber: true },
  },
};
