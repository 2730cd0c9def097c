import { thenTell } from '../../core/http/thenTell';
import type { HouseLease } from '../../domain/houses/houses';
import { recordChanged } from '../recordChanged';

/** Waits for a request that changes notes, then makes other screens load them again. */
export const changeNotes = <Answer>(lease: HouseLease, request: Promise<Answer>) =>
  thenTell(request, () => recordChanged.note(lease));
