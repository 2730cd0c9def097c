import { listen } from '../../../core/events';
import { isSecret } from '../../../core/secrets';
import { createFormFiles } from '../../uploads/formFiles';
import { createDraft } from './createDraft';
import { createRecord } from './createRecord';
import type { Edits, Shape } from './edits';

/** The save that is under way, and what is known of earlier ones. */
type Saving<Form> = {
  running?: Promise<void>;
  /** Which button has begun it, if the form has several. */
  by?: string;
  /** The form as it was sent, until the answer comes. */
  sent?: Form;
  /** The form as it was sent last without getting an answer. */
  lost?: Form;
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
export type Kept<Form> = Edits<Form> & {
  /** It was sent before: "perhaps" and, in older drafts, true mean that no answer came. */
  isSent?: Saving<Form>['earlier'] | true;
  /** A password or the like was left out. */
  isPartial?: boolean;
};

type Beginning<Form> = {
  /** The route key of its screen. */
  screen: string;
  /** Names the record, and what the form is for. */
  name: string;
  start: Form | (() => Form);
  shape: Shape<Form>;
};

/** Closed forms whose save is still under way, by their names. */
const underWay = new Map<string, unknown>();
// The next broker must not see them.
listen('sessionEnded', () => underWay.clear());

/**
 * All that belongs to one open form. Its saves, its upload grids and the question before leaving share it. Whoever opens
 * a form again while its save is under way goes on with the same one.
 */
export function openForm<Form extends object>(beginning: Beginning<Form>): OpenForm<Form> {
  const { name, screen } = beginning;
  const left = underWay.get(name) as OpenForm<Form> | undefined;
  underWay.delete(name);
  return left ? Object.assign(left, { screen }) : newForm(beginning);
}

function newForm<Form extends object>({ screen, name, start, shape }: Beginning<Form>) {
  const record = createRecord(typeof start === 'function' ? start() : start, shape);
  const draft = createDraft<Kept<Form>>();
  const saving: Saving<Form> = {};
  let load: Load<Form> | undefined;

  function content(form?: Form): Kept<Form> | undefined {
    const edits = record.edits(form);
    if (!edits) return undefined;
    const isSent = saving.sent ? 'perhaps' : saving.earlier;
    const isPartial = Object.keys(edits.to).some(isSecret);
    return { ...edits, ...(isSent && { isSent }), ...(isPartial && { isPartial }) };
  }

  const own = {
    screen,
    name,
    record,
    draft,
    saving,
    files: createFormFiles(),
    load: () => load,
    loadWith(next: typeof load) {
      load = next;
    },
    content,
    /** Stores at once what is still to be saved. */
    keep(form?: Form) {
      draft.write(() => content(form));
      draft.finish();
    },
    /** Whether something would be lost if the form closed now. What has been sent is heard to its end. */
    holdsMore: () => !saving.isOver && record.isOther(saving.sent ?? record.now().record),
    /** Leaves nothing to save or to ask. For a form that closes because its record has come to an end elsewhere. */
    end() {
      saving.isOver = true;
      draft.remove();
    },
    /** The form closes while this is being saved. */
    leave(sent: Form) {
      record.returnTo(sent);
      if (name) underWay.set(name, own);
      void saving.running?.then(() => underWay.get(name) === own && underWay.delete(name));
    },
  };
  return own;
}

export type OpenForm<Form extends object> = ReturnType<typeof newForm<Form>>;
/** For what only needs to know that it stands in some form. */
export type AnyOpenForm = Pick<OpenForm<object>, 'name' | 'files'>;
