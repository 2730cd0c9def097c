import type { ChatChange, Chats, ChatMessage, Conversation } from './chats.ts';

/** Adds a message. Its chat becomes the first one. */
export function withMessage(conversations: readonly Conversation[], imUserId: string, message: ChatMessage) {
  const chat = conversations.find((one) => one.imUserId === imUserId);
  if (!chat || chat.messages.some(({ id }) => id === message.id)) return conversations;
  const next = {
    ...chat,
    unreadCount: chat.unreadCount + (message.isOwn ? 0 : 1),
    messages: [...chat.messages, message],
  };
  return [next, ...conversations.filter((other) => other !== chat)];
}

/** How many of the other person's messages came after the last one that the broker has seen. */
function unreadAfter({ messages }: Conversation, last: string) {
  const seen = messages.findIndex(({ id }) => id === last);
  return messages.slice(seen + 1).filter(({ isOwn }) => !isOwn).length;
}

/** Applies a change of the broker: on his phone, where it shows at once, and in the practice office. */
export function changed(chats: Chats, change: ChatChange): Chats {
  const { conversations, phrases } = chats;
  if (change.kind === 'keep') {
    const { phrase } = change;
    const isKnown = phrases.some(({ id }) => id === phrase.id);
    const others = phrases.map((one) => (one.id === phrase.id ? phrase : one));
    return { conversations, phrases: isKnown ? others : [phrase, ...phrases] };
  }
  if (change.kind === 'say') {
    const message = { ...change.message, isOwn: true };
    return { phrases, conversations: withMessage(conversations, change.imUserId, message) };
  }
  const next = (chat: Conversation) =>
    change.kind === 'read' ? { unreadCount: unreadAfter(chat, change.last) } : change.facts;
  return {
    phrases,
    conversations: conversations.map((chat) =>
      chat.imUserId === change.imUserId ? { ...chat, ...next(chat) } : chat,
    ),
  };
}
