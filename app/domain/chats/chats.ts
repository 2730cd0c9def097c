import type { ChatRoom } from '../customers/customerSources.ts';

/** A house to let or for sale, a product of a shared office, an outlet or a building. */
export type CardKind = 'RENT' | 'SALE' | 'SHARE' | 'NETWORK' | 'BUILDING';

/** The fields by which the server finds the house of a card. */
export const searchFor = (kind: CardKind) =>
  kind === 'NETWORK'
    ? { websiteSearchTypeEnum: 'WEBSITE' as const }
    : kind === 'BUILDING'
      ? { websiteSearchTypeEnum: 'GARDEN' as const }
      : { gardenLeaseTypeEnum: kind };

export type ChatCard = ChatRoom & { leaseTypeEnum: CardKind; pcTitle?: string };

/** Has either a text, the address of a picture or a house. */
export type ChatMessage = {
  id: string;
  time: number;
  /** Written by the broker, not by the other person. */
  isOwn: boolean;
  text?: string;
  picture?: string;
  house?: ChatCard;
};

export type Conversation = {
  imUserId: string;
  /** The name that he uses himself, and the one that the broker has given him. */
  nickname: string;
  remark: string;
  /** On the blacklist */
  isBlocked: boolean;
  unreadCount: number;
  /** Oldest first */
  messages: readonly ChatMessage[];
  /** Phone numbers that he has left, newest last. */
  callerNumber: readonly string[];
  /** Set once he is one of the broker's customers. */
  orderId?: string;
};

/** A text that the broker keeps because he writes it often. */
export type Phrase = { id: string; content: string };

/** A new phrase has no id yet. */
export type WrittenPhrase = Partial<Phrase> & Pick<Phrase, 'content'>;

/** Everything that the chat service keeps for one broker. */
export type Chats = { conversations: readonly Conversation[]; phrases: readonly Phrase[] };

/** What a broker can do in his chats. A change may arrive twice; applying it again must change nothing. */
export type ChatChange =
  | { kind: 'say'; imUserId: string; message: Omit<ChatMessage, 'isOwn'> }
  | { kind: 'read'; imUserId: string; last: string }
  | {
      kind: 'describe';
      imUserId: string;
      facts: Partial<Pick<Conversation, 'remark' | 'isBlocked' | 'orderId'>>;
    }
  | { kind: 'keep'; phrase: Phrase };
