import { useState } from 'react';

import { emit, useAppEvent } from '../../../core/events';
import { post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { globalToast, toastFailure } from '../../../core/toast';
import { type ListedHouse, listedId } from '../../../domain/houses/houseRecords';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { reloadInPlace } from '../../../widgets/lists/usePages';
import { favourites } from './favourites';
import { mayGiveUp } from './mayGiveUp';

/** Removes favourites. `gone` holds the ids of those that have left, as far as the broker can see. */
export function useRemoval(kind: HouseKind) {
  const [gone, setGone] = useState<readonly string[]>([]);
  // What left may have been added again elsewhere.
  useAppEvent(favourites[kind.leaseTypeEnum].changed, () => setGone([]));

  async function remove(row: ListedHouse) {
    const id = listedId(row);
    setGone((others) => [...others, id]);
    const hasLeft = await removeFavourite(kind, row).catch(toastFailure);
    if (!hasLeft) setGone((others) => others.filter((other) => other !== id));
  }

  return { gone, remove };
}

/** Answers false when the broker keeps it after all. */
async function removeFavourite({ leaseTypeEnum, actualUseEnum }: HouseKind, row: ListedHouse) {
  const { list, removal, removed } = favourites[leaseTypeEnum];
  if (!(await mayGiveUp(leaseTypeEnum, row.extranetId))) return false;

  await thenTell(post(removal, { commonId: listedId(row), ...removed }), () => {
    emit('OrderTake');
    void reloadInPlace(list, { landTypeEnum: actualUseEnum });
  });
  globalToast.show('已取消收藏！');
  return true;
}
