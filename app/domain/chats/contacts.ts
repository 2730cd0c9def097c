import type { Nullable } from '../nullable.ts';

/** The other person of a chat, when the broker makes a customer of him or opens that customer. */
export type ChatContactRecord = { imUserId: string; callerNumber: readonly string[]; orderId?: string };

export type AgentUserLink = Nullable<{
  /** "MARKETING", or the kind of booth or promoted house where he found the broker. */
  channelEnum: string;
  channel: string;
  /** The site, app or mini-program in which he writes */
  sourceEnum: string;
}>;

/** How the chat began. */
export type OldMessageRecord = Nullable<{
  source: string;
  /** "2026-01-31 09:30:00" */
  sessionTime: string;
  /** JSON with `houseType` and `houseId` */
  content: string;
}>;
