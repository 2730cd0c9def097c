import type { Screens } from '../core/navigation/Screens';
import type { NoticeRecord } from '../domain/workbench/notices';
import type { MessageCategory } from '../domain/workbench/notifications';

/** The screens of this folder, with their parameters. */
export type WorkbenchRoutes = {
  Calculator: undefined;
  Taxation: undefined;
  Coin: undefined;
  QuantifyList: undefined;
  MessageList: {
    msgItem: Pick<MessageCategory, 'type' | 'name'>;
    /** The event that the list sends when what is unread or shown has changed */
    eventName: string;
  };
  /** The type to begin with; empty for the first one, which holds what is unread. */
  NoticeList: { type: string };
  NoticeDetail: { result: NoticeRecord; id: string };
  PersonPage: undefined;
  PersonSearch: {
    /** The unit in which to search */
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
