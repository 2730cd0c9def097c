/*
 * Lays one broker's changes over a record that others have changed meanwhile, and checks both the
 * values that come out and the fields of which he has to be told. A small house serves as the
 * record, and its `shape` says which fields follow from others and how list entries are matched.
 * The merge tables go through `merge`, which enters both sides' changes from the same `record`.
 * Other cases call `editsOf` and `layOver` directly, or lead a `createRecord` through changes, a
 * save and a reload. `record` and `shape` are shared, so variants are made as spread copies.
 */
import { createRecord } from './createRecord';
import { editsOf } from './edits';
import { layOver } from './layOver';
import { differences, type Shape } from './edits';

type Entry = { id?: string; says: string; isMain: boolean };
type House = {
  area: string;
  price: string;
  each: string;
  city: string;
  regions: string;
  keys: readonly string[];
  remark?: string | null;
  contacts: readonly Entry[];
};

/** "7a!" is a contact with the id 7 and the text "a", and the main one. New ones have no id. */
const contacts = (text: string): Entry[] =>
  text.split(' ').flatMap((entry) => {
    // An id and a text have one character each, so "3c" is id 3 with "c", and "d" is new. An empty
    // text matches too and gives an empty list; anything longer doesn't match and throws.
    const [, id, says, mark] = /^(\d?)(\w?)(!?)$/.exec(entry)!;
    return says ? [{ id: id || undefined, says, isMain: !!mark }] : [];
  });
/**
 * The way back from `contacts`, so that lists can be compared as short texts. An empty list gives
 * ''.
 */
const written = (list: readonly Entry[]) =>
  list.map(({ id = '', says, isMain }) => id + says + (isMain ? '!' : '')).join(' ');

const shape: Shape<House> = {
  // Whichever of price and unit price was entered stays, and the other is worked out: at area 100,
  // a price of 8000 gives 80 each, and 80 each gives 8000. A field that was set to the value it
  // had before sets nothing off.
  follow(form, changed, before) {
    const has = (field: keyof House) => field in changed && form[field] !== before[field];
    const each = { each: String(Number(form.price) / Number(form.area)) };
    return {
      ...form,
      ...(has('city') && { regions: '' }),
      ...((has('area') || has('price')) && each),
      ...(has('each') && !has('price') && { price: String(Number(form.each) * Number(form.area)) }),
    };
  },
  together: [['city', 'regions']],
  lists: {
    keys: Object.is,
    // New entries have no id yet, so they are matched by their text. That is how his "c" is found
    // again as "3c" once it is stored.
    contacts: (one, other) => (one.id && other.id ? one.id === other.id : one.says === other.says),
  },
  single: { contacts: 'isMain' },
};

const record: House = {
  area: '100',
  price: '5000',
  each: '50',
  city: '深圳',
  regions: '南山',
  keys: ['A'],
  contacts: contacts('1a! 2b'),
};
type Part = Partial<House>;
/** Enters changes one after the other, as a broker does. */
const entered = (parts: Part[]) =>
  parts.reduce<House>((now, part) => shape.follow!({ ...now, ...part }, part, now), record);
/**
 * Only the fields of his last change are passed as typed by him, so `own` needs at least one part.
 */
const merge = (own: Part[], others: Part[]) =>
  layOver(
    entered(others),
    editsOf(record, entered(own), shape, Object.keys(own.at(-1)!) as (keyof House)[])!,
    shape,
    record,
  );

// Each row has his changes, those of the others, the fields expected afterwards and the clashes.
// With the others' area of 200, his price of 8000 gives 40 each, while his 80 each gives a price
// of 16000: what he typed stays, and the rest is worked out again.
it.each<[string, Part[], Part[], Part, string[]]>([
  [
    'what only one of them has changed',
    [{ remark: '急' }],
    [{ price: '8000' }],
    { remark: '急', price: '8000', each: '80' },
    [],
  ],
  [
    'his price for a new area',
    [{ price: '8000' }],
    [{ area: '200' }],
    { area: '200', price: '8000', each: '40' },
    [],
  ],
  [
    'his unit price for a new area',
    [{ each: '80' }],
    [{ area: '200' }],
    { area: '200', each: '80', price: '16000' },
    [],
  ],
  ['his unit price where both have changed it', [{ each: '80' }], [{ each: '60' }], { each: '80' }, ['each']],
  ['the same that both have entered', [{ remark: '急' }], [{ remark: '急 ' }], {}, []],
  [
    'his text where both have changed it',
    [{ remark: '急' }],
    [{ remark: '月底' }],
    { remark: '急' },
    ['remark'],
  ],
  [
    'no region of another city',
    [{ regions: '福田' }],
    [{ city: '广州' }, { regions: '天河' }],
    { city: '深圳', regions: '福田' },
    ['city', 'regions'],
  ],
  [
    'a city whose regions he has chosen after it',
    [{ city: '广州' }, { regions: '天河' }],
    [{ remark: '急' }],
    { city: '广州', regions: '天河', remark: '急' },
    [],
  ],
  [
    'what both have added to a list',
    [{ keys: ['A', 'B'] }],
    [{ keys: ['A', 'C'] }],
    { keys: ['A', 'C', 'B'] },
    [],
  ],
])('keeps %s', (_, own, others, kept, clashes) => {
  const merged = merge(own, others);
  // Just the fields that a row names are compared here, whereas the clashes have to match
  // completely and in order.
  expect(merged.form).toMatchObject(kept);
  expect(merged.clashes).toEqual(clashes);
});

// Each row lists changes made one after the other and what then differs from the start. The remark
// in the third row begins a new run, so the region emptied before it doesn't come back with the
// city.
it.each<[string, Part[], Part]>([
  ['an option', [{ city: '广州' }, { city: '深圳' }], {}],
  ['a number, of which the other was rounded', [{ area: '1000' }, { area: '10' }, { area: '100' }], {}],
  [
    'nothing after he has seen to it',
    [{ city: '广州' }, { remark: '急' }, { city: '深圳' }],
    { regions: '', remark: '急' },
  ],
  ['what counts each time', [{ price: '1' }, { price: '5000' }], { each: '50' }],
])('gives back what a slip had emptied or worked out, once it is put right: %s', (_, parts, others) => {
  // 5000 / 100 would be 50. With 50.4 it shows whether the old value was given back or worked out
  // again, as happens for the price, which always counts.
  const start = { ...record, each: '50.4' };
  const house = createRecord(start, { ...shape, alwaysCount: ['price'] });
  parts.forEach(house.change);
  expect(house.now().form).toEqual({ ...start, ...others });
});

// '120.' and '120.0' are still the number 120, but if the text were put back he could never get to
// '120.08'. A slip is measured against the value before the run, here '100', and not against the
// last one typed.
it('takes each sign of a number, though it says the same for a while', () => {
  const house = createRecord(record, shape);
  const shown = ['120', '120.', '120.0', '120.08'].map((area) => {
    house.change({ area });
    return house.now().form.area;
  });
  expect(shown).toEqual(['120', '120.', '120.0', '120.08']);
  expect(house.now().form.each).toBe(String(5000 / 120.08));
});

it('compares what a choice means, and not what it is called', () => {
  const own = { state: 'RENT', stateDesc: '租' };
  // Another wording of the same code is no change. Once the code differs, both fields are named.
  expect(differences(own, { state: 'RENT', stateDesc: '在租' })).toEqual([]);
  expect(differences(own, { state: 'SOLD', stateDesc: '已售' })).toEqual(['state', 'stateDesc']);
});

it('leaves nothing to save once the server has the same in other words', () => {
  const { form } = merge([{ price: '8000', remark: '' }], [{ price: '8000.0', remark: null }]);
  // '8000' and '8000.0' count as the same, and so do a remark that is missing, null or empty.
  expect(editsOf(entered([{ price: '8000.0' }]), form, shape)).toBeUndefined();
});

it('takes a room 12.10 for another one than 12.1, but not a price', () => {
  const texts = { roomNumber: '12.10', lineRoom: '12.10' };
  const contacts = [{ id: '1', name: '12.1' }];
  const house = { price: '12.1', roomNumber: '12.1', lineRoom: '12.1', contacts };
  const form = { price: '12.10', ...texts, contacts: [{ id: '1', name: '12.10' }] };
  const lists = { contacts: (one: { id: string }, other: { id: string }) => one.id === other.id };
  const own = editsOf(house, form, { lists })!;
  // The price is left out, as 12.10 and 12.1 are the same amount. The room and the name in the
  // contact are kept as he wrote them.
  expect(own.to).toEqual({ ...texts, contacts: form.contacts });
  const newest = { ...house, contacts: [...house.contacts, { id: '2', name: '新' }] };
  expect(layOver(newest, own, { lists }).form).toEqual({
    price: '12.1',
    ...texts,
    contacts: [{ id: '1', name: '12.10' }, newest.contacts[1]],
  });
});

// Each row starts from "1a! 2b" and has the others' list, his list, the result and whether it is a
// clash. A text that he has changed brings back a removed entry, but a mark alone doesn't: over
// "1a!", his "1a! 2c" stays whole, while his "1a 2b!" falls back to "1a!".
it.each([
  ['what both have added', '1a! 2b 3c', '1a! 2b d', '1a! 2b 3c d', false],
  ['out what either has removed', '1a!', '2b!', '', false],
  ['what others have changed', '1a! 2c', '1a! 2b d', '1a! 2c d', false],
  ['what he has changed, though it is gone', '1a!', '1a! 2c', '1a! 2c', true],
  ['no longer what he has removed, though others have changed it', '1a! 2c', '1a!', '1a!', true],
  ['his main one, if he has removed the one that others prefer', '1a 2b!', '1a!', '1a!', true],
  ['his version of what both have changed', '1a! 2c', '1a! 2d', '1a! 2d', true],
  ['his own mark', '1a! 2b 3c', '1a 2b!', '1a 2b! 3c', false],
  ['out a main one that somebody has removed', '2b!', '1a! 2b d', '2b! d', false],
  ['out one that only he has marked, if it is gone', '1a!', '1a 2b!', '1a!', false],
  ['once what a save without an answer has stored', '1a! 2b 3c', '1a! 2b c', '1a! 2b 3c', false],
])('has in a list %s', (_, others, own, result, isClash) => {
  const merged = merge([{ contacts: contacts(own) }], [{ contacts: contacts(others) }]);
  expect(written(merged.form.contacts)).toBe(result);
  expect(merged.clashes).toEqual(isClash ? ['contacts'] : []);
});

it('neither adds to a fixed list nor removes from it, but keeps what he has changed in its entries', () => {
  const fixed: Shape<House> = { fixed: { contacts: shape.lists!.contacts } };
  const own = editsOf(record, { ...record, contacts: contacts('1c! d') }, fixed)!;
  const merged = (now: string) =>
    written(layOver({ ...record, contacts: contacts(now) }, own, fixed).form.contacts);
  // He has changed 1, removed 2 and added d. Only the first of these shows, because the newest
  // record decides which entries there are.
  expect([merged('1a! 2b'), merged('1a! 3e')]).toEqual(['1c! 2b', '1c! 3e']);
});

it('takes for nobody’s change what a list tells of its entries, also when his own change comes back', () => {
  const house = (id: string, follows: number, reason = '') => ({ id, follows, reason });
  const plan = { houses: [house('1', 0), house('2', 0), house('3', 0)] };
  type Plan = typeof plan;
  const rules: Shape<Plan> = {
    lists: { houses: (one, other) => one.id === other.id },
    editable: { houses: ['reason'] },
  };
  // He has given a reason for 1, removed 2 and added 4. `follows` isn't editable, so its new
  // counts are taken over without a clash.
  const own = editsOf(plan, { houses: [house('1', 0, '近地铁'), house('3', 0), house('4', 5)] }, rules)!;
  const merged = (...houses: Plan['houses']) => layOver({ houses }, own, rules);
  expect(merged(house('1', 1), house('2', 1), house('3', 1))).toEqual({
    form: { houses: [house('1', 1, '近地铁'), house('3', 1), house('4', 5)] },
    clashes: [],
  });
  // The save has arrived, but its answer got lost.
  expect(merged(house('1', 1, '近地铁'), house('3', 1), house('4', 6)).clashes).toEqual([]);
  // A reason is something that somebody has written. As it was added to the entry that he has
  // removed, he has to be told.
  expect(merged(house('1', 1), house('2', 1, '有车位'), house('3', 1)).clashes).toEqual(['houses']);
});

it('keeps what can’t be removed any more', () => {
  const own = editsOf(record, { ...record, contacts: contacts('1a!') }, shape)!;
  // Without `stays`, 2 would go, as he has removed it, even though others have changed its text to
  // "c".
  const accepted: Shape<House> = { ...shape, stays: { contacts: ({ says }) => says === 'c' } };
  const { form } = layOver({ ...record, contacts: contacts('1a! 2c') }, own, accepted);
  expect(written(form.contacts)).toBe('1a! 2c');
});

it('takes for nobody’s change what the office has added to an entry that it has stored', () => {
  const house = createRecord(record, shape);
  house.change({ contacts: contacts('1a! 2b c') });
  // `saved` keeps the version before it as `loaded`, and `renew` measures from that as well. So 3c
  // is recognised as the "c" that he sent and has since replaced by "d", and not as an entry that
  // somebody else has added.
  house.saved(house.now().form);
  house.change({ contacts: contacts('1a! 2b d') });
  house.renew({ ...record, remark: '急', contacts: contacts('1a! 2b 3c') });
  const { form, clashes } = house.now();
  expect([written(form.contacts), form.remark]).toEqual(['1a! 2b d', '急']);
  expect(clashes).toEqual([]);
});
