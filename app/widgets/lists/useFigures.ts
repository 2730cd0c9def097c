import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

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
  const askedAt = useRef(0);
  const { data, refetch } = useQuery({
    queryKey: ['figures', path, fields],
    queryFn({ signal }) {
      askedAt.current = Date.now();
      return get(path, fields, signal);
    },
    enabled: !!pageLoadedAt,
    placeholderData: keepsLast ? keepPreviousData : undefined,
  });
  const count = useEffectEvent(async () => {
    await refetch({ cancelRefetch: false });
    // These were under way before the page was loaded, and may not know why it was.
    if (askedAt.current < pageLoadedAt) void refetch({ cancelRefetch: false });
  });
  useEffect(() => {
    if (pageLoadedAt) void count();
  }, [pageLoadedAt]);
  return { figures: data, countAgain: () => void refetch() };
}
