import { emit } from '../../core/events';
import { thenTell } from '../../core/http/thenTell';
import type { HouseLease } from '../../domain/houses/houses';
import { leases } from '../houses/leases';

/** Makes all screens that show notes about a house load them again. */
export function reloadNotes(lease: HouseLease) {
  emit(leases[lease].changed);
  emit('noteListRefresh');
}

/** Waits for a request that changes notes, then makes other screens load them again. */
export const changeNotes = <Answer>(lease: HouseLease, request: Promise<Answer>) =>
  thenTell(request, () => reloadNotes(lease));
