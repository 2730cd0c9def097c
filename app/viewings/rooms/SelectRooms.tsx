import { useQuery } from '@tanstack/react-query';

import { loadOrderAndPlan } from '../../business/customers/loadOrderAndPlan';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { RoomPicker } from './RoomPicker';

/** The first step of a viewing plan: its rooms. */
export function SelectRooms({ route }: ScreenProps<'SelectRooms'>) {
  const { orderId } = route.params ?? {};
  const start = useQuery({
    queryKey: ['plan to change', orderId],
    queryFn: ({ signal }) => (orderId ? loadOrderAndPlan(orderId, signal) : null),
  });
  return (
    <LoadedForm title="选择房源(1/2)" query={start}>
      {(order) => <RoomPicker order={order} />}
    </LoadedForm>
  );
}
