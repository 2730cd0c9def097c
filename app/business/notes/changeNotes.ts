import { emit } from '../../core/events';
import { Unanswered } from '../../core/http/failures';
import type { HouseLease } from '../../domain/houses/houses';
import { leases } from '../houses/leases';

/**
 * Waits for a request that changes the notes about a house, and lets whoever shows them know; also when no answer came,
 * for it may have been done all the same.
 */
export async function changeNotes<Answer>(lease: HouseLease, request: Promise<Answer>) {
  function tell() {
    emit(leases[lease].changed);
    emit('noteListRefresh');
  }
  try {
    const answer = await request;
    tell();
    return answer;
  } catch (error) {
    if (error instanceof Unanswered) tell();
    throw error;
  }
}
