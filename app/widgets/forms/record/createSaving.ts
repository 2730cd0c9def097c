import type { createDraft } from './createDraft';
import { createLeft } from './createLeft';
import type { createRecord } from './createRecord';
import { createUnheard } from './createUnheard';
import { editsOf } from './edits';
import type { Kept } from './Kept';
import { layOver } from './layOver';

/** Where the next save goes. */
type Target =
  /** It makes a record. */
  | { is: 'new' }
  /** It changes the record that the form was opened for. */
  | { is: 'stored' }
  /** This form has made a record, and it would make another one. `isFinal`: the office takes nothing more of the first. */
  | { is: 'made'; answer: unknown; isFinal?: boolean }
  /** It changes the record that this form has made. */
  | { is: 'change'; answer: unknown };

/** An earlier save got no answer. `by` is its button. `isAware`: the broker goes on knowing that it may be stored. */
type Doubt<Form> = { by?: string; isAware?: boolean } & (
  | { is: 'lost'; form: Form }
  /** The record turned out to have all of it. */
  | { is: 'arrived' }
);

type Known<Form> = {
  target: Target;
  doubt?: Doubt<Form>;
  /** The form as it is on its way to the office, whatever is in doubt beside it. */
  sent?: Form;
  /** Which button has sent the last one, and what that was about, in words. */
  by?: string;
  about?: string;
  /** An earlier save has made a record; or perhaps: it got no answer. */
  earlier?: 'surely' | 'perhaps';
  /** The record has been loaded since the form was opened. */
  isLoaded?: boolean;
  /** There is nothing to save any more, and the form closes. */
  isOver?: boolean;
};

type Options<Form extends object> = {
  record: ReturnType<typeof createRecord<Form>>;
  draft: ReturnType<typeof createDraft<Form>>;
  /** A stored record, and not a new one. */
  isKnown: boolean;
};

/** `answer` may tell which record that is. */
const madeBy = (target: Target) => (target.is === 'made' || target.is === 'change' ? target : undefined);
const isFinal = (target: Target) => target.is === 'made' && !!target.isFinal;
const lostIn = <Form>(doubt?: Doubt<Form>) => (doubt?.is === 'lost' ? doubt.form : undefined);
const doubtOf = <Form>(lost?: Form) => lost && { is: 'lost' as const, form: lost };

/**
 * Owns what is known of the saves of one form. Everybody may read it. It changes only by the functions that say what has
 * happened, and each of them stores what the form has to know when it is opened again.
 */
export function createSaving<Form extends object>({ record, draft, isKnown }: Options<Form>) {
  const opened: Target = { is: isKnown ? 'stored' : 'new' };
  const known: Known<Form> = { target: opened };
  const left = createLeft<Form>(draft);
  const unheard = createUnheard(record);
  /** What is lost was sent by an earlier form that said the same. */
  let isRecalled = false;
  /** A new record before anything of it was sent. */
  let blank: Form | undefined;

  function know(news: Partial<Known<Form>>) {
    Object.assign(known, news);
    known.earlier = madeBy(known.target) ? 'surely' : known.doubt && 'perhaps';
  }

  /**
   * What is still to be saved of a form, and what became of the rest. That is measured from the record which the form
   * has made, or else from what is on its way.
   */
  function keptOf(form: Form, target = known.target): Kept<Form> | undefined {
    const { sent, doubt, about, earlier = sent && 'perhaps', isOver } = known;
    const lost = lostIn(doubt);
    const made = madeBy(target);
    const stored = made && record.now().stored;
    if (isOver || isFinal(target) || (stored && !record.isOther(stored, form))) return undefined;
    const unsaved = record.unsaved(stored ?? sent ?? lost, { stored: blank, form });
    if (!unsaved) return undefined;
    const change = stored && editsOf(stored, sent ?? lost ?? stored, record.shape);
    return { ...unsaved, isSent: earlier, answer: made?.answer, change, about };
  }
  /** What the next form of this name has to know in any case. */
  const memory = (): Kept<Form> | undefined =>
    unheard.list().length ? { from: {}, to: {}, unheard: unheard.list() } : undefined;
  function content(): Kept<Form> | undefined {
    const unsaved = keptOf(record.now().form);
    return unsaved ? { ...memory(), ...unsaved } : memory();
  }
  function keep(read = content) {
    draft.write(read);
    draft.finish();
  }

  /** A new record may be stored without the broker's knowing. */
  function remember(sent: Form | undefined) {
    if (sent && !isKnown && known.target.is !== 'change')
      unheard.add(record.unsaved(sent, { stored: blank, form: sent })?.sent);
  }
  /** It is known now what has become of this one. Whatever else the form has sent stays in doubt. */
  function settle(form: Form) {
    remember(lostIn(known.doubt));
    unheard.forget(form);
    isRecalled = false;
  }

  /** What is entered next is another record, whatever becomes of this one. `form` is what he leaves behind. */
  function nextBegan(form = known.sent) {
    const { sent, doubt, earlier } = known;
    remember(lostIn(doubt));
    if (sent) {
      const rest = record.isOther(sent, form) ? keptOf(form!, opened) : undefined;
      left.add(sent, { kept: keptOf(form!), rest, earlier });
    }
    isRecalled = false;
    blank = undefined;
    know({ target: opened, doubt: undefined, sent: undefined });
  }

  return Object.assign(known as Readonly<Known<Form>>, {
    /** The form is on its way. If the app is closed now, the broker has to know that. */
    wasSent(form: Form, { by, about }: { by?: string; about?: string }) {
      if (!isKnown) blank ??= record.now().stored;
      // What doesn't change the record that was made is another one.
      know({ sent: form, by, about, target: known.target.is === 'change' ? known.target : opened });
      keep();
    },
    /**
     * `adds`: this has made a new record, which another save wouldn't change. Returns whether the broker is still at
     * that record, and whether he has changed it since. `isFinal`: nobody can use that any more.
     */
    wasStored(form: Form, answer: unknown, { adds, isFinal }: { adds: boolean; isFinal?: boolean }) {
      const behind = left.ended(form, isFinal ? 'final' : 'stored', answer);
      if (behind) return { ...behind, isHere: false };
      settle(form);
      const made = { answer: answer ?? madeBy(known.target)?.answer };
      const next: Target = adds ? { is: 'made', ...made, isFinal } : opened;
      const target: Target = known.target.is === 'change' ? { is: 'change', ...made } : next;
      if (!madeBy(target)) blank = undefined;
      know({ target, doubt: undefined, sent: undefined });
      record.saved(form);
      keep();
      return { hasMore: record.isOther(form), isHere: true };
    },
    gotNoAnswer(form: Form) {
      if (left.ended(form, 'lost')) remember(form);
      else {
        settle(form);
        know({ sent: undefined, doubt: { is: 'lost', form, by: known.by } });
        record.doubt();
      }
      keep();
    },
    wasRefused(form: Form) {
      if (!left.ended(form, 'refused')) know({ sent: undefined });
      keep();
    },
    /** What got no answer has made a record all the same. */
    wasFound(answer: unknown, { isFinal }: { isFinal?: boolean } = {}) {
      const form = lostIn(known.doubt)!;
      settle(form);
      know({ target: { is: 'made', answer, isFinal }, doubt: undefined });
      record.saved(form);
      keep();
    },
    /** From now on the form changes the record that it has made. `newest` is that as it is now, if it was loaded. */
    becameChange(newest?: Form) {
      if (newest) record.renew(newest);
      know({ target: { is: 'change', answer: madeBy(known.target)?.answer } });
    },
    /** Somebody else may have changed the record, and it may have what was lost. */
    wasLoadedAgain(newest: Form) {
      const { lost, hasArrived } = record.renew(newest, lostIn(known.doubt));
      const { by, isAware } = known.doubt ?? {};
      const doubt = hasArrived ? { is: 'arrived' as const } : doubtOf(lost);
      know({ doubt: doubt && { ...doubt, by, isAware }, isLoaded: true });
    },
    nextBegan,
    /** The broker leaves the form. What is on its way may still be refused: then he finds it again. */
    wasLeft() {
      nextBegan(record.now().form);
      keep(memory);
    },
    /** Nothing is left to save or to ask. */
    ended() {
      know({ isOver: true });
      keep();
    },
    /** This was stored when the form was last open. */
    hadKept({ isSent, sent, unheard: earlier = [] }: Kept<Form>) {
      if (!isKnown) unheard.add(isSent && isSent !== 'surely' ? sent : undefined, ...earlier);
    },
    /** He goes on with that. */
    wasTakenUp({ isSent, answer, change, ...unsaved }: Kept<Form>) {
      const sent = record.resume(unsaved);
      const { stored: start, form } = record.now();
      if (isKnown) return know({ doubt: isSent && isSent !== 'surely' ? doubtOf(sent) : undefined });
      blank = start;
      if (isSent === 'surely') {
        const stored = sent ?? start;
        const changed = change && layOver(stored, change, record.shape).form;
        know({ target: { is: 'made', answer }, doubt: doubtOf(changed) });
        record.saved(stored);
      } else if (isSent) know({ doubt: { is: 'lost', form: sent ?? form, isAware: true } });
    },

    /** The office's answer about the record that this form has made. */
    answer: () => madeBy(known.target)?.answer,
    /** The office takes nothing more of that record. */
    isFinal: () => isFinal(known.target),
    /** The form as it was sent without ever getting an answer. */
    lost: () => lostIn(known.doubt),
    /** The new record as the office may have it by now. */
    asSent: () => (madeBy(known.target) ? record.now().stored : (known.sent ?? lostIn(known.doubt))),
    keep: () => keep(),
    content,
    /** Everything is in the record that this form has made: he has taken back what he had changed since. */
    isAllMade: () => !!madeBy(known.target) && !lostIn(known.doubt) && !record.isOther(record.now().stored),
    /** Whether a save of this button got no answer. */
    isInDoubt: (by?: string) => !!known.doubt && known.doubt.by === by,
    /**
     * Right before a save. A form that says the same as an earlier one goes on with that one's save. Any other is the
     * next record, whatever has become of the earlier ones.
     */
    compare(form: Form) {
      if (madeBy(known.target) || (lostIn(known.doubt) && !isRecalled)) return;
      const earlier = unheard.find(form);
      if (!earlier) return isRecalled ? nextBegan() : undefined;
      blank ??= record.now().stored;
      record.show(earlier);
      know({ doubt: { is: 'lost', form: earlier } });
      isRecalled = true;
    },
  });
}
