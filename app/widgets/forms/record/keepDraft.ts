import { isAppClosing } from '../../../core/native/appWindow';
import { backAt } from '../../../core/navigation/frontScreen';
import { context } from '../../../core/session/context';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { globalToast } from '../../../core/toast';
import { confirm } from '../../dialogs/confirm';
import type { Kept } from './Kept';
import type { OpenForm } from './openForm';

export type DraftOptions<Form> = {
  /** By default that of the form. */
  name?: string;
  /** Keeps what is typed under this key until it is saved, so that leaving needs no question. */
  draft?: DraftKey;
  /** Asked before the draft is taken. A function names what he has typed, and stays the same. */
  offer?: string | ((typed: Partial<Form>) => string);
  /** The form is a box beside what he has come to read. It asks him nothing until he `begins` to write there. */
  isBeside?: boolean;
};

/** What earlier versions of the app have stored. */
type Former<Form> = { typed?: Partial<Form>; replaced?: Partial<Form> };

const ofToday = <Form>({ typed, replaced, ...kept }: Kept<Form> & Former<Form>): Kept<Form> => ({
  ...kept,
  from: kept.from ?? replaced ?? {},
  to: kept.to ?? typed ?? (kept as object),
});

/** These never lie on the phone. */
const secrets = '证件号码、密码或钥匙信息';

const ends = {
  surely: '已经保存，但之后的修改尚未保存',
  perhaps: '没有收到回复，可能已经保存',
  not: '没有保存成功',
};

function questionAbout({ isSent, about }: Kept<unknown>) {
  const end = ends[isSent === true ? 'perhaps' : (isSent ?? 'not')];
  const said = `上次提交的内容${about ? `（${about}）` : ''}${end}`;
  // What was refused is offered again the next time.
  const cancelText = isSent ? '放弃' : '暂不';
  return { title: `${said}，是否继续填写？`, okText: '继续填写', cancelText, mustChoose: true };
}

/**
 * Stores what the broker is typing, and gives it back when he opens the form for the same record again. Without `draft`
 * it is there only if the end of the session or of the app has closed the form. `offer` is a question to ask first.
 * Returns the function that closes the draft together with the form.
 */
export function keepDraft<Form extends object>(
  openedForm: OpenForm<Form>,
  { name = openedForm.name, draft, offer, isBeside }: DraftOptions<Form>,
) {
  const { record, saving } = openedForm;
  let stop = () => {};
  let isHere = true;
  /** It was closed during a save, and so still holds everything. */
  const goesOn = !!openedForm.running;

  const write = () => openedForm.draft.write(openedForm.content);
  const isTouched = () => record.isOther(record.now().stored);

  async function open() {
    const stored = await openedForm.draft.open(draft ?? `typed ${name} `);
    if (!isHere) return;
    if (stored && !goesOn) await takeUpStored(ofToday(stored));
    if (isBeside) void openedForm.begun.then(offerLeft);
    else await offerLeft();
    if (!isHere) return;
    stop = record.subscribe(write);
    if (isTouched()) write();
  }
  async function takeUpStored(kept: Kept<Form>) {
    const title = typeof offer === 'function' ? offer(kept.to) : offer;
    const question = title ? { title, mustChoose: true } : undefined;
    if (!kept.isSent || openedForm.isKnown) return void (await takeUp(kept, question));
    // The office may have that new record, and he would type the next one over it. So it only is offered, like one that
    // he has left behind.
    openedForm.draft.setAside(kept)(kept);
    saving.hadKept(kept);
    saving.keep();
  }
  /** Whatever was sent without an answer belongs to another form until he goes on with it. Returns whether he does. */
  async function takeUp(kept: Kept<Form>, question?: Parameters<typeof confirm>[0]) {
    saving.hadKept(kept);
    if (!record.isNews(kept)) {
      // The server has all of it: a save without an answer has arrived. Or all of it was secret.
      if (kept.isPartial && !kept.sent) globalToast.show(`上次填写的${secrets}没有保留，请重新填写`);
      saving.keep();
      return false;
    }
    if (question) await backAt(openedForm.screen);
    if (question && (!(await confirm({ ...question, isSudden: true })) || !isHere)) return false;
    saving.wasTakenUp(kept);
    if (kept.isPartial) globalToast.show(`已恢复上次未保存的内容，${secrets}请重新填写`);
    else if (!draft && !question) globalToast.show('已恢复上次未保存的内容');
    return true;
  }
  /** He had left a new record while it was being saved, and it isn't known to be stored as he last saw it. */
  async function offerLeft() {
    const left = isHere && !isTouched() && (await openedForm.draft.findLeft());
    if (!left || !isHere) return;
    const { isSent } = left.content;
    const isTaken = await takeUp(left.content, questionAbout(left.content));
    if (!isTaken && (!isSent || !isHere)) return;
    // What may be stored is offered once. That it was sent stays known.
    saving.keep();
    left.remove();
  }
  openedForm.restored = open();

  return () => {
    isHere = false;
    stop();
    // What hasn't been sent yet ends with the form.
    if (openedForm.running) openedForm.running.next = undefined;
    // Without a session the form was closed by its end, otherwise by the broker, unless the whole app goes.
    const isCutOff = !context.managerSid;
    const isLeft = !isCutOff && !isAppClosing();
    if (saving.sent && !saving.isOver && !isCutOff) {
      // With a draft he wasn't asked before leaving.
      if (!draft && isLeft) record.show(saving.sent);
      return openedForm.leave();
    }
    if (!draft && isLeft) saving.wasLeft();
    openedForm.draft.close();
  };
}
