import type { Office } from '../../office.ts';
import { groupKey, type IdsFor, type Kind, kinds, type NotifyType } from './kinds.ts';
import type { Notification } from './opening.ts';

export type About<Ids> = {
  /** The name of the subject, for the text. */
  name?: string;
  ids: Ids;
  /** Follows the name in place of the usual words, to give a reason for one. */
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
 * Puts an unread notification into the broker's message centre; a tap on it opens its subject:
 * `notifyBroker(office, note.operatorId, 'ROOM_NOTE_DELETE', aboutHouse(house));`. Each type has a line in
 * kinds.ts. Answers of every area may call it, also of those that open before the workbench.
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
