import { listen } from '../../../core/events';
import { isSecret } from '../../../core/secrets';
import { createFormFiles } from '../../uploads/formFiles';
import { createDraft } from './createDraft';
import { createRecord } from './createRecord';
import type { Edits, Shape } from './edits';
import { createUnheard } from './unheard';
import type { Unsaved } from './unsaved';

/** The save that is under way, and what is known of earlier ones. */
type Saving<Form> = {
  running?: Promise<void>;
  /** Which button has begun it, if the form has several. */
  by?: string;
  /** What it is about, in words. */
  about?: string;
  /** The form as it was sent, until the answer comes. */
  sent?: Form;
  /** The form as it was sent without ever getting an answer, and by which button. */
  lost?: Form;
  lostBy?: string;
  /** The record turned out to have all of that. */
  hasArrived?: boolean;
  /** The broker has changed the form and tapped again since. He hears how the next save ends. */
  isOvertaken?: boolean;
  /** An earlier save has been stored; or perhaps: it got no answer. */
  earlier?: 'surely' | 'perhaps';
  /** When it was saved and emptied for the next entry. */
  emptiedAt?: number;
  /** There is nothing to save any more, and the form closes. */
  isOver?: boolean;
};

export type Load<Form> = (signal: AbortSignal, stored: Form, isRepeated: boolean) => Promise<Form>;

/** What a form stores on the phone. */
export type Kept<Form> = Unsaved<Form> & {
  /** It was sent before: "perhaps" and, in older drafts, true mean that no answer came. */
  isSent?: Saving<Form>['earlier'] | true;
  /** What forms of this name have sent before without ever getting an answer. */
  unheard?: readonly Edits<Form>[];
  /** A password or the like was left out. */
  isPartial?: boolean;
  /** What was sent, in words. */
  about?: string;
};

export type Beginning<Form> = {
  /** The route key of its screen. */
  screen: string;
  /** Names what the form is for and about. */
  name: string;
  /** A stored record, and not a new one. */
  isKnown?: boolean;
  start: Form | (() => Form);
  shape: Shape<Form>;
};

/** Closed forms of stored records whose save is still under way, by their names. */
const underWay = new Map<string, unknown>();
// The next broker must not see them.
listen('sessionEnded', () => underWay.clear());

/** Open forms whose further steps are screens of their own, by the screen of the first one. */
const inSteps = new Map<string, unknown>();

/** Lets the further steps find the form. Returns the function that ends that. */
export function shareWithSteps<Form extends object>(own: OpenForm<Form>) {
  inSteps.set(own.screen, own);
  return () => void inSteps.delete(own.screen);
}
export const formBegunAt = <Form extends object>(firstStep: string) =>
  inSteps.get(firstStep) as OpenForm<Form> | undefined;

/**
 * All that belongs to one open form. Its saves, its upload grids and the question before leaving share it. Whoever opens
 * a stored record again while its save is under way goes on with the same form. A new record is the next one.
 */
export function openForm<Form extends object>(beginning: Beginning<Form>): OpenForm<Form> {
  const { name, screen } = beginning;
  const left = underWay.get(name) as OpenForm<Form> | undefined;
  underWay.delete(name);
  return left ? Object.assign(left, { screen }) : newForm(beginning);
}

function newForm<Form extends object>({ screen, name, isKnown, start, shape }: Beginning<Form>) {
  const record = createRecord(typeof start === 'function' ? start() : start, shape);
  const draft = createDraft<Kept<Form>>();
  const saving: Saving<Form> = {};
  const unheard = createUnheard({ record, saving, isKnown });
  let load: Load<Form> | undefined;
  let title = '';
  /** The broker has gone on to the next record while this one is being saved. */
  let isSetAside = false;

  /** What the next form of this name has to know. */
  const memory = (): Kept<Form> | undefined =>
    unheard.list().length && !isSetAside ? { from: {}, to: {}, unheard: unheard.list() } : undefined;

  function content(): Kept<Form> | undefined {
    const unsaved = record.unsaved(saving.sent ?? saving.lost);
    if (!unsaved) return memory();
    const isSent = saving.sent ? 'perhaps' : saving.earlier;
    const isPartial = Object.keys({ ...unsaved.to, ...unsaved.sent?.to }).some(isSecret);
    return {
      ...memory(),
      ...unsaved,
      ...(isSent && { isSent }),
      ...(isPartial && { isPartial }),
      ...(saving.about && { about: saving.about }),
    };
  }
  function keepAtOnce(read: typeof content) {
    draft.write(read);
    draft.finish();
  }

  const own = {
    screen,
    name,
    title: () => title,
    /** Takes the title of its page, for what is told about it elsewhere. */
    isCalled(next: string) {
      title = next;
    },
    isKnown: !!isKnown,
    record,
    draft,
    saving,
    files: createFormFiles(),
    load: () => load,
    loadWith(next: typeof load) {
      load = next;
    },
    content,
    unheard,
    /** Stores at once what is still to be saved. */
    keep: () => keepAtOnce(content),
    /** Whether something would be lost if the form closed now. What has been sent is heard to its end. */
    holdsMore: () => !saving.isOver && record.isOther(saving.sent ?? record.now().record),
    /** Leaves nothing to save or to ask. For a form that closes because its record has come to an end elsewhere. */
    end() {
      saving.isOver = true;
      keepAtOnce(memory);
    },
    /** Nothing of the form is left to save. */
    clear: () => keepAtOnce(memory),
    /** The broker leaves the form and its input behind. */
    drop() {
      unheard.goOn();
      keepAtOnce(memory);
    },
    /** The form closes while it is being saved. If the office refuses that, he finds it again. */
    leave() {
      if (isKnown) {
        keepAtOnce(content);
        draft.close();
        underWay.set(name, own);
      } else {
        unheard.remember();
        keepAtOnce(memory);
        isSetAside = true;
        draft.setAside(content);
      }
      void saving.running?.then(() => {
        if (underWay.get(name) === own) underWay.delete(name);
        if (!isKnown) draft.close();
      });
    },
  };
  return own;
}

export type OpenForm<Form extends object> = ReturnType<typeof newForm<Form>>;
/** For what only needs to know that it stands in some form. */
export type AnyOpenForm = Pick<OpenForm<object>, 'name' | 'files' | 'isCalled'>;
