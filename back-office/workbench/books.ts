import { type Notice, openNotices } from './notices.ts';
import type { Known } from './notifications/events.ts';
import { type Notification, openNotifications } from './notifications/opening.ts';

type Books = {
  /** Ids of the to-dos that brokers have marked as done. */
  doneTodos: Set<string>;
  notices: Notice[];
  /** Who has read or liked a notice, as person id and notice id. */
  readNotices: Set<string>;
  likedNotices: Set<string>;
  notifications: Notification[];
};

export function openBooks(office: Known): Books {
  return { doneTodos: new Set(), ...openNotices(office), notifications: openNotifications(office) };
}
