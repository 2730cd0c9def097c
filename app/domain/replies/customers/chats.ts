import type { CardKind, ChatChange, Chats } from '../../chats/chats.ts';
import type { AgentUserLink, OldMessageRecord } from '../../chats/contacts.ts';
import type { ChatRoom } from '../../customers/customerSources.ts';
import type { HouseListQuery, ProductQuery } from '../../houses/houseQueries.ts';
import type { RoomListRecord, ShareRoomListRecord } from '../../houses/houseRecords.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

/** `roomIds` are those of the public site or of the back office. */
type Rooms = {
  roomIds: readonly string[];
  gardenLeaseTypeEnum?: CardKind;
  websiteSearchTypeEnum?: 'WEBSITE' | 'GARDEN';
};

export type ChatReplies = {
  /** Sends the broker's changes and answers all his chats. Only the phone's side uses it. */
  '/chat/exchange': Takes<{ changes: readonly ChatChange[] }, Chats | null>;

  '/security/im/getRoomDetailByRoomId': Takes<Rooms, readonly ChatRoom[] | null>;
  '/security/im/IdTransForm': Takes<Rooms, readonly { id: string }[] | null>;
  '/security/im/getImByAgentAndUserIds': Takes<{ ids: readonly string[] }, readonly AgentUserLink[] | null>;
  '/security/im/getOldMsgRecord': Takes<
    { imUserId: string | undefined; imAgentId: string | undefined },
    OldMessageRecord | null
  >;
  '/security/im/updateImByAgentAndUserId': Takes<
    { agentId: string | undefined; phones: string; userId: string },
    null
  >;

  /** The lists from which a broker sends houses into a chat. */
  '/security/im/pageQueryRoom': Takes<HouseListQuery, PageResult<RoomListRecord>>;
  '/security/im/pageSaleRoom': Takes<HouseListQuery, PageResult<RoomListRecord>>;
  '/security/im/pageQueryShareRoom': Takes<ProductQuery, PageResult<ShareRoomListRecord>>;
};
