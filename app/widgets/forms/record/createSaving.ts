import type { createDraft } from './createDraft';
import { createLeft } from './createLeft';
import type { createRecord } from './createRecord';
import { createUnheard } from './createUnheard';
import { editsOf } from './edits';
import type { Kept } from './Kept';
import { layOver } from './layOver';

type Known<Form> = {
  /** The form as it is on its way to the office, which button has sent it, and what it is about, in words. */
  sent?: Form;
  by?: string;
  about?: string;
  /** The form as it was sent without ever getting an answer, and by which button. */
  lost?: Form;
  lostBy?: string;
  /** He goes on with it knowing that it may be stored. */
  isAware?: boolean;
  /** The record turned out to have all of that. */
  hasArrived?: boolean;
  /** This form has made a new record. The broker may have changed the form since. `answer` may tell which one it is. */
  made?: { answer?: unknown };
  /** The office takes nothing more of that record. */
  isFinal?: boolean;
  /** The next saves change that record. */
  isChange?: boolean;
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

/**
 * Owns what is known of the saves of one form. Everybody may read it. It changes only by the functions that say what has
 * happened, and each of them stores what the form has to know when it is opened again.
 */
export function createSaving<Form extends object>({ record, draft, isKnown }: Options<Form>) {
  const known: Known<Form> = {};
  const left = createLeft<Form>(draft);
  const unheard = createUnheard(record);
  /** `lost` was sent by an earlier form that said the same. */
  let isRecalled = false;
  /** A new record before anything of it was sent. */
  let blank: Form | undefined;

  function know(news: Partial<Known<Form>>) {
    Object.assign(known, news);
    const { made, lost, hasArrived } = known;
    known.earlier = made ? 'surely' : lost || hasArrived ? 'perhaps' : undefined;
  }

  /**
   * What is still to be saved of a form, and what became of the rest. Without `made` it is measured from what is on its
   * way, also if that changes a record that the form has made.
   */
  function unsavedIn(form: Form, { made } = known): Kept<Form> | undefined {
    const { sent, lost, about, earlier = sent && 'perhaps', isOver, isFinal } = known;
    const stored = made && record.now().record;
    if (isOver || isFinal || (stored && !record.isOther(stored, form))) return undefined;
    const unsaved = record.unsaved(stored ?? sent ?? lost, { record: blank, form });
    if (!unsaved) return undefined;
    const change = stored && editsOf(stored, sent ?? lost ?? stored, record.shape);
    return { ...unsaved, isSent: earlier, answer: made?.answer, change, about };
  }
  /** What the next form of this name has to know in any case. */
  const memory = (): Kept<Form> | undefined =>
    unheard.list().length ? { from: {}, to: {}, unheard: unheard.list() } : undefined;
  function content(): Kept<Form> | undefined {
    const unsaved = unsavedIn(record.now().form);
    return unsaved ? { ...memory(), ...unsaved } : memory();
  }
  function keep(read = content) {
    draft.write(read);
    draft.finish();
  }

  /** A new record may be stored without the broker's knowing. */
  function remember(sent: Form | undefined) {
    if (sent && !isKnown && !known.isChange)
      unheard.add(record.unsaved(sent, { record: blank, form: sent })?.sent);
  }
  /** It is known now what has become of this one. Whatever else the form has sent stays in doubt. */
  function settle(form: Form) {
    remember(known.lost);
    unheard.forget(form);
    isRecalled = false;
  }

  /** What is entered next is another record, whatever becomes of this one. `form` is what he leaves behind. */
  function nextBegan(form = known.sent) {
    const { sent, lost, earlier } = known;
    remember(lost);
    if (sent) {
      const rest = record.isOther(sent, form) ? unsavedIn(form!, {}) : undefined;
      left.add(sent, { kept: unsavedIn(form!), rest, earlier });
    }
    isRecalled = false;
    blank = undefined;
    know({ sent: undefined, lost: undefined, hasArrived: undefined });
    know({ made: undefined, isFinal: undefined, isChange: undefined });
  }

  return Object.assign(known as Readonly<Known<Form>>, {
    /** The form is on its way. If the app is closed now, the broker has to know that. */
    wasSent(form: Form, { by, about }: { by?: string; about?: string }) {
      if (!isKnown) blank ??= record.now().record;
      // What doesn't change the record that was made is another one.
      know({ sent: form, by, about, made: known.isChange ? known.made : undefined });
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
      const made = adds || known.isChange ? { answer: answer ?? known.made?.answer } : undefined;
      if (!made) blank = undefined;
      know({ sent: undefined, lost: undefined, hasArrived: undefined, made, isFinal });
      record.saved(form);
      keep();
      return { hasMore: record.isOther(form), isHere: true };
    },
    gotNoAnswer(form: Form) {
      if (left.ended(form, 'lost')) remember(form);
      else {
        settle(form);
        know({ sent: undefined, lost: form, lostBy: known.by, isAware: false, hasArrived: undefined });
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
      const form = known.lost!;
      settle(form);
      know({ made: { answer }, lost: undefined, hasArrived: undefined, isFinal });
      record.saved(form);
      keep();
    },
    /** From now on the form changes the record that it has made. `newest` is that as it is now, if it was loaded. */
    becameChange(newest?: Form) {
      if (newest) record.renew(newest);
      know({ isChange: true });
    },
    /** Somebody else may have changed the record, and it may have what was lost. */
    wasLoadedAgain: (newest: Form) => know({ ...record.renew(newest, known.lost), isLoaded: true }),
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
      const { record: start, form } = record.now();
      if (isKnown) return know({ lost: isSent && isSent !== 'surely' ? sent : undefined });
      blank = start;
      if (isSent === 'surely') {
        const stored = sent ?? start;
        know({ made: { answer }, lost: change ? layOver(stored, change, record.shape).form : undefined });
        record.saved(stored);
      } else if (isSent) know({ lost: sent ?? form, isAware: true });
    },

    /** The new record as the office may have it by now. */
    asSent: () => (known.made ? record.now().record : (known.sent ?? known.lost)),
    keep: () => keep(),
    content,
    /** Everything is in the record that this form has made: he has taken back what he had changed since. */
    isAllMade: () => !!known.made && !known.lost && !record.isOther(record.now().record),
    /** Whether a save of this button got no answer. */
    isInDoubt: (by?: string) => !!(known.lost || known.hasArrived) && known.lostBy === by,
    /**
     * Right before a save. A form that says the same as an earlier one goes on with that one's save. Any other is the
     * next record, whatever has become of the earlier ones.
     */
    compare(form: Form) {
      if (known.made || (known.lost && !isRecalled)) return;
      const earlier = unheard.find(form);
      if (!earlier) return isRecalled ? nextBegan() : undefined;
      blank ??= record.now().record;
      record.show(earlier);
      know({ lost: earlier, lostBy: undefined, isAware: false });
      isRecalled = true;
    },
  });
}
