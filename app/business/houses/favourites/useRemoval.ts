import { useState } from 'react';

import { emit, useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { loadPerson } from '../../../core/session/person';
import { globalToast, toastFailure } from '../../../core/toast';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { confirm } from '../../../widgets/dialogs/confirm';
import { reloadInPlace } from '../../../widgets/lists/usePages';
import { type Favourite, favouriteId, favourites } from './favourites';

/** Removes favourites. `gone` holds the ids of those that have left, as far as the broker can see. */
export function useRemoval(kind: HouseKind) {
  const [gone, setGone] = useState<readonly string[]>([]);
  // What left may have been added again elsewhere.
  useAppEvent(favourites[kind.leaseTypeEnum].changed, () => setGone([]));

  async function remove(row: Favourite) {
    const id = favouriteId(row);
    setGone((others) => [...others, id]);
    const hasLeft = await removeFavourite(kind, row).catch(toastFailure);
    if (!hasLeft) setGone((others) => others.filter((other) => other !== id));
  }

  return { gone, remove };
}

/** Answers false when the broker keeps it after all. */
async function removeFavourite({ leaseTypeEnum, actualUseEnum }: HouseKind, row: Favourite) {
  const { list, removal, removed } = favourites[leaseTypeEnum];
  const { id: personId } = await loadPerson();
  const isInShop = await post(APIS.isShopCollectRoom, {
    personId,
    roomId: row.extranetId,
    roomTypeEnum: leaseTypeEnum,
  });
  if (isInShop && !(await confirm(shopQuestion))) return false;

  await post(removal, { commonId: favouriteId(row), ...removed });
  globalToast.show('已取消收藏！');
  emit('OrderTake');
  void reloadInPlace(list, { landTypeEnum: actualUseEnum });
  return true;
}

const shopQuestion = {
  title: '此房源已被设置店铺精选/店铺房源，确定取消收藏？',
  content: '（取消后，已设置的房源会在店铺同步下架）',
};
