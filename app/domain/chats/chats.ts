import type { ChatRoom } from '../customers/customerSources.ts';

/** What a card in a chat shows: a house, what a shared office lets, an outlet or a building. */
export type CardKind = 'RENT' | 'SALE' | 'SHARE' | 'NETWORK' | 'BUILDING';

/** How the server is asked for the house of a card. */
export const searchFor = (kind: CardKind) =>
  kind === 'NETWORK'
    ? { websiteSearchTypeEnum: 'WEBSITE' as const }
    : kind === 'BUILDING'
      ? { websiteSearchTypeEnum: 'GARDEN' as const }
      : { gardenLeaseTypeEnum: kind };

/** A house in short, as it is sent into a chat. */
export type ChatCard = ChatRoom & { leaseTypeEnum: CardKind; pcTitle?: string };

/** Holds one of the three: a text, the address of a picture or a house. */
export type ChatMessage = {
  id: string;
  time: number;
  /** Written by the broker */
  isOwn: boolean;
  text?: string;
  picture?: string;
  house?: ChatCard;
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
  messages: readonly ChatMessage[];
  /** The numbers that he has left, the newest last */
  callerNumber: readonly string[];
  /** Known once he is a customer of the broker's */
  orderId?: string;
};

/** What the broker writes so often that he keeps it. */
export type Phrase = { id: string; content: string };

/** A phrase that the broker has written. A new one has no id yet. */
export type WrittenPhrase = Partial<Phrase> & Pick<Phrase, 'content'>;

/** All that the chat service keeps for a broker. */
export type Chats = { conversations: readonly Conversation[]; phrases: readonly Phrase[] };

/** What the broker does in his chats. Each may arrive twice and then counts once. */
export type ChatChange =
  | { kind: 'say'; imUserId: string; message: Omit<ChatMessage, 'isOwn'> }
  | { kind: 'read'; imUserId: string; last: string }
  | {
      kind: 'describe';
      imUserId: string;
      facts: Partial<Pick<Conversation, 'remark' | 'isBlocked' | 'orderId'>>;
    }
  | { kind: 'keep'; phrase: Phrase };
