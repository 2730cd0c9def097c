import type { NoteListFields } from '../../domain/replies/houses/notes';

export type Sorting = Pick<NoteListFields, 'time' | 'praiseAmount'>;
export type Period = NonNullable<NoteListFields['roomNoteDateEnum']>;

/** Another tap turns the order round. The first one brings the oldest, or the most praised. */
export const nextSorting = (by: keyof Sorting, now: Sorting): Sorting =>
  by === 'time'
    ? { time: now.time === 'ASC' ? 'DESC' : 'ASC' }
    : { praiseAmount: now.praiseAmount === 'DESC' ? 'ASC' : 'DESC' };

/** The longer of the periods that are on. */
export const periodOf = (periods: readonly Period[]): NoteListFields =>
  periods.length ? { roomNoteDateEnum: periods.includes('ONE_MONTH') ? 'ONE_MONTH' : 'SEVEN_DAY' } : {};
