/**
 * What the phones' JavaScript engine, Hermes 1.0, lacks although Node and browsers have it, and what to write there.
 * The linter tells it, and handsets lack the same. Found by listing what `globalThis` leads to in both engines; for
 * `Intl` its documentation says it. Syntax that it lacks stops `npm run build:phones`.
 */
module.exports = {
  'Array.prototype.toSorted': '[...list].sort()',
  'Intl.DateTimeFormat.prototype.formatRange': 'format() for each end',
  'Intl.DateTimeFormat.prototype.formatRangeToParts': 'format() for each end',
  'Array.fromAsync': 'Promise.all()',
  'RegExp.escape': String.raw`text.replace(/\W/g, '\\$&')`,
  'Math.f16round': 'Math.fround()',
  'JSON.rawJSON': 'JSON.stringify()',
  'Intl.Segmenter': '[...text]',
  'Intl.ListFormat': "join('、')",
  'Intl.PluralRules': 'one text for every number',
  'Intl.RelativeTimeFormat': 'out the words',
  'Intl.DurationFormat': 'out the words',
  'Intl.DisplayNames': 'a table of names',
  'Intl.Locale': 'the name of the language',
  'Intl.supportedValuesOf': 'a table of values',
  Float16Array: 'Float32Array',
  SharedArrayBuffer: 'ArrayBuffer',
  Atomics: 'plain values',
  WebAssembly: 'JavaScript',
  DisposableStack: 'try … finally',
  AsyncDisposableStack: 'try … finally',
  SuppressedError: 'an Error with its cause',
};
