import { APIS } from '../../core/http/apis';
import { getUnchanged } from '../../core/http/request';
import { listOf } from '../../core/tool/arrays';
import { joined } from '../../core/tool/texts';
import type { ChatCard } from '../../domain/chats/chats';
import type { ChatRoom } from '../../domain/customers/customerSources';
import type { ListedHouse } from '../../domain/houses/houseRecords';
import type { LeaseType } from '../../domain/houses/houses';

const titleOf = ({ businessAffairs, gardenName, productName }: ChatRoom) =>
  joined([(businessAffairs ?? '') + (gardenName ? `(${gardenName})` : ''), productName], '·');

/**
 * Loads how a chat shows the houses. Houses that customers can't see are missing. All are of the kind of the list in
 * which he has picked them. The cards stay in the chat, where other apps read them, too.
 */
export async function loadCards(
  rooms: readonly ListedHouse[],
  leaseTypeEnum: LeaseType,
  signal: AbortSignal,
): Promise<ChatCard[]> {
  const roomIds = rooms.map(({ extranetId }) => extranetId);
  const found = await getUnchanged(
    APIS.getRoomDetailByRoomId,
    { roomIds, gardenLeaseTypeEnum: leaseTypeEnum },
    signal,
  );
  return listOf(found)
    .filter(Boolean)
    .map((room) => ({
      ...room,
      leaseTypeEnum,
      ...(leaseTypeEnum === 'SHARE' && { pcTitle: titleOf(room) }),
    }));
}
