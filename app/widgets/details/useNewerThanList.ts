import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { sameMeaning } from '../../core/tool/sameMeaning';

type Row = { readonly [field: string]: unknown };
type List = { rows: readonly Row[] };

/**
 * Runs `tell` when a detail has read another state of its record than a list still shows. `listedOf` returns the fields
 * that lists show of it, the id first.
 */
export function useNewerThanList<Record extends object>(
  record: Record | null | undefined,
  listedOf: (record: Record) => Row,
  tell: () => void,
) {
  const client = useQueryClient();
  const compare = useEffectEvent((newest: Record) => {
    const lists = client.getQueriesData<List>({ queryKey: ['pages'] });
    const rows = lists.flatMap(([, list]) => list?.rows ?? []);
    const [[id, value], ...states] = Object.entries(listedOf(newest));
    const isOld = (row: Row) => states.some(([name, now]) => name in row && !sameMeaning(row[name], now));
    if (rows.some((row) => row[id] === value && isOld(row))) tell();
  });
  useEffect(() => {
    if (record) compare(record);
  }, [record]);
}
