import { useQuery, useQueryClient } from '@tanstack/react-query';

import { usePerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { HistoryName } from '../../../core/storage/storageKeys';

const MOST = 8;

export const withNewest = <Entry>(entries: readonly Entry[], newest: Entry) => {
  const same = JSON.stringify(newest);
  return [newest, ...entries.filter((entry) => JSON.stringify(entry) !== same)].slice(0, MOST);
};

type Options<Entry> = {
  /** Adds the newest entry, by default in front of the others. */
  merge?: (entries: Entry[], newest: Entry) => Entry[];
  /** In ms, as `storage` takes it. Without it the history stays for ever. */
  expires?: number;
};

/** What the broker has searched for lately, kept on the phone under `name`. Without one nothing is kept. */
export function useSearchHistory<Entry>(
  name: HistoryName | undefined,
  { merge, expires }: Options<Entry> = {},
) {
  const queryClient = useQueryClient();
  const owner = usePerson().data?.id;
  const key = name && owner && (`${name}${owner}` as const);
  const queryKey = ['search history', key];
  const load = async () => (key ? loadOr<Entry[]>(key, []) : []);
  const { data: entries = [] } = useQuery({ queryKey, queryFn: load });

  async function change(edit: (entries: Entry[]) => Entry[]) {
    if (!key) return;
    const data = edit(await load());
    await storage.save({ key, data, expires: expires ?? null });
    queryClient.setQueryData(queryKey, data);
  }
  // A history that cannot be written is no reason to disturb the search.
  const quietly = (edit: (entries: Entry[]) => Entry[]) => void change(edit).catch(() => {});

  return {
    entries,
    add: (entry: Entry) => quietly((old) => (merge ? merge(old, entry) : withNewest(old, entry))),
    /** Removes all entries, or only those for which `isMeant` is true. */
    clear: (isMeant: (entry: Entry) => boolean = () => true) =>
      quietly((old) => old.filter((entry) => !isMeant(entry))),
  };
}
