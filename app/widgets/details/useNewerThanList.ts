import { type InfiniteData, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

type Lists = InfiniteData<{ rows: readonly object[] }>;

/**
 * Runs `tell` when a detail has read another state of its record than a list still shows. The first field names the
 * record, the others may differ.
 */
export function useNewerThanList<Record extends object>(
  record: Record | null | undefined,
  [id, ...states]: readonly (keyof Record & string)[],
  tell: () => void,
) {
  const client = useQueryClient();
  const compare = useEffectEvent((newest: Record) => {
    const lists = client.getQueriesData<Lists>({ queryKey: ['pages'] });
    const rows = lists.flatMap(([, list]) => list?.pages.flatMap((page) => page.rows) ?? []);
    const isOld = (row: Partial<Record>) =>
      row[id] === newest[id] && states.some((state) => state in row && row[state] !== newest[state]);
    if (rows.some((row) => isOld(row))) tell();
  });
  useEffect(() => {
    if (record) compare(record);
  }, [record]);
}
