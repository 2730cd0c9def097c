import { emit } from '../../core/events';

/** Makes all screens that show the customer or his viewings load again. */
export function reloadViewings() {
  emit('BandLookRefresh');
  emit('refreshRecLook');
  emit('customerDetailsRefresh');
  emit('followDetaisRefresh');
  emit('customerListRefresh');
  emit('reportRefreshList');
}
