import { listen } from '../../../core/events';
import { createFormFiles } from '../../uploads/formFiles';
import { createDraft } from './createDraft';
import { createRecord } from './createRecord';
import { createSaving } from './createSaving';
import type { Shape } from './edits';

export type Load<Form> = (signal: AbortSignal, stored: Form, isRepeated: boolean) => Promise<Form>;

export type Beginning<Form> = {
  /** The route key of its screen, or of its first step. */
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
export function shareWithSteps<Form extends object>(openedForm: OpenForm<Form>) {
  inSteps.set(openedForm.screen, openedForm);
  return () => void inSteps.delete(openedForm.screen);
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

/** What `useSave` is doing right now, from the tap to the last answer. */
export type Running = {
  end: Promise<void>;
  /** Which button has begun it, if the form has several. */
  by?: string;
  /** Something is on its way to the office. */
  isSent?: boolean;
  /** That got no answer. */
  isUnheard?: boolean;
  /**
   * The broker has tapped again since, and this is to be sent next, unless he takes it back or leaves. `isSame`: it
   * changes the same record, so that he only hears how the next save ends.
   */
  next?: { isSame: boolean };
};

function newForm<Form extends object>({ screen, name, isKnown = false, start, shape }: Beginning<Form>) {
  const record = createRecord(typeof start === 'function' ? start() : start, shape);
  const draft = createDraft({ shape, isKnown });
  const saving = createSaving({ record, draft, isKnown });
  let load: Load<Form> | undefined;
  let title = '';
  let lastStep = '';

  /** The next record begins blank, also if the same dialog opens for it. */
  function leaveNew() {
    saving.wasLeft();
    draft.close();
    draft.giveUp();
    record.reset();
  }

  let begin: () => void;
  const begun = new Promise<void>((resolve) => (begin = resolve));

  const openedForm = {
    screen,
    name,
    title: () => title,
    /** Takes the title of its page, for what is told about it elsewhere. */
    isCalled(next: string) {
      // Without the number of its step.
      title = next.replace(/\(\d\/\d\)$/, '');
    },
    /** The route key of the step that was opened last, which may have been closed since. */
    lastStep: () => lastStep,
    hasStep(next: string) {
      lastStep = next;
    },
    isKnown,
    record,
    draft,
    saving,
    running: undefined as Running | undefined,
    /** Ends once what was typed earlier has come back. */
    restored: undefined as Promise<void> | undefined,
    files: createFormFiles(),
    load: () => load,
    loadWith(next: typeof load) {
      load = next;
    },
    content: saving.content,
    /** For a box beside what he has come to read: he begins to write there. */
    begins: () => begin(),
    begun,
    /** Whether something would be lost if the form closed now. What has been sent is heard to its end. */
    holdsMore: () => !saving.isOver && record.isOther(saving.sent ?? record.now().stored),
    /** Leaves nothing to save or to ask. For a form that closes because its record has come to an end elsewhere. */
    end: saving.ended,
    /** The form closes while it is being saved. If the office refuses that, he finds it again. */
    leave() {
      if (!isKnown) return leaveNew();
      draft.close();
      underWay.set(name, openedForm);
      void openedForm.running?.end.then(() => {
        if (underWay.get(name) === openedForm) underWay.delete(name);
      });
    },
  };
  return openedForm;
}

export type OpenForm<Form extends object> = ReturnType<typeof newForm<Form>>;
/** For what only needs to know that it stands in some form. */
export type AnyOpenForm = Pick<OpenForm<object>, 'name' | 'files' | 'isCalled'>;
