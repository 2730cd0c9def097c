/*
 * Plays random histories of one broker and one colleague who edit the same record, and compares
 * where they end. A seed decides each step: he edits, the colleague edits, a save succeeds or gets
 * no answer, or the app restarts. Two records run side by side: `office` takes the whole form that
 * was merged and sent, while `ideal` takes the single edits one after the other. They must agree
 * wherever the two people haven't touched the same field, and no clash may be told of there.
 */
import { createRecord } from './createRecord';
import { differences, type Shape } from './edits';

type Contact = { id?: string; phone: string; isMain: boolean };
type House = {
  area: string;
  price: string;
  each: string;
  use: string;
  useDesc: string;
  least: string;
  most: string;
  remark: string | null;
  contacts: readonly Contact[];
};

const each = ({ price, area }: House) => String(Number(price) / Number(area));
/**
 * Masking twice changes nothing: "1001" becomes "1**1" and stays so. Hence a typed number and its
 * stored form count as the same contact.
 */
const masked = (phone: string) => phone.slice(0, 1) + '**' + phone.slice(3);
const isSame = (one: Contact, other: Contact) => masked(one.phone) === masked(other.phone);
const shape: Shape<House> = {
  follow: (form) => ({ ...form, each: each(form) }),
  together: [['least', 'most']],
  lists: { contacts: isSame },
  single: { contacts: 'isMain' },
};

/** What the office makes of a form: it gives ids, masks numbers, completes ranges and has its own names. */
const stored = (form: House): House => ({
  ...form,
  useDesc: `${form.use}类`,
  most: form.most || form.least,
  remark: form.remark || null,
  contacts: form.contacts.map((one) => ({ ...one, id: one.phone.at(-1), phone: masked(one.phone) })),
});

/**
 * Goes through `stored` so that it looks like any later answer: the remark is null, and the first
 * contact has id "1" and phone "1**1".
 */
const start = stored({
  ...{ area: '100', price: '5000', each: '50', use: '商', useDesc: '', least: '5', most: '9', remark: '' },
  contacts: [
    { phone: '1001', isMain: true },
    { phone: '1002', isMain: false },
  ],
});

/** The same numbers for each seed. */
function diceOf(seed: number) {
  let state = seed * 7919 + 1;
  // The product stays below 2^53, so it is exact and a failing seed can be replayed.
  return (sides: number) => (state = (state * 48_271) % 2_147_483_647) % sides;
}

type Act = (form: House) => Partial<House>;
/**
 * Looks at the list of the record it is given, so that replaying it on another version keeps the
 * contacts there.
 */
const add =
  (phone: string): Act =>
  ({ contacts }) =>
    contacts.some((one) => masked(one.phone) === masked(phone))
      ? {}
      : { contacts: [...contacts, { phone, isMain: false }] };
const remove =
  (phone: string): Act =>
  ({ contacts }) => ({ contacts: contacts.filter((one) => masked(one.phone) !== masked(phone)) });

/** What can be changed, and the fields that look different then. */
const acts: [says: string, fields: (keyof House)[], act: Act][] = [
  ['price 8000', ['price', 'each'], () => ({ price: '8000' })],
  ['price 5000', ['price', 'each'], () => ({ price: '5000' })],
  ['area 200', ['area', 'each'], () => ({ area: '200' })],
  ['use 住', ['use', 'useDesc'], () => ({ use: '住', useDesc: '住宅' })],
  ['use 商', ['use', 'useDesc'], () => ({ use: '商', useDesc: '商业' })],
  ['from 20', ['least', 'most'], () => ({ least: '20', most: '' })],
  ['from 30', ['least', 'most'], () => ({ least: '30', most: '' })],
  ['remark 急', ['remark'], () => ({ remark: '急' })],
  ['no remark', ['remark'], () => ({ remark: '' })],
  ['contact 1003', ['contacts'], add('1003')],
  ['no contact 1003', ['contacts'], remove('1003')],
  ['no contact 1002', ['contacts'], remove('1002')],
];

const steps = ['he', 'he', 'he', 'colleague', 'save', 'lost', 'missed', 'restart'] as const;

/** Plays one history. Returns the story of what went wrong, or nothing. */
function play(seed: number) {
  const roll = diceOf(seed);
  const story: string[] = [];
  const faults: string[] = [];
  let office = start;
  /** The same, as if both had worked one after the other. */
  let ideal = start;
  let form = createRecord(start, shape);
  // What was sent last without an answer, whether it has arrived ("lost") or not ("missed"). The
  // next `renew` and `unsaved` get it.
  let lost: House | undefined;
  // His edits that haven't reached the office. They are kept as functions, to be replayed on
  // whatever `ideal` is by then.
  let waiting: Act[] = [];
  // These are never emptied, not even by a save: a field that both have touched stays out of the
  // checks until the history ends.
  const [his, theirs] = [new Set<keyof House>(), new Set<keyof House>()];
  const enter = (record: House, act: Act) => {
    const part = act(record);
    return shape.follow!({ ...record, ...part }, part, record);
  };

  function save(way: 'save' | 'lost' | 'missed') {
    ({ lost } = form.renew(office, lost));
    // What both have changed he is told, and it is his choice then.
    const needless = form.takeClashes().filter((field) => !his.has(field) || !theirs.has(field));
    const sent = form.now().form;
    // A missed save leaves `waiting` filled, so a later one that arrives brings those edits into
    // `ideal`.
    if (way !== 'missed') {
      office = stored(sent);
      ideal = stored(waiting.reduce(enter, ideal));
      waiting = [];
    }
    if (way === 'save') form = createRecord(office, shape);
    lost = way === 'save' ? undefined : sent;
    return needless.map((field) => `is told of ${field}`);
  }

  for (let turn = 0; turn < 7; turn++) {
    // The last turn is always a save, or edits still waiting would be missing from both records.
    const step = turn === 6 ? 'save' : steps[roll(steps.length)];
    const [says, fields, act] = acts[roll(acts.length)];
    story.push(step === 'he' || step === 'colleague' ? `${step}: ${says}` : step);
    if (step === 'he') {
      fields.forEach((field) => his.add(field));
      waiting.push(act);
      form.change(act(form.now().form));
    } else if (step === 'colleague') {
      fields.forEach((field) => theirs.add(field));
      office = stored(enter(office, act));
      ideal = stored(enter(ideal, act));
    } else if (step === 'restart') {
      const kept = JSON.stringify(form.unsaved(lost));
      form = createRecord(office, shape);
      // With nothing unsaved, `JSON.stringify` gives undefined and there is nothing to resume.
      lost = kept ? form.resume(JSON.parse(kept)) : undefined;
    } else faults.push(...save(step));
  }
  const wrong = differences(office, ideal).filter((field) => !his.has(field) || !theirs.has(field));
  faults.push(...wrong.map((field) => `${field} is ${JSON.stringify(office[field])}`));
  return faults.length ? [...story, ...faults] : [];
}

it('ends as if both had worked one after the other, whatever gets lost on the way', () => {
  const faults = Array.from({ length: 2000 }, (_, seed) => play(seed + 1)).filter(({ length }) => length);
  expect(faults).toEqual([]);
});
