import { type Fields, Refusal } from '../answers.ts';
import { entryIn, hasEntry } from '../tables/entries.ts';
import { forms } from './forms.ts';

/** What a field holds. `plain` is a text, a number or a flag; `any` is taken as it comes. */
type Kind = 'text' | 'number' | 'flag' | 'plain' | 'any' | readonly [Kind] | object;

/** The kinds of all fields but texts, which most of them are. */
export type Form<Sent> = { readonly [Field in NoText<Sent>]: KindOf<Held<Sent, Field>> };
type NoText<Sent> = {
  [Field in FieldOf<Sent>]: KindOf<Held<Sent, Field>> extends 'text' ? never : Field;
}[FieldOf<Sent>];
type FieldOf<Sent> = Sent extends unknown ? Exclude<keyof Sent, 'currentPage' | 'pageSize'> : never;
type Held<Sent, Field> = Sent extends unknown ? (Field extends keyof Sent ? Sent[Field] : never) : never;
type KindOf<Value> = unknown extends Value ? 'any' : KindOfKnown<Exclude<Value, null | undefined>>;
type KindOfKnown<Value> = [Value] extends [string]
  ? 'text'
  : [Value] extends [number]
    ? 'number'
    : [Value] extends [boolean]
      ? 'flag'
      : [Value] extends [string | number]
        ? 'plain'
        : [Value] extends [readonly (infer Item)[]]
          ? readonly [KindOf<Item>]
          : Form<Value>;

const flags = new Map<unknown, boolean>([
  [true, true],
  [false, false],
  ['true', true],
  ['false', false],
]);

/** Takes a number for a text and the other way round, but never a list for either. */
function read(value: unknown, kind: Kind, name: string): unknown {
  const refuse = () => new Refusal('E0001', `提交的信息有误（${name}），请检查后重试`);
  if (kind === 'any') return value;
  if (Array.isArray(kind)) {
    if (value != null && !Array.isArray(value)) throw refuse();
    return (value ?? []).map((item: unknown) => read(item, kind[0], name));
  }
  if (value == null) return value;
  if (typeof kind === 'object') {
    if (typeof value !== 'object' || Array.isArray(value)) throw refuse();
    return readFields(value, kind as Record<string, Kind>);
  }
  if (typeof value === 'object') throw refuse();
  if (kind === 'plain') return value;
  if (kind === 'text') return String(value);
  if (value === '') return null;
  const found = kind === 'flag' ? flags.get(value) : Number(value);
  if (found === undefined || Number.isNaN(found)) throw refuse();
  return found;
}

/** Leaves out lists and records that the form doesn't name, and adds those lists that are missing. */
function readFields(sent: object, form: Record<string, Kind>): Fields {
  const fields = Object.entries(sent)
    .filter(([name, value]) => hasEntry(form, name) || !value || typeof value !== 'object')
    .map(([name, value]) => [name, read(value, entryIn(form, name) ?? 'text', name)]);
  const lists = Object.entries(form).filter(([, kind]) => Array.isArray(kind));
  return { ...Object.fromEntries(lists.map(([name]) => [name, []])), ...Object.fromEntries(fields) };
}

const formOf = (path: string) => (entryIn<object>(forms, path) ?? {}) as Kind;

/** What to do if an answer has failed because the form of its path lacks some of the lists that were sent. */
export function adviceFor(path: string, sent: unknown) {
  const form = formOf(path);
  if (typeof form !== 'object') return;
  const names = Object.entries(sent ?? {})
    .filter(([name, value]) => value && typeof value === 'object' && !hasEntry(form, name))
    .map(([name]) => name);
  if (names.length) return `Name ${names.join(', ')} under ${path} in back-office/http/forms.ts.`;
}

/** The fields that a request has sent, each as what this path takes. Refuses what can't be read so. */
export function readForm(path: string, sent: unknown) {
  if (sent === undefined) throw new Refusal('E0001', '提交的内容无法识别，请重试');
  return read(sent, formOf(path), '表单') as Fields;
}
