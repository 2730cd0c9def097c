import { Paths } from 'expo-file-system';

const MB = 1024 * 1024;

/** What the app keeps only to save loading it again, in megabytes. */
export const getAppCacheSize = () => Number(((Paths.cache.info().size ?? 0) / MB).toFixed(1));

export function clearAppCache() {
  for (const entry of Paths.cache.list()) {
    try {
      entry.delete();
    } catch {
      // The system keeps some files of its own there and does not let them go.
    }
  }
}
