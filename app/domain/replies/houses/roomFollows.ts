import type { RoomFollowRecord } from '../../houses/roomFollows.ts';
import type { PageResult } from '../../pages.ts';
import type { Nullable } from '../../nullable.ts';
import type { Takes } from '../Takes.ts';

/** Only recorded calls, or only texts by brokers of one position. */
type Filter = Nullable<{ followInfoEnum: 'FOLLOW_AUDIO'; positionName: string }>;

export type RoomFollowReplies = {
  '/security/followinfo/followinfo/pageRoomFollowInfo': Takes<
    { roomId: string; roomNo: string } & Filter & {
        /** Part of the writer's name. */
        operatorName?: string;
        specialForAudit?: boolean;
        /** Only calls that can prove the house real. */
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
  /** Whether other brokers may hear the recording. */
  '/security/followinfo/followinfo/changeShareAudio': Takes<
    { id: string; shareAudio: boolean; hasShareRoom?: boolean },
    unknown
  >;
};
