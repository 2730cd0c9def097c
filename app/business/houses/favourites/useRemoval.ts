/*
 * Removes favourites from a list and hides their rows while the server is still working. `remove`
 * hides the id first, then `removeFavourite` asks the broker if needed, posts the removal and has
 * the list reloaded. The id stays in `gone` after a success and is taken out again if the broker
 * declines.
 */
import { useState } from 'react';

import { useAppEvent } from '../../../core/events';
import { get, post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { untilKnown } from '../../../core/http/untilKnown';
import { globalToast, toastFailure } from '../../../core/toast';
import { type ListedHouse, listedId } from '../../../domain/houses/houseRecords';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { reloadInPlace } from '../../../widgets/lists/usePages';
import { listChanged } from '../../recordChanged';
import { favourites } from './favourites';
import { mayRemoveFavourite } from './mayRemoveFavourite';

/** Removes favourites. `gone` are the ids of rows to hide, even before the server has answered. */
export function useRemoval(kind: HouseKind) {
  const [gone, setGone] = useState<readonly string[]>([]);
  // A removed favourite may have been added again on another screen.
  useAppEvent(favourites[kind.leaseTypeEnum].changed, () => setGone([]));

  async function remove(row: ListedHouse) {
    const id = listedId(row);
    // Both updates start from the latest ids, so several removals can run side by side without one
    // undoing the other's hidden row.
    setGone((others) => [...others, id]);
    const hasLeft = await removeFavourite(kind, row).catch(toastFailure);
    if (!hasLeft) setGone((others) => others.filter((other) => other !== id));
  }

  return { gone, remove };
}

/** Returns false if the broker decided to keep it. */
async function removeFavourite({ leaseTypeEnum, actualUseEnum }: HouseKind, row: ListedHouse) {
  const { list, removal, removed, isKept, named } = favourites[leaseTypeEnum];
  // The question comes before the request, so a broker who declines has changed nothing on the
  // server.
  if (!(await mayRemoveFavourite(leaseTypeEnum, row.extranetId))) return false;

  const id = listedId(row);
  // For SHARE this also sends `roomCollectTypeEnum`; for RENT and SALE the id goes alone.
  const removing = post(removal, { commonId: id, ...removed });
  await thenTell(
    untilKnown(removing, async () => !(await get(isKept, named(id)))),
    () => {
      listChanged.favourite();
      // Not awaited, so the toast doesn't have to wait for the list.
      void reloadInPlace(list, { landTypeEnum: actualUseEnum });
    },
  );
  globalToast.show('已取消收藏！');
  return true;
}
