import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { backAt, frontScreen } from '../../../core/navigation/frontScreen';
import { loadPerson } from '../../../core/session/person';
import type { LeaseType } from '../../../domain/houses/houses';
import { confirm } from '../../../widgets/dialogs/confirm';

/**
 * A house that is no favourite any more also leaves the
 * broker's shop. If customers see it there, he is asked first.
 */
export async function mayRemoveFavourite(roomTypeEnum: LeaseType, extranetId: string | null | undefined) {
  const screen = frontScreen();
  const { id: personId } = await loadPerson();
  const isInShop = await post(APIS.isShopCollectRoom, { personId, roomId: extranetId, roomTypeEnum });
  if (!isInShop) return true;
  await backAt(screen);
  return confirm(shopQuestion);
}

const shopQuestion = {
  title: '此房源已被设置店铺精选/店铺房源，确定取消收藏？',
  content: '（取消后，已设置的房源会在店铺同步下架）',
  isSudden: true,
};
