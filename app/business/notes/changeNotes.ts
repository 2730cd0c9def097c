import { emit } from '../../core/events';
import { thenTell } from '../../core/http/thenTell';
import type { HouseLease } from '../../domain/houses/houses';
import { leases } from '../houses/leases';

/** Waits for a request that changes the notes about a house, and lets whoever shows them load them again. */
export const changeNotes = <Answer>(lease: HouseLease, request: Promise<Answer>) =>
  thenTell(request, () => {
    emit(leases[lease].changed);
    emit('noteListRefresh');
  });
