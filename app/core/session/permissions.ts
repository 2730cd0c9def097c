import { useQuery } from '@tanstack/react-query';

import { type GuardedRight, type Right, rights } from '../../domain/rights';
import { globalToast } from '../toast';
import { loadPerson } from './person';

/** Whether the signed-in broker holds a right. False if his rights can't be read. */
export async function checkPermission(code: Right) {
  const { currentAuthMap } = await loadPerson();
  return Array.isArray(currentAuthMap) && currentAuthMap.includes(code);
}

/** Runs the action if the broker holds the right, or any of several, else says why not. */
export async function guard(codes: GuardedRight | GuardedRight[], action: () => void) {
  const accepted = [codes].flat();
  const held = await Promise.all(accepted.map(checkPermission));
  if (held.includes(true)) action();
  else globalToast.show(rights[accepted[0]]);
}

/** The broker's rights, read anew for each screen that asks for them. */
export function useRights() {
  const { data } = useQuery({
    queryKey: ['rights'],
    queryFn: async () => (await loadPerson()).currentAuthMap ?? [],
    staleTime: 0,
  });
  return { loaded: !!data, holds: (code: Right) => !!data?.includes(code) };
}
