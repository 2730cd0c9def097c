/*
 * Fills the message centre at the start from the events in the office's records. Events are
 * filtered, sorted newest first and only then counted for each person and type, so the limit drops
 * the oldest.
 */
import type { NotifyPageType } from '../../../app/domain/workbench/notifications.ts';
import { crewOf } from '../../account/persons.ts';
import { DAY } from '../../calendar.ts';
import { eventsIn, type Known } from './events.ts';
import { kinds } from './kinds.ts';
import { wordsOf } from './notifyBroker.ts';

export type Notification = {
  notifyId: string;
  personId: string;
  category: NotifyPageType;
  group: string;
  notifyTypeEnum: string;
  title: string;
  content: string;
  createTime: number;
  isRead: boolean;
  relateInfo: string | null;
};

/** Of each kind a broker has at most so many. */
const MOST = 8;

/** What had happened before the office opened. Brokers have read what is older than two days. */
export function openNotifications(office: Known): Notification[] {
  // Read once, so that the filter and the read mark below measure from the same moment.
  const now = Date.now();
  const crew = crewOf(office.account.persons).map(({ id }) => id);
  const counts = new Map<string, number>();
  return eventsIn(office)
    .flatMap(([type, personId, at, about]) =>
      at && at <= now && crew.includes(personId) ? { type, personId, at, about } : [],
    )
    .toSorted((one, other) => other.at - one.at)
    .flatMap(({ type, personId, at, about }) => {
      // Also begins the id. `deliver` puts an N before its number, which keeps later ids apart
      // from these.
      const kind = `${personId}-${type}`;
      const count = (counts.get(kind) ?? 0) + 1;
      counts.set(kind, count);
      if (count > MOST) return [];
      const words = wordsOf(
        kinds.find((each) => each.type === type)!,
        about,
      );
      // An event of three days ago starts as read, one of yesterday as unread.
      return { ...words, notifyId: `${kind}-${count}`, personId, createTime: at, isRead: at < now - 2 * DAY };
    });
}
