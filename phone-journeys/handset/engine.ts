import vm from 'node:vm';

import lacking from './lacking.cjs';

/** Nobody writes these in an app, but packages may. */
const alsoLacking = {
  'Object.getPrototypeOf(Uint8Array.prototype)': 'toReversed toSorted with',
  'ArrayBuffer.prototype': 'maxByteLength resizable resize transfer transferToFixedLength',
  'DataView.prototype': 'getFloat16 setFloat16',
  JSON: 'isRawJSON',
  'RegExp.prototype': 'compile unicodeSets',
  'String.prototype': 'anchor big blink bold fixed fontcolor fontsize italics link small strike sub sup',
  'Intl.NumberFormat.prototype': 'formatRange formatRangeToParts formatToParts',
};

/** The global object of the app. */
export type Realm = typeof globalThis & Record<string, any>;

/** Opens an engine that knows no more than that of a phone. */
export function openEngine(): Realm {
  const realm = vm.createContext(vm.constants.DONT_CONTEXTIFY) as Realm;
  const forget = (owner: string, name: string) => delete vm.runInContext(owner, realm)[name];
  for (const path of Object.keys(lacking)) {
    const end = path.lastIndexOf('.');
    forget(path.slice(0, Math.max(end, 0)) || 'globalThis', path.slice(end + 1));
  }
  for (const [owner, names] of Object.entries(alsoLacking))
    names.split(' ').forEach((name) => forget(owner, name));
  realm.Date = readingLess(realm.Date);
  return realm;
}

/** Hermes reads "2026-01-02 03:04" and what Date itself writes, but not "2026/1/2". */
function readingLess(date: DateConstructor) {
  const parse = date.parse;
  const isRead = (text: string) => /^[+-]?\d+(-|$)|^[A-Z][a-z]{2}, ?\d|^[A-Z][a-z]{2} [A-Z]/.test(text);
  date.parse = (text) => (isRead(text) ? parse(text) : NaN);
  return new Proxy(date, {
    construct: (original, args, self) =>
      Reflect.construct(
        original,
        args.length === 1 && typeof args[0] === 'string' ? [date.parse(args[0])] : args,
        self,
      ),
  });
}

/**
 * Copies lists and plain records into the app's realm. Those from outside would know what its engine lacks, and the
 * app wouldn't take them for plain ones.
 */
export const copier = (realm: Realm) =>
  function copy<Value>(value: Value): Value {
    if (Array.isArray(value)) return realm.Array.from(value, copy) as Value;
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    const copied = new realm.Object() as Record<string, unknown>;
    for (const [key, one] of Object.entries(value)) copied[key] = copy(one);
    return copied as Value;
  };
