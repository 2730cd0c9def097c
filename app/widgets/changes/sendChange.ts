import { failureText, mayBeStored } from '../../core/http/failures';
import { patientSignal } from '../../core/http/sending';
import { thenTell } from '../../core/http/thenTell';
import { isInFront } from '../../core/navigation/frontScreen';
import { closeRoute } from '../../core/navigation/navigation';
import { context } from '../../core/session/context';
import { globalToast } from '../../core/toast';
import type { confirm } from '../dialogs/confirm';
import { notifyLate } from './lateNews';

export type Change = {
  /** Names the record. Until the answer comes it takes no other change, from whichever screen. */
  record: string;
  /** Names what is done with it. Whoever asks for the same again only waits for the answer. */
  act: string;
  /** What it is about, such as the customer's name, for what is told about it elsewhere. */
  about: string;
  /** Asked before it is sent. */
  question?: Parameters<typeof confirm>[0];
  /** Throws if it wasn't done. */
  send: (signal: AbortSignal) => Promise<unknown>;
  /** Without it, a broker who has waited hears nothing: he sees it. */
  doneText?: string;
  /** Has all who show the record load it again, whatever the result: it may have been changed even without an answer. */
  tellOthers?: () => void;
  /** Called once it is done, however late: then he may be about something else. */
  onDone?: (isLate: boolean) => void;
  /** Closes the screen once it is done. */
  closes?: boolean;
  /** Returns the text for a failure. Empty if there is nothing to tell. */
  explain?: (error: unknown) => string;
  /** Shows a broker who still waits why it wasn't done. By default a toast does. */
  tell?: (reason: string, error: unknown) => void;
  /** Refusals after which there is nothing left to decide. They close the screen if he is waiting for them. */
  ends?: (error: unknown) => boolean;
};

/** A change that has been sent. */
export type UnderWay = {
  act: string;
  /** The route key of the screen where the broker has asked for it last. */
  screen: string;
  isWaitedFor: boolean;
  over: Promise<void>;
};

const underWay = new Map<string, UnderWay>();

/** The next broker starts anew. */
const nameOf = (record: string) => `${context.managerSid} ${record}`;

export const findUnderWay = (record: string) => underWay.get(nameOf(record));

/** Sends a change and hears it to its end, wherever the broker is by then. */
export function sendChange(change: Change, screen: string): UnderWay {
  const name = nameOf(change.record);
  const sent: UnderWay = { act: change.act, screen, isWaitedFor: true, over: Promise.resolve() };
  underWay.set(name, sent);
  sent.over = hear(change, sent, () => name === nameOf(change.record)).finally(() => underWay.delete(name));
  return sent;
}

const toast = (reason: string) => globalToast.show(reason);

async function hear(change: Change, sent: UnderWay, isSameSession: () => boolean) {
  const { about, doneText, onDone, closes, ends, explain = failureText, tell = toast } = change;
  const isLate = () => !sent.isWaitedFor || (!!sent.screen && !isInFront(sent.screen));
  const close = () => closeRoute(sent.screen);
  try {
    await thenTell(change.send(patientSignal()), change.tellOthers ?? (() => {}));
  } catch (error) {
    const reason = explain(error);
    if (!reason || !isSameSession()) return;
    if (isLate()) return void notifyLate(error, { reason, about });
    // The record may leave the list. Told only of a failure, he would do the same to the one that takes its place.
    const isInDoubt = !change.explain && mayBeStored(error);
    tell(reason + (isInDoubt ? '（操作可能已经成功）' : ''), error);
    if (ends?.(error)) close();
    return;
  }
  if (!isSameSession()) return;
  // In a list, the next record may have his attention by now.
  const isTooLate = isLate();
  if (isTooLate) globalToast.show(`${about}：${doneText ?? '操作成功'}`);
  else if (doneText) globalToast.show(doneText);
  onDone?.(isTooLate);
  if (closes) close();
}
