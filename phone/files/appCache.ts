import { Paths } from 'expo-file-system';

const MB = 1024 * 1024;

/** In megabytes. */
export const getAppCacheSize = () => Number(((Paths.cache.info().size ?? 0) / MB).toFixed(1));

export function clearAppCache() {
  for (const entry of Paths.cache.list()) {
    try {
      entry.delete();
    } catch {
      // Some files there belong to the system and can't be deleted.
    }
  }
}
