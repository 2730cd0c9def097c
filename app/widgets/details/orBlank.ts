import type { RecordQuery } from './useRecord';

/** For a building that the server knows nothing about: each fact then reads as unknown, and its links still work. */
export const orBlank = <Facts extends object>(query: RecordQuery<Facts>) => ({
  ...query,
  record: query.record === null ? ({} as Facts) : query.record,
});
