import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { get } from '../core/http/request';
import type { Path, Sent } from '../domain/replies/replies';

/**
 * Figures beside a list. They are asked for again with every page of it, which was loaded at `pageLoadedAt`, and stay as
 * they are where that fails.
 */
export function useFigures<P extends Path>(path: P, fields: Sent<P>, pageLoadedAt = 0) {
  const { data, refetch } = useQuery({
    queryKey: ['figures', path, fields],
    queryFn: ({ signal }) => get(path, fields, signal),
    enabled: !!pageLoadedAt,
  });
  const count = useEffectEvent(() => void refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (pageLoadedAt) count();
  }, [pageLoadedAt]);
  return { figures: data, countAgain: () => void refetch() };
}
