/*
 * Holds the conversations and the choice between the normal list and the blacklist in one watched
 * state. Signing in or out, edits to a chat and switching lists all pass through `change`, which
 * replaces the state and reports a new unread total to the app.
 */
import { raise } from '../events';
import { isPractice } from '../practice/isPractice';
import { createWatched } from '../watched';
import type { Conversation } from './Conversation';
import { practiceChats } from './practiceChats';

type ChatState = { conversations: Conversation[]; isBlacklist: boolean };

const NOBODY: ChatState = { conversations: [], isBlacklist: false };

export const chats = createWatched(NOBODY);

export const titleOf = ({ remark, nickname }: Conversation) => remark || nickname;

/** The chats on the blacklist don't count. */
export function unreadTotal() {
  const { conversations } = chats.get();
  // With unread counts of 2, 1 and 5 and a blocked chat with 8, the total is 8, not 16.
  return conversations.reduce((sum, { isBlocked, unreadCount }) => sum + (isBlocked ? 0 : unreadCount), 0);
}

function change(next: ChatState) {
  // Must be read before `set`, since `unreadTotal` looks at the current state. Marking a blocked
  // chat as read leaves the total as it was, so no event is raised.
  const before = unreadTotal();
  chats.set(next);
  if (unreadTotal() !== before) raise('totalUnreadCountChanged', { count: unreadTotal() });
}

export function changeConversation(imUserId: string, changes: Partial<Conversation>) {
  const { conversations, isBlacklist } = chats.get();
  // Builds a new list and a new object for the changed chat; the old state stays untouched. An
  // unknown id changes no chat.
  const changed = conversations.map((one) => (one.imUserId === imUserId ? { ...one, ...changes } : one));
  change({ conversations: changed, isBlacklist });
}

/** The chat service knows the broker by the number of his phone. Only practice brokers have anybody to chat with. */
export const signInToChat = ({ userInfo }: { userInfo: { phone?: string } }) =>
  change({ ...NOBODY, conversations: isPractice ? practiceChats(userInfo.phone) : [] });

/**
 * Also goes back to the normal list. If anything was unread, the app hears of a count of 0.
 */
export const signOutOfChat = () => change(NOBODY);

export const changeIMDisplayType = ({ type }: { type: '0' | '1' }) =>
  change({ ...chats.get(), isBlacklist: type === '1' });
