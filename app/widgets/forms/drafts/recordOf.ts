const isId = (name: string) => /(^i|I)d$/.test(name);
const isKind = (name: string) => /(^t|T)ype$|^index$/.test(name);

/**
 * Returns a text that identifies the record of a form: the kinds and the outermost ids
 * among its route parameters. Other parameters may differ each time the form is opened.
 */
export function recordOf(params: object = {}): string {
  const entries = Object.entries(params).filter(([, value]) => value || value === 0);
  const own = entries.filter(([name, value]) => typeof value !== 'object' && (isId(name) || isKind(name)));
  const inner = own.some(([name]) => isId(name))
    ? []
    : entries.flatMap(([, value]) => (typeof value === 'object' ? recordOf(value) : []));
  return [...own.map(([, value]) => value), ...inner].filter((part) => part !== '').join(' ');
}
