import type { RecordQuery } from './useRecord';

/** Of a building the server may know nothing at all. The page then says so fact by fact, and keeps what leads on. */
export const orBlank = <Facts extends object>(query: RecordQuery<Facts>) => ({
  ...query,
  record: query.record === null ? ({} as Facts) : query.record,
});
