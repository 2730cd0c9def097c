import { queryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppEvent } from '../../core/events';
import { get, post } from '../../core/http/request';
import { tellLater } from '../../core/http/thenTell';
import { untilKnown } from '../../core/http/untilKnown';
import { queryClient } from '../../core/queryClient';
import { globalToast, toastFailure } from '../../core/toast';

type OrderTake = { status: boolean };

const queryKey = ['orderTake'];

// There is no record until the broker has taken his first customer of the platform.
const load = async () => (await get('/security/order/order/getOrderTakeDetail')) ?? null;
const query = queryOptions({ queryKey, queryFn: load });

async function keep(record: OrderTake | null) {
  // A request that is still running would bring back the old state.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, record);
}

/** Whether the platform may assign customers to the broker. */
export function useOrderTake() {
  const { data: record, refetch } = useQuery(query);
  useAppEvent('OrderTake', () => void refetch());

  // Shows the wanted state at once. If the server refuses, the switch turns back.
  const [wanted, setWanted] = useState<boolean>();
  async function change(next: boolean) {
    if (wanted !== undefined) return;
    setWanted(next);
    await save(next);
    setWanted(undefined);
  }

  async function save(next: boolean) {
    try {
      // He may be quicker than the first answer.
      const known = await queryClient.ensureQueryData(query);
      const status = known ? next : await statusOfNewRecord();
      if (status === undefined) return;
      const isChanged = async () => (await load())?.status === status;
      await untilKnown(post('/security/order/order/changeOrderTakeStatus', { status }), isChanged);
      await keep({ status });
    } catch (error) {
      toastFailure(error);
      await refetch();
      tellLater(error, () => void refetch());
    }
  }

  return { isOn: wanted ?? record?.status ?? false, change };
}

/**
 * The office creates the record, with a status of its own. The first tap on the switch only sends that status
 * back.
 */
async function statusOfNewRecord() {
  const record = await load();
  await keep(record);
  if (!record) globalToast.show('首次接单请联系运营进行操作');
  return record?.status;
}
