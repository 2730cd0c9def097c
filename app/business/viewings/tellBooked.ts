import { emit } from '../../core/events';

/** Reloads whatever shows the customer, his viewings, or what came of them. */
export function tellBooked() {
  emit('BandLookRefresh');
  emit('refreshRecLook');
  emit('customerDetailsRefresh');
  emit('followDetaisRefresh');
  emit('customerListRefresh');
  emit('reportRefreshList');
}
