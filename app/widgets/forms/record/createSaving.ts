import { isSecret } from '../../../core/secrets';
import type { createDraft } from './createDraft';
import type { createRecord } from './createRecord';
import { createUnheard } from './createUnheard';
import type { Edits } from './edits';
import type { Unsaved } from './unsaved';

type Known<Form> = {
  /** The form as it is on its way to the office, which button has sent it, and what it is about, in words. */
  sent?: Form;
  by?: string;
  about?: string;
  /** The form as it was sent without ever getting an answer, and by which button. */
  lost?: Form;
  lostBy?: string;
  /** The record turned out to have all of that. */
  hasArrived?: boolean;
  /**
   * The new record that this form has made, as it is stored. The broker may have changed the form since. `answer` is the
   * office's, which may tell which record it is.
   */
  made?: { form: Form; answer?: unknown };
  /** The next saves change that record. */
  isChange?: boolean;
  /** An earlier save has made a record; or perhaps: it got no answer. */
  earlier?: 'surely' | 'perhaps';
  /** There is nothing to save any more, and the form closes. */
  isOver?: boolean;
};

/** What a form stores on the phone. */
export type Kept<Form> = Unsaved<Form> & {
  /** It was sent before: "perhaps" and, in older drafts, true mean that no answer came. */
  isSent?: Known<Form>['earlier'] | true;
  answer?: unknown;
  /** What forms of this name have sent before without ever getting an answer. */
  unheard?: readonly Edits<Form>[];
  /** A password or the like was left out. */
  isPartial?: boolean;
  /** What was sent, in words. */
  about?: string;
};

type Options<Form extends object> = {
  record: ReturnType<typeof createRecord<Form>>;
  draft: ReturnType<typeof createDraft<Kept<Form>>>;
  /** A stored record, and not a new one. */
  isKnown?: boolean;
};

/**
 * Owns what is known of the saves of one form. Everybody may read it; it changes only by the functions, which say what
 * has happened and store what the form has to know when it is opened again.
 */
export function createSaving<Form extends object>({ record, draft, isKnown }: Options<Form>) {
  const known: Known<Form> = {};
  const unheard = createUnheard(record);
  /** `lost` was sent by an earlier form that said the same. */
  let isRecalled = false;
  /** The new record before anything of it was sent. */
  let blank: Form | undefined;
  /** What was on its way when the broker went on to the next record. Each is told how that has ended. */
  const left = new Map<Form, (end: 'stored' | 'lost' | 'refused', answer?: unknown) => void>();

  function know(news: Partial<Known<Form>>) {
    Object.assign(known, news);
    const { made, lost, hasArrived } = known;
    known.earlier = made ? 'surely' : lost || hasArrived ? 'perhaps' : undefined;
  }

  /** What is still to be saved of a form, and what became of the rest. */
  function unsavedIn(form: Form): Kept<Form> | undefined {
    const { made, sent, lost, about, earlier = sent && 'perhaps', isOver } = known;
    if (isOver || (made && !record.isOther(made.form, form))) return undefined;
    const unsaved = record.unsaved(made?.form ?? sent ?? lost, { record: blank, form });
    return (
      unsaved && {
        ...unsaved,
        ...(earlier && { isSent: earlier }),
        ...(made && { answer: made.answer }),
        ...(Object.keys({ ...unsaved.to, ...unsaved.sent?.to }).some(isSecret) && { isPartial: true }),
        ...(about && { about }),
      }
    );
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

  /** One of many new records may be stored without the broker's knowing. */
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
  function endLeft(form: Form, end: 'stored' | 'lost' | 'refused', answer?: unknown) {
    const tell = left.get(form);
    left.delete(form);
    tell?.(end, answer);
    return !!tell;
  }

  /** What is entered next is another record, whatever becomes of this one. `form` is what he leaves behind. */
  function nextBegan(form = known.sent) {
    const { sent, lost, earlier } = known;
    remember(lost);
    const kept = sent && unsavedIn(form!);
    if (kept) {
      const hasMore = record.isOther(sent, form);
      const leave = draft.setAside(kept);
      left.set(sent, (end, answer = kept.answer) => {
        if (end === 'stored') leave(hasMore ? { ...kept, isSent: 'surely', answer } : undefined);
        else leave(end === 'lost' ? kept : { ...kept, isSent: earlier });
      });
    }
    isRecalled = false;
    blank = undefined;
    const nothing = { sent: undefined, lost: undefined, hasArrived: undefined, made: undefined };
    know({ ...nothing, isChange: undefined });
  }
  const happened = {
    /** The form is on its way. If the app is closed now, the broker has to know that. */
    wasSent(form: Form, { by, about }: { by?: string; about?: string }) {
      if (!isKnown) blank ??= record.now().record;
      know({ sent: form, by, about });
      keep();
    },
    /** Returns whether the broker is still at that record, and whether he has changed it since. */
    wasStored(form: Form, answer: unknown, { adds }: { adds: boolean }) {
      const hasMore = record.isOther(form);
      if (endLeft(form, 'stored', answer)) return { isHere: false, hasMore: false };
      settle(form);
      const made = adds || known.isChange ? { form, answer: answer ?? known.made?.answer } : undefined;
      if (!made) blank = undefined;
      know({ sent: undefined, lost: undefined, hasArrived: undefined, made });
      record.saved(form);
      keep();
      return { isHere: true, hasMore };
    },
    gotNoAnswer(form: Form) {
      if (endLeft(form, 'lost')) remember(form);
      else {
        settle(form);
        const made = known.isChange ? known.made : undefined;
        know({ sent: undefined, lost: form, lostBy: known.by, hasArrived: undefined, made });
        record.doubt();
      }
      keep();
    },
    wasRefused(form: Form) {
      if (!endLeft(form, 'refused')) know({ sent: undefined });
      keep();
    },
    /** What got no answer has made a record all the same. */
    wasFound(answer: unknown) {
      const form = known.lost!;
      know({ made: { form, answer }, lost: undefined, hasArrived: undefined });
      record.saved(form);
      keep();
    },
    /** The form can change the record that it has made. */
    becameChange: () => know({ isChange: true }),
    /** Somebody else may have changed the record, and it may have what was lost. */
    wasLoadedAgain: (newest: Form) => know(record.renew(newest, known.lost)),
    nextBegan,
    /** The broker leaves the form behind. What is on its way may still be refused: then he finds it again. */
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
    /** He goes on with what the form has stored. */
    wasTakenUp({ isSent, answer, ...unsaved }: Kept<Form>) {
      const sent = record.resume(unsaved);
      const { record: start, form } = record.now();
      if (!isKnown) blank = start;
      if (isSent === 'surely') {
        know({ made: { form: sent ?? start, answer } });
        record.saved(sent ?? start);
      } else if (isSent) know({ lost: sent ?? (isKnown ? undefined : form) });
    },
  };

  return Object.assign(known as Readonly<Known<Form>>, happened, {
    keep: () => keep(),
    content,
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
      know({ lost: earlier, lostBy: undefined });
      isRecalled = true;
    },
  });
}
