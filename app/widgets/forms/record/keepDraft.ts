import { context } from '../../../core/session/context';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { globalToast } from '../../../core/toast';
import { confirm } from '../../dialogs/confirm';
import type { Edits } from './edits';
import type { Kept, OpenForm } from './openForm';

export type DraftOptions = {
  /** By default that of the form. */
  name?: string;
  /** Keeps what is typed under this name until it is saved, so that leaving needs no question. */
  draft?: DraftKey;
  /** Asked before the draft is taken. */
  offer?: string;
};

/** What earlier versions of the app have stored. */
type Former<Form> = { typed?: Partial<Form>; replaced?: Partial<Form> };

function editsIn<Form>(kept: Kept<Form> & Former<Form>): Edits<Form> {
  if (kept.to) return { from: kept.from ?? {}, to: kept.to };
  return { from: kept.replaced ?? {}, to: kept.typed ?? (kept as object) };
}

/**
 * Stores what the broker is typing, and gives it back when he opens the form for the same record again. Without `draft`
 * it is there only if the end of the session or of the app has closed the form. `offer` is a question to ask first.
 * Returns the function that closes the draft together with the form.
 */
export function keepDraft<Form extends object>(
  own: OpenForm<Form>,
  { name = own.name, draft, offer }: DraftOptions,
) {
  const { record, saving } = own;
  let stop = () => {};
  let isHere = true;
  /** It was closed during a save, and so still holds everything. */
  const goesOn = !!saving.running;

  const write = () => own.draft.write(own.content);

  async function open() {
    const kept = await own.draft.open(draft ?? `typed ${name} `);
    if (!isHere) return;
    if (kept && !goesOn) await resume(kept);
    if (!isHere) return;
    stop = record.subscribe(write);
    if (record.isOther(record.now().record)) write();
  }
  async function resume(kept: Kept<Form>) {
    const edits = editsIn(kept);
    if (kept.isPartial) globalToast.show('已恢复上次未保存的内容，证件号码和密码请重新填写');
    // The server has all of it: a save without an answer has arrived.
    if (!record.isNews(edits)) return own.draft.remove();
    if (offer && !(await confirm({ title: offer }))) return;
    if (kept.isSent) saving.earlier = kept.isSent === true ? 'perhaps' : kept.isSent;
    record.resume(edits);
    if (!draft && !kept.isPartial) globalToast.show('已恢复上次未保存的内容');
  }
  void open();

  return () => {
    isHere = false;
    stop();
    const { sent } = saving;
    // Without a session the form was closed by its end, otherwise by the broker.
    const isCutOff = !context.managerSid;
    if (saving.isOver) own.draft.remove();
    // If it is refused, he finds it again.
    else if (sent && !draft && !isCutOff) own.keep(sent);
    else if (!draft && !isCutOff) own.draft.remove();
    own.draft.close();
    if (sent && !isCutOff) own.leave(draft ? record.now().form : sent);
  };
}
