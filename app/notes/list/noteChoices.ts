import type { NoteListFields } from '../../domain/replies/houses/notes';

export type Sorting = Pick<NoteListFields, 'time' | 'praiseAmount'>;
export type Period = NonNullable<NoteListFields['roomNoteDateEnum']>;

/** The first tap shows the oldest or the most praised notes first. Another tap reverses the order. */
export const nextSorting = (by: keyof Sorting, now: Sorting): Sorting =>
  by === 'time'
    ? { time: now.time === 'ASC' ? 'DESC' : 'ASC' }
    : { praiseAmount: now.praiseAmount === 'DESC' ? 'ASC' : 'DESC' };

/** If both periods are chosen, the longer one counts. */
export const periodOf = (periods: readonly Period[]): NoteListFields =>
  periods.length ? { roomNoteDateEnum: periods.includes('ONE_MONTH') ? 'ONE_MONTH' : 'SEVEN_DAY' } : {};
