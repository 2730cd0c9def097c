/** The route keys of forms that have been saved: they close without a question. */
const saved = new Set<string>();

export const mayLeave = (routeKey: string) => saved.has(routeKey);
export const allowLeaving = (routeKey: string) => void saved.add(routeKey);
export const askBeforeLeaving = (routeKey: string) => void saved.delete(routeKey);
