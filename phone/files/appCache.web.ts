const MB = 1024 * 1024;

/** Browsers don't tell the size of their cache. This is what was loaded since it was last cleared. */
export function getAppCacheSize() {
  const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  return Number((loaded.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / MB).toFixed(1));
}

export const clearAppCache = () => performance.clearResourceTimings();
