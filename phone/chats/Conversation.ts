type ChatMessage = {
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
