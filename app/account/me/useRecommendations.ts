import { useQuery } from '@tanstack/react-query';

import { queryClient } from '../../core/queryClient';
import { loadOr, storage } from '../../core/storage/storage';

const key = 'isPushEnabled';
const queryKey = [key];

/** Whether the broker wants personal recommendations. His choice is stored on this phone. */
export function useRecommendations() {
  const { data: isOn = true } = useQuery({ queryKey, queryFn: () => loadOr(key, true) });

  function change(next: boolean) {
    void storage.save({ key, data: next, expires: null });
    queryClient.setQueryData(queryKey, next);
  }

  return { isOn, change };
}
