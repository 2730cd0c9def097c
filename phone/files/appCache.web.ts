const MB = 1024 * 1024;

/** A browser keeps its cache to itself. Counted is what it has loaded since the last clearing. */
export function getAppCacheSize() {
  const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  return Number((loaded.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / MB).toFixed(1));
}

export const clearAppCache = () => performance.clearResourceTimings();
