import { useSyncExternalStore } from 'react';

/** Something that changes, and whose changes are drawn. */
export function createWatched<Value>(value: Value) {
  const watchers = new Set<() => void>();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      watchers.forEach((watch) => watch());
    },
    subscribe(watch: () => void) {
      watchers.add(watch);
      return () => {
        watchers.delete(watch);
      };
    },
  };
}

export const useWatched = <Value>({ subscribe, get }: ReturnType<typeof createWatched<Value>>) =>
  useSyncExternalStore(subscribe, get, get);
