/*
 * Answers the app's requests about a broker's message centre and lets practice acts send him a
 * notification. Reading goes through `heardBy`, which picks his own notifications from the shared
 * `office.workbench.notifications`, newest first, and may narrow them to a category. Counts,
 * summaries, groups and pages are worked out from that list at each request, so a change of
 * `isRead` shows in the next answer. Two further answers tell the state of a room and of an order.
 */
import {
  notifyCategories,
  type NotifyPageType,
  type NotifyRecord,
} from '../../../app/domain/workbench/notifications.ts';
import { personWith } from '../../account/persons.ts';
import { type Acts, type Answers, type Asker, page, type Queried } from '../../answers.ts';
import { customerToRead } from '../../customers/whose.ts';
import { groupKey, kinds } from './kinds.ts';
import { deliver } from './notifyBroker.ts';
import type { Notification } from './opening.ts';

/**
 * `query` is optional so that a caller can leave it out and get all categories.
 */
type Asking = Asker & { query?: { notifyPageTypeEnum?: string } };

/** Newest first. `notifyPageTypeEnum` narrows them to one category. */
const heardBy = ({ office, person, query: { notifyPageTypeEnum: wanted } = {} }: Asking) =>
  office.workbench.notifications
    .filter(({ personId, category }) => personId === person.id && (!wanted || category === wanted))
    .toSorted((one, other) => other.createTime - one.createTime);

const unread = (heard: Notification[]) => heard.filter(({ isRead }) => !isRead);

/**
 * `personId`, `category` and `group` stay behind, and the flag `isRead` becomes one of two words.
 */
const record = ({ notifyId, title, content, createTime, ...more }: Notification): NotifyRecord => ({
  notifyId,
  title,
  content,
  createTime,
  notifyReadStatusEnum: more.isRead ? 'READ' : 'NONE',
  notifyTypeEnum: more.notifyTypeEnum,
  relateInfo: more.relateInfo,
});

/**
 * The entries don't name their category, so their order, that of the keys in `notifyCategories`,
 * is what tells them apart. A category without notifications still gets an entry, with a count of
 * 0 and nulls.
 */
function summaries(ask: Asker) {
  return Object.keys(notifyCategories).map((category) => {
    // Replaces the query of the request, so that each round sees one category.
    const heard = heardBy({ ...ask, query: { notifyPageTypeEnum: category } });
    return {
      unReadCount: unread(heard).length,
      createTime: heard.at(0)?.createTime ?? null,
      content: heard.at(0)?.title ?? null,
    };
  });
}

/**
 * Lists the groups of the category in the order of the table, also those with a count of 0. The
 * count includes what has been read.
 */
function groups(ask: Queried<'/security/notify/notify/pageNotifyRoomTypeEnum'>) {
  const heard = heardBy(ask);
  const category = ask.query.notifyPageTypeEnum;
  const names = new Set(kinds.filter((kind) => kind.category === category).map(({ group }) => group));
  return [...names].map((name) => {
    // A notification stores the key of its group, not the name, so the key is what must be
    // compared below.
    const key = groupKey(category, name);
    return {
      notifyRoomTypeEnum: key,
      notifyRoomTypeEnumDesc: name,
      count: heard.filter(({ group }) => group === key).length,
    };
  });
}

/**
 * Changes the office's own objects: filtering and sorting in `heardBy` copy the list but not the
 * notifications in it.
 */
function markRead(heard: Notification[]) {
  for (const notification of heard) notification.isRead = true;
  return true;
}

export const notificationAnswers: Answers = {
  'GET /security/notify/notify/allNotifyUnReadCount': ({ office, person }) =>
    unread(heardBy({ office, person })).length,
  'GET /security/notify/notify/pageMenuNotify': (ask) => ({ items: summaries(ask) }),
  'GET /security/notify/notify/pageNotifyRoomTypeEnum': groups,
  'GET /security/notify/notify/pageNotify'(ask) {
    // The groups may come as a list, as a single value or both. When none is left after
    // `filter(Boolean)`, the page isn't narrowed.
    const { roomTypeEnums = [], roomTypeEnum } = ask.query;
    const wanted = [...(roomTypeEnums as string[]), roomTypeEnum].filter(Boolean);
    const heard = heardBy(ask).filter(({ group }) => !wanted.length || wanted.includes(group));
    const found = page(heard, ask.query);
    return { ...found, items: found.items.map(record) };
  },
  'GET /security/notify/notify/isAllNotifyReadStatus': (ask) => unread(heardBy(ask)).length > 0,
  'GET /security/notify/notify/cancelNotify': (ask) => markRead(heardBy(ask)),
  /** Answers true for one that was read before, too; otherwise the app wouldn't open it. */
  'GET /security/notify/notify/updateReadStatusByIds'({ office, person, query }) {
    // `flat` lets one id and a list of ids pass alike: 'a' and ['a'] both give ['a'].
    const ids = [query.ids].flat().map(String);
    // Searches his own notifications only, so an id of somebody else's finds nothing and the
    // answer is false.
    const heard = heardBy({ office, person }).filter(({ notifyId }) => ids.includes(notifyId));
    return heard.length > 0 && markRead(heard);
  },

  'GET /security/room/room/checkRoomAbandonByRoomId'({ office, query }) {
    // A house that isn't in the list is answered like one with INVALID_DATA: DISABLED.
    const house = office.houses.list.find(({ roomId }) => roomId === String(query.roomId));
    const isKept = !!house && house.roomStatusEnum !== 'INVALID_DATA';
    return { abandonStatus: isKept ? 'ENABLED' : 'DISABLED' };
  },
  'GET /security/order/order/canGetInOrderDetail': (ask) =>
    customerToRead(ask, ask.query.orderId).orderFollowTypeEnum === 'DEAL',
};

export const notificationActs: Acts = {
  /** Sends the broker with this `phone` a notification. `ids` are those of its subject. */
  notify(office, { phone, category = 'OTHER', type = 'SYSTEM', title = '系统通知', content = '', ids }) {
    // A type that isn't in the table takes the group of the first line in its category: with ORDER
    // that is 客户分配, hence ORDER_1. The category itself must be in the table.
    const { group } =
      kinds.find((kind) => kind.type === type) ?? kinds.find((kind) => kind.category === category)!;
    return deliver(office, personWith(office, phone).id, {
      category: category as NotifyPageType,
      group: groupKey(category, group),
      notifyTypeEnum: type,
      title,
      content,
      relateInfo: ids ? JSON.stringify(ids) : null,
    });
  },
};
