const isId = (name: string) => /(^i|I)d$/.test(name);
const isKind = (name: string) => /(^t|T)ype$|^index$/.test(name);

/**
 * Tells forms for different records apart: by the kinds and the uppermost ids among the route's parameters. Other
 * parameters may differ from one visit to the next.
 */
export function recordOf(params: object = {}): string {
  const entries = Object.entries(params).filter(([, value]) => value || value === 0);
  const own = entries.filter(([name, value]) => typeof value !== 'object' && (isId(name) || isKind(name)));
  const inner = own.some(([name]) => isId(name))
    ? []
    : entries.flatMap(([, value]) => (typeof value === 'object' ? recordOf(value) : []));
  return [...own.map(([, value]) => value), ...inner].filter((part) => part !== '').join(' ');
}
