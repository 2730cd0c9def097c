import type { Told } from '../told.ts';

/** Somebody from a chat who is to become a customer, or is one. */
export type ChatContactRecord = { imUserId: string; callerNumber: readonly string[]; orderId?: string };

/** How somebody came to chat with the broker. */
export type AgentUserLink = Told<{
  /** "MARKETING", or the booth or promoted house that he came from */
  channelEnum: string;
  channel: string;
  /** The site, app or mini-program in which he writes */
  sourceEnum: string;
}>;

/** How the chat began. */
export type OldMessageRecord = Told<{
  source: string;
  /** "2026-01-31 09:30:00" */
  sessionTime: string;
  /** JSON with `houseType` and `houseId` */
  content: string;
}>;
