import { arrayAddAnDel } from '../../../core/tool/arrays';
import { roomStatusFilters } from '../../../domain/houses/houses';
import type { RoomStatusFilter } from './houseFilter';

const ALL: RoomStatusFilter = 'ALL_ROOM';

export const houseStates: Record<'RENT' | 'SALE', RoomStatusFilter[]> = {
  RENT: [ALL, 'RENT', 'RENTED', 'PUBLIC', 'INFORMATION'],
  SALE: [ALL, 'SALE', 'SOLD', 'PUBLIC_SALE', 'INFORMATION'],
};

export const stateLabel = (states: RoomStatusFilter[]) =>
  states.length > 1 ? '多选' : roomStatusFilters[states[0] ?? ALL];

/** The chosen states after a tap on one of them. If none is left, all are chosen. */
export function tapState(states: RoomStatusFilter[], state: RoomStatusFilter): RoomStatusFilter[] {
  if (state === ALL) return [ALL];
  const others = states.filter((one) => one !== ALL);
  const chosen = arrayAddAnDel(others, state);
  return chosen.length ? chosen : [ALL];
}
