import type { ChatMessage, Chats, Conversation } from '../../app/domain/chats/chats';
import { listOf } from '../listOf';

const readMessage = (message: ChatMessage): ChatMessage => ({ ...message, time: Number(message.time) || 0 });

const readChat = (chat: Conversation): Conversation => ({
  ...chat,
  nickname: String(chat.nickname ?? ''),
  unreadCount: Number(chat.unreadCount) || 0,
  messages: listOf(chat.messages).map(readMessage),
  callerNumber: listOf(chat.callerNumber),
});

/** Repairs incomplete answers of the chat service. What isn't about chats at all counts as no answer. */
export const readChats = (answer: Chats | null): Chats | null =>
  Object.hasOwn(Object(answer), 'conversations')
    ? {
        conversations: listOf(answer?.conversations).map(readChat),
        phrases: listOf(answer?.phrases),
      }
    : null;
