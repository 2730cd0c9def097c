import type { RoomFollowRecord } from '../../houses/roomFollows.ts';
import type { PageResult } from '../../pages.ts';
import type { Told } from '../../told.ts';
import type { Takes } from '../Takes.ts';

/** Recordings only, or what brokers of one position have written */
type Filter = Told<{ followInfoEnum: 'FOLLOW_AUDIO'; positionName: string }>;

export type RoomFollowReplies = {
  '/security/followinfo/followinfo/pageRoomFollowInfo': Takes<
    { roomId: string; roomNo: string } & Filter & {
        /** A part of the writer's name */
        operatorName?: string;
        specialForAudit?: boolean;
        /** Those that can prove a house real */
        verify?: boolean;
      },
    PageResult<RoomFollowRecord>
  >;
  '/security/followinfo/followinfo/saveRoomFollowInfo': Takes<
    { roomId: string; roomNo: string; followInfo: string },
    boolean
  >;
  '/security/shareRoom/shareOffice/pageShareRoomFollow': Takes<
    { shareRoomId: string } & Filter,
    PageResult<RoomFollowRecord>
  >;
  '/security/shareRoom/shareOffice/saveShareRoomFollowInfo': Takes<
    { shareRoomId: string; info: string },
    boolean
  >;
  /** Lets others hear a recording, or no longer. */
  '/security/followinfo/followinfo/changeShareAudio': Takes<
    { id: string; shareAudio: boolean; hasShareRoom?: boolean },
    unknown
  >;
};
