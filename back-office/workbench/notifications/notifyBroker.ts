import type { Office } from '../../office.ts';
import { groupKey, type IdsFor, type Kind, kinds, type NotifyType } from './kinds.ts';
import type { Notification } from './opening.ts';

type About<Ids> = {
  /** What it is about, as the broker knows it. */
  name?: string;
  ids: Ids;
  /** Follows the name in place of the usual words, to give a reason, say. */
  text?: string;
};

type Message = Omit<Notification, 'notifyId' | 'personId' | 'createTime' | 'isRead'>;

export const wordsOf = (kind: Kind, { name = '', ids, text = kind.text }: About<object | null>): Message => ({
  category: kind.category,
  group: groupKey(kind.category, kind.group),
  notifyTypeEnum: kind.type,
  title: kind.title,
  content: name + text,
  relateInfo: ids && JSON.stringify(ids),
});

export function deliver(
  { workbench: { notifications } }: Pick<Office, 'workbench'>,
  personId: string,
  message: Message,
) {
  const notification: Notification = {
    ...message,
    notifyId: `${personId}-${message.category}-N${notifications.length}`,
    personId,
    createTime: Date.now(),
    isRead: false,
  };
  notifications.unshift(notification);
  return notification;
}

/**
 * Tells a broker what has happened: it stands in his message centre, unread, and a tap leads to what it is about. Every
 * area may call it while it answers, also those that open before the workbench:
 *
 *     notifyBroker(office, note.operatorId, 'ROOM_NOTE_DELETE', aboutHouse(house));
 *
 * A new type needs a line in kinds.ts.
 */
export function notifyBroker<Type extends NotifyType>(
  office: Pick<Office, 'workbench'>,
  personId: string,
  type: Type,
  about: About<IdsFor<Type>>,
) {
  const kind = kinds.find((each) => each.type === type)!;
  return deliver(office, personId, wordsOf(kind, about));
}
