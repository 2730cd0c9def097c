const MB = 1024 * 1024;

/**
 * A browser doesn't tell the size of its cache. This is what the page has loaded since the cache was last
 * cleared.
 */
export function getAppCacheSize() {
  const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  return Number((loaded.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / MB).toFixed(1));
}

export const clearAppCache = () => performance.clearResourceTimings();
