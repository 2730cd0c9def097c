import { useSyncExternalStore } from 'react';

/** A value outside React. Components that read it with `useWatched` are drawn again when it changes. */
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
