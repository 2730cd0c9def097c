import { mayBeStored } from '../../core/http/failures';
import { context } from '../../core/session/context';
import { globalToast } from '../../core/toast';
import { notify } from '../dialogs/confirm';
import { allWindowsClosed } from '../dialogs/windows/openWindows';

/**
 * For a broker who stops waiting for what has been sent: it is heard to its end. `isNextTaken`: he has taken back what
 * was to be sent after it.
 */
export const tellStillSending = ({ isNextTaken = false } = {}) =>
  globalToast.show(isNextTaken ? '之前的内容仍在提交，这次的内容尚未提交' : '仍在提交，有结果会告诉您');

/** For a broker who wants something else of the same record meanwhile. */
export const tellOtherSending = () => globalToast.show('上一项操作仍在提交，请完成后再试');

/**
 * Tells a broker who no longer waits why something has failed. By now he may be anywhere, so he has to confirm that he
 * has read it. `about` says what was sent, unless he is still there.
 */
export async function notifyLate(error: unknown, { reason, about }: { reason: string; about?: string }) {
  const { managerSid } = context;
  await allWindowsClosed();
  // It isn't for the next broker.
  if (context.managerSid !== managerSid) return;
  // That it is still being sent would cover the notice, and isn't so any more.
  globalToast.close();
  const ending = mayBeStored(error) ? '刚才的提交没有收到回复，请核对。' : '刚才的提交没有成功。';
  await notify({ title: reason, content: about ? `${about}：${ending}` : ending });
}
