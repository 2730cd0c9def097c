import AsyncStorage from '@react-native-async-storage/async-storage';

import { secureStorage } from './secureStorage';
import { secureKeys, type StorageKey } from './storageKeys';

const ONE_DAY = 86_400_000;
const PREFIX = 'app:';

type Entry = { data: unknown; expiresAt: number | null };

// Removed keys stay here as undefined, so that a slow read can't bring an old value back.
const cache = new Map<StorageKey, Entry | undefined>();
const isSecure = (key: StorageKey) => secureKeys.some((secure) => secure === key);
const shelfOf = (key: StorageKey) => (isSecure(key) ? secureStorage : AsyncStorage);

/**
 * The small state kept on the phone. Without `expires` (in ms) an entry lives a day, with null for ever.
 * Saving and removing never fail: on a full phone the app goes on with what it remembers until it closes.
 */
export const storage = {
  async save({ key, data, expires = ONE_DAY }: { key: StorageKey; data: unknown; expires?: number | null }) {
    const entry: Entry = { data, expiresAt: expires === null ? null : Date.now() + expires };
    cache.set(key, entry);
    await quietly(shelfOf(key).setItem(PREFIX + key, JSON.stringify(entry)));
  },

  /** Fails when the key is missing or has expired. */
  async load<T>({ key }: { key: StorageKey }): Promise<T> {
    if (!cache.has(key)) {
      const entry = await read(key);
      if (!cache.has(key)) cache.set(key, entry);
    }
    const entry = cache.get(key);
    if (!entry) throw new Error('Nothing is stored under ' + key);
    if (entry.expiresAt !== null && entry.expiresAt <= Date.now()) {
      await storage.remove({ key });
      throw new Error(key + ' has expired');
    }
    return entry.data as T;
  },

  /** All names that begin like this. What is stored under them may have expired. */
  async keys(beginning = ''): Promise<StorageKey[]> {
    const own = (await allKeys()).filter((name) => name.startsWith(PREFIX + beginning));
    return own.map((name) => name.slice(PREFIX.length) as StorageKey);
  },

  /** Removes expired entries that nobody reads any more. */
  async tidy() {
    await Promise.all((await storage.keys()).map((key) => loadOr(key, null)));
  },

  /** Removes what is not the app's own. Only for phones: in a browser it may belong to another page. */
  async removeOthers() {
    const keys = await allKeys();
    await quietly(AsyncStorage.multiRemove(keys.filter((name) => !name.startsWith(PREFIX))));
  },

  async remove({ key }: { key: StorageKey }) {
    cache.set(key, undefined);
    await quietly(shelfOf(key).removeItem(PREFIX + key));
  },
};

/** The stored value, or `otherwise` when there is none. */
export const loadOr = <T>(key: StorageKey, otherwise: T) => storage.load<T>({ key }).catch(() => otherwise);

const allKeys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys().catch(() => []);

const quietly = (change: Promise<void>) => change.catch(() => {});

async function read(key: StorageKey): Promise<Entry | undefined> {
  const text = await shelfOf(key).getItem(PREFIX + key);
  return text ? JSON.parse(text) : undefined;
}
