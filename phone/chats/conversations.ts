import { raise } from '../events';
import { isPractice } from '../practice/isPractice';
import { practiceChats } from './practiceChats';

export type ChatMessage = {
  id: string;
  time: number;
  /** Written by the broker */
  isOwn: boolean;
  text: string;
};

/** Somebody with whom the broker chats. */
export type Conversation = {
  imUserId: string;
  /** What he calls himself, and what the broker calls him */
  nickname: string;
  remark: string;
  /** On the blacklist */
  isBlocked: boolean;
  unreadCount: number;
  /** Oldest first */
  messages: ChatMessage[];
};

export type ChatState = { conversations: Conversation[]; isBlacklist: boolean };

const NOBODY: ChatState = { conversations: [], isBlacklist: false };

let state = NOBODY;
const watchers = new Set<() => void>();

export const chatState = () => state;

export function watchChats(watch: () => void) {
  watchers.add(watch);
  return () => {
    watchers.delete(watch);
  };
}

export const titleOf = ({ remark, nickname }: Conversation) => remark || nickname;

/** Whoever is blocked disturbs nobody. */
export const unreadTotal = () =>
  state.conversations.reduce((sum, { isBlocked, unreadCount }) => sum + (isBlocked ? 0 : unreadCount), 0);

function change(next: ChatState) {
  const before = unreadTotal();
  state = next;
  watchers.forEach((watch) => watch());
  if (unreadTotal() !== before) raise('totalUnreadCountChanged', { count: unreadTotal() });
}

export const changeConversation = (imUserId: string, changes: Partial<Conversation>) =>
  change({
    ...state,
    conversations: state.conversations.map((one) =>
      one.imUserId === imUserId ? { ...one, ...changes } : one,
    ),
  });

/** The chat service knows the broker by the number of his phone. Only practice brokers have anybody to chat with. */
export const signInToChat = ({ userInfo }: { userInfo: { phone?: string } }) =>
  change({ ...NOBODY, conversations: isPractice ? practiceChats(userInfo.phone) : [] });

export const signOutOfChat = () => change(NOBODY);

export const changeIMDisplayType = ({ type }: { type: '0' | '1' }) =>
  change({ ...state, isBlacklist: type === '1' });
