import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppEvent } from '../../core/events';
import { get, post } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { globalToast, toastFailure } from '../../core/toast';

type OrderTake = { status: boolean };

const queryKey = ['orderTake'];

// A broker who never took a customer of the platform has no record.
const load = async () => (await get('/security/order/order/getOrderTakeDetail')) ?? null;

async function keep(record: OrderTake | null) {
  // A request under way would still bring the old state.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, record);
}

/** Whether the broker receives the customers that the platform assigns. */
export function useOrderTake() {
  const { data: record, refetch } = useQuery({ queryKey, queryFn: load });
  useAppEvent('OrderTake', () => void refetch());

  // The switch turns at once, and turns back when the server says no.
  const [wanted, setWanted] = useState<boolean>();
  async function change(next: boolean) {
    if (wanted !== undefined) return;
    setWanted(next);
    await save(next);
    setWanted(undefined);
  }

  async function save(next: boolean) {
    try {
      const status = record ? next : await statusOfNewRecord();
      if (status === undefined) return;
      await post('/security/order/order/changeOrderTakeStatus', { status });
      await keep({ status });
    } catch (error) {
      toastFailure(error);
      // Without an answer it may have turned all the same.
      await refetch();
    }
  }

  return { isOn: wanted ?? record?.status ?? false, change };
}

/** The office opens the record with a status of its own. The first touch of the switch only takes that over. */
async function statusOfNewRecord() {
  const record = await load();
  await keep(record);
  if (!record) globalToast.show('首次接单请联系运营进行操作');
  return record?.status;
}
