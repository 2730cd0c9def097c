import { useRoute } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';

import { failureText, Interrupted, Unanswered } from '../../core/http/failures';
import { notify } from '../dialogs/confirm';
import { allWindowsClosed } from '../dialogs/windows/openWindows';
import { followForms, noteSent } from './drafts/unanswered';

/** Hears the answers to saves for which the broker has stopped waiting. `running` is the try that is under way. */
export function useLateAnswers(running: RefObject<Promise<void> | undefined>) {
  const { key } = useRoute();
  const tries = useRef(0);

  /**
   * The broker was told that the form may have been saved, and may have left it since. So he has to confirm
   * that he has read the reason. If he is just trying again, he reads how that went instead.
   */
  async function tellRefusal(reason: unknown, isLatest: () => boolean) {
    await running.current;
    await allWindowsClosed();
    if (isLatest()) await notify({ title: failureText(reason), content: '刚才的提交没有保存成功。' });
  }

  /**
   * Call it right before a save is sent, and what it returns if the save fails. If a late answer says that it
   * was saved, or if the session ends before, the form still asks before a second try; if it was refused, it
   * needn't.
   */
  return function followSave(canRepeat?: boolean) {
    const own = ++tries.current;
    const isLatest = () => own === tries.current;
    const forms = followForms(key);

    function onRefused(reason: unknown) {
      if (reason instanceof Unanswered || reason instanceof Interrupted) return;
      forms.refused();
      if (!isLatest()) return;
      noteSent(key, false);
      if (!canRepeat) void tellRefusal(reason, isLatest);
    }
    return (error: unknown, sending?: Promise<unknown>) => {
      // It fails after a long silence, and then doesn't read the answer any more.
      const isCertain = Promise.resolve(sending).then(
        () => true,
        () => false,
      );
      if (error instanceof Unanswered)
        void error.late?.then(async () => forms.saved(await isCertain), onRefused);
    };
  };
}
