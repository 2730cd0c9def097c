import type { RoomFollowRecord } from '../../houses/roomFollows.ts';
import type { PageResult } from '../../pages.ts';

export type RoomFollowReplies = {
  '/security/followinfo/followinfo/pageRoomFollowInfo': PageResult<RoomFollowRecord>;
  '/security/followinfo/followinfo/saveRoomFollowInfo': boolean;
  '/security/shareRoom/shareOffice/pageShareRoomFollow': PageResult<RoomFollowRecord>;
  '/security/shareRoom/shareOffice/saveShareRoomFollowInfo': boolean;
  /** Lets others hear a recording, or no longer. */
  '/security/followinfo/followinfo/changeShareAudio': unknown;
};
