import type { ChatMessage, Chats, Conversation } from '../../app/domain/chats/chats';
import { listOf } from '../listOf';

/** The records in a list. Without an id nothing can be done with one. */
const withId = <Name extends string, Row extends Record<Name, string>>(
  rows: readonly Row[] | null | undefined,
  id: Name,
) => listOf(rows).filter((row) => row?.[id]);

const readMessage = (message: ChatMessage): ChatMessage => ({ ...message, time: Number(message.time) || 0 });

const readChat = (chat: Conversation): Conversation => ({
  ...chat,
  nickname: String(chat.nickname ?? ''),
  unreadCount: Number(chat.unreadCount) || 0,
  messages: withId(chat.messages, 'id').map(readMessage),
  callerNumber: listOf(chat.callerNumber),
});

/** Repairs incomplete answers of the chat service. What isn't about chats at all counts as no answer. */
export const readChats = (answer: Chats | null): Chats | null =>
  Object.hasOwn(Object(answer), 'conversations')
    ? {
        conversations: withId(answer?.conversations, 'imUserId').map(readChat),
        phrases: withId(answer?.phrases, 'id'),
      }
    : null;
