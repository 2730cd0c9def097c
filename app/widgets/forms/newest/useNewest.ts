import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { backAt } from '../../../core/navigation/frontScreen';

/**
 * For a form that opens at once with what the page below it knows of its record: it goes on with the record as it is now,
 * as soon as that has come. What the broker has entered by then stays. If it doesn't come, the save loads it again.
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
    // A picker in front answers with what the form held when it opened.
    if (data !== undefined) void backAt(key).then(() => take(data));
  }, [key, data]);
}
