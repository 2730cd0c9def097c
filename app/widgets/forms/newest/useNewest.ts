import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { backAt } from '../../../core/navigation/frontScreen';

/**
 * For a form that opens at once with the record of the page below. Loads the
 * newest record and hands it to `renew`, which keeps the broker's changes. If that
 * fails, nothing happens: the form loads the record again when it is saved.
 */
export function useNewest<Form>(load: (signal: AbortSignal) => Promise<Form>, renew: (newest: Form) => void) {
  const { key } = useRoute();
  const { data } = useQuery({
    queryKey: ['newest', key],
    queryFn: ({ signal }) => load(signal),
    refetchOnMount: 'always',
    gcTime: 0,
  });
  const take = useEffectEvent((newest: Form) => renew(newest));
  useEffect(() => {
    // Not while a picker is in front: its answer is based on the form as it was when it opened.
    if (data !== undefined) void backAt(key).then(() => take(data));
  }, [key, data]);
}
