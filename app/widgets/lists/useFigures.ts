import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { get } from '../../core/http/request';
import type { Path, Sent } from '../../domain/replies/replies';

/**
 * Loads the numbers shown with a list, again with each of its pages (`pageLoadedAt`). If that fails, the old
 * ones stay. With `keepsLast` those of the last filter stay until the ones of the next are there.
 */
export function useFigures<P extends Path, Names extends PropertyKey>(
  path: P,
  fields: Sent<P, Names>,
  pageLoadedAt = 0,
  keepsLast = false,
) {
  const { data, refetch } = useQuery({
    queryKey: ['figures', path, fields],
    queryFn: ({ signal }) => get(path, fields, signal),
    enabled: !!pageLoadedAt,
    placeholderData: keepsLast ? keepPreviousData : undefined,
  });
  const count = useEffectEvent(() => void refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (pageLoadedAt) count();
  }, [pageLoadedAt]);
  return { figures: data, countAgain: () => void refetch() };
}
