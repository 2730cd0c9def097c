/** Forms that have been saved may close without a question, whatever closes them. */
const saved = new Set<string>();

export const isFree = (routeKey: string) => saved.has(routeKey);
export const letGo = (routeKey: string) => void saved.add(routeKey);
export const holdBack = (routeKey: string) => void saved.delete(routeKey);
