import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { useIsFront } from '../../widgets/page/front/useIsFront';

/** Loaded whenever the broker opens the tab. If that fails, the last balance stays, if there is one. */
export function useCoinBalance() {
  const isFront = useIsFront();
  const { data, refetch } = useQuery({
    queryKey: ['coinBalance'],
    queryFn: async ({ signal }) =>
      (await get(APIS.getVcnPersonAccountBalanceByPersonId, undefined, signal)) ?? {
        balanceSum: 0,
      },
    enabled: false,
  });
  useEffect(() => {
    if (isFront) void refetch();
  }, [isFront, refetch]);

  const [isPulled, setIsPulled] = useState(false);
  async function pull() {
    setIsPulled(true);
    await refetch();
    setIsPulled(false);
  }
  return { balanceSum: data?.balanceSum, isPulled, pull };
}
