import type { RecordQuery } from './useRecord';

/**
 * Replaces a missing record by an empty one, for a building that the server knows
 * nothing about: all facts show as unknown, and the links on the page still work.
 */
export const orBlank = <Facts extends object>(query: RecordQuery<Facts>) => ({
  ...query,
  record: query.record === null ? ({} as Facts) : query.record,
});
