import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { LeadPackageRecord } from '../../app/domain/leads/packageLeads';
import { app } from '../app';
import { createWatched } from '../watched';

const reloads = createWatched(undefined);

/** For changes of a lead: all open views load their packages again. */
export const reloadPackages = () => reloads.set(undefined);

const load = {
  all: (signal: AbortSignal) =>
    app.get('/security/portproduct/clueManagement/selectPackageClueManagement', {}, signal),
  async one(id: string, signal: AbortSignal): Promise<LeadPackageRecord[]> {
    const found = await app.get('/security/portproduct/clueManagement/selectPackageDetail', { id }, signal);
    return found ? [found] : [];
  },
};

/** All packages of the broker, or only the one with this `id`. */
export function usePackages(id?: string) {
  const packages = useQuery({
    queryKey: ['lead packages', id],
    queryFn: async ({ signal }) => (id ? load.one(id, signal) : ((await load.all(signal)) ?? [])),
  });
  const { refetch } = packages;
  const reload = useEffectEvent(() => void refetch());
  useEffect(() => reloads.subscribe(() => reload()), []);
  return packages;
}
