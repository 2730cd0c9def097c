import { useQuery } from '@tanstack/react-query';

import { get } from '../../core/http/request';
import { toastFailure } from '../../core/toast';
import { sumOf } from '../../core/tool/numbers';
import type { ClaimPool } from './claimPools';

/** How many claimed houses of each pool the broker hasn't looked at yet. Only `count` and `look` load it. */
export function useClaimNotices() {
  const { data, refetch } = useQuery({
    queryKey: ['claimNotices'],
    queryFn: ({ signal }) => get('/security/room/claimRoom/getClaimNotify', undefined, signal),
    enabled: false,
    gcTime: 0,
  });

  async function count() {
    const { error } = await refetch();
    if (error) toastFailure(error);
    return !error;
  }

  /**
   * Loads the counts, then resets that of the given pool on the server. It stays on screen until the next
   * count.
   */
  async function look({ claimRoomTypeEnum }: ClaimPool) {
    if (await count())
      await get('/security/room/claimRoom/cancelClaimNotify', { claimRoomTypeEnum }).catch(toastFailure);
  }

  const { rentCount = 0, saleCount = 0, entrustCount = 0 } = data ?? {};
  const counts = { RENT: Number(rentCount), SALE: Number(saleCount), ENTRUST: Number(entrustCount) };
  return { counts, total: sumOf(Object.values(counts)), count, look };
}
