import { backAt } from '../../../core/navigation/frontScreen';
import { context } from '../../../core/session/context';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { globalToast } from '../../../core/toast';
import { confirm } from '../../dialogs/confirm';
import type { Kept, OpenForm } from './openForm';
import type { Unsaved } from './unsaved';

export type DraftOptions = {
  /** By default that of the form. */
  name?: string;
  /** Keeps what is typed under this key until it is saved, so that leaving needs no question. */
  draft?: DraftKey;
  /** Asked before the draft is taken. */
  offer?: string;
};

/** What earlier versions of the app have stored. */
type Former<Form> = { typed?: Partial<Form>; replaced?: Partial<Form> };

function unsavedIn<Form>(kept: Kept<Form> & Former<Form>): Unsaved<Form> {
  if (kept.to) return { from: kept.from ?? {}, to: kept.to, ...(kept.sent && { sent: kept.sent }) };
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
  const isTouched = () => record.isOther(record.now().record);

  async function open() {
    const kept = await own.draft.open(draft ?? `typed ${name} `);
    if (!isHere) return;
    if (kept && !goesOn) await takeUp(kept, offer ? { title: offer } : undefined);
    if (isHere && !own.isKnown && !isTouched()) await offerLeft();
    if (!isHere) return;
    stop = record.subscribe(write);
    if (isTouched()) write();
  }
  /** Whatever was sent without an answer belongs to another form until he goes on with it. Returns whether he does. */
  async function takeUp(kept: Kept<Form>, question?: Parameters<typeof confirm>[0]) {
    const unsaved = unsavedIn(kept);
    own.unheard.add(unsaved.sent, ...(kept.unheard ?? []));
    if (!record.isNews(unsaved)) {
      // The server has all of it: a save without an answer has arrived.
      if (own.isKnown) own.clear();
      return false;
    }
    if (question) await backAt(own.screen);
    if (question && (!(await confirm(question)) || !isHere)) return false;
    const earlier = kept.isSent === true ? 'perhaps' : kept.isSent;
    Object.assign(saving, { earlier, lost: record.resume(unsaved) });
    if (kept.isPartial) globalToast.show('已恢复上次未保存的内容，证件号码和密码请重新填写');
    else if (!draft && !question) globalToast.show('已恢复上次未保存的内容');
    return true;
  }
  /** He had left a new record while it was being saved, and that has failed. */
  async function offerLeft() {
    const left = await own.draft.findLeft();
    if (!left || !isHere) return;
    const { isSent, about } = left.content;
    const said = `上次提交的${about ? `“${about}”` : '内容'}${isSent ? '没有收到回复' : '没有保存成功'}`;
    const question = { title: `${said}，是否继续填写？`, okText: '继续填写', cancelText: '暂不' };
    if (await takeUp(left.content, question)) left.remove();
  }
  void open();

  return () => {
    isHere = false;
    stop();
    // Without a session the form was closed by its end, otherwise by the broker.
    const isCutOff = !context.managerSid;
    if (saving.sent && !saving.isOver && !isCutOff) {
      // With a draft he wasn't asked before leaving.
      if (!draft) record.show(saving.sent);
      return own.leave();
    }
    if (saving.isOver) own.clear();
    else if (!draft && !isCutOff) own.drop();
    own.draft.close();
  };
}
