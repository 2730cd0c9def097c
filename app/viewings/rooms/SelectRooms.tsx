/*
 * Loads the customer and his plan if the route names an order, and hands the result to
 * `RoomPicker`.
 */
import { loadCustomerAndPlan } from '../../business/customers/loadCustomerAndPlan';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { RoomPicker } from './RoomPicker';

/** The first step of a viewing plan: its rooms. */
export function SelectRooms({ route }: ScreenProps<'SelectRooms'>) {
  // The screen also opens without params; the picker then starts with `null` as its customer.
  const { orderId } = route.params ?? {};
  return (
    <LoadedForm
      title="选择房源(1/2)"
      load={(signal) => (orderId ? loadCustomerAndPlan(orderId, signal) : null)}
    >
      {(order) => <RoomPicker order={order} />}
    </LoadedForm>
  );
}
