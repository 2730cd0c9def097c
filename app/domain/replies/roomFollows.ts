/*
 * Pairs each request path for room follows with the type of its answer: a page of records when
 * listing, a boolean when saving, and `unknown` for the switch of shared audio.
 */
import type { PageResult } from '../pages.ts';
import type { RoomFollowRecord } from '../houses/roomFollows.ts';

export type RoomFollowReplies = {
  '/security/followinfo/followinfo/pageRoomFollowInfo': PageResult<RoomFollowRecord>;
  '/security/followinfo/followinfo/saveRoomFollowInfo': boolean;
  '/security/shareRoom/shareOffice/pageShareRoomFollow': PageResult<RoomFollowRecord>;
  '/security/shareRoom/shareOffice/saveShareRoomFollowInfo': boolean;
  /** Lets others hear a recording, or no longer. */
  '/security/followinfo/followinfo/changeShareAudio': unknown;
};
