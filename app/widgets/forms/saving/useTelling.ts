import { NavigationRouteContext } from '@react-navigation/native';
import { type RefObject, use, useLayoutEffect, useRef } from 'react';

import { failureText } from '../../../core/http/failures';
import { isInFront, isStillOpen } from '../../../core/navigation/frontScreen';
import { globalToast } from '../../../core/toast';
import { notifyLate, tellStillSending } from '../../changes/lateNews';
import { notify } from '../../dialogs/confirm';
import { allWindowsClosed } from '../../dialogs/windows/openWindows';
import type { OpenForm } from '../record/openForm';
import type { SaveOptions } from './SaveOptions';

const DONE = '保存成功';
const NOT_ALL = '刚才的内容已经保存，之后的修改尚未保存，请再次提交';
const NO_MORE = '刚才的内容已经提交，不能再修改';
const PERHAPS = '（内容可能已经保存）';

/** Tells the broker how a save has ended. By then he may have stopped waiting, or be somewhere else. */
export function useTelling<Form extends object, Answer, Asked>(
  openedForm: OpenForm<Form>,
  latest: RefObject<SaveOptions<Form, Answer, Asked>>,
) {
  // Not always that of the form: each of its steps may be a screen of its own.
  const opened = use(NavigationRouteContext)?.key ?? '';
  useLayoutEffect(() => openedForm.hasStep(opened), [openedForm, opened]);
  useLayoutEffect(() => {
    const { title } = latest.current;
    if (title) openedForm.isCalled(title);
  });
  /** The broker may have left the form during a save and opened it again. */
  const here = () => [opened, openedForm.lastStep()].find(isStillOpen) ?? openedForm.screen;
  const isWaitedFor = useRef(true);
  const isAway = () => !!opened && !isInFront(here());
  const isLate = () => !isWaitedFor.current || isAway();

  /**
   * Elsewhere he has to read what it is about: the same form may be open for another record. So may a dialog or a box by
   * now, on the same screen.
   */
  function nameForLate() {
    if (!isAway() && !(isLate() && latest.current.title)) return '';
    // He may have emptied the form since.
    const about = openedForm.saving.about ?? latest.current.about?.(openedForm.record.now().form);
    return `${openedForm.title()}${about ? `（${about}）` : ''}`;
  }
  const named = (text: string) => [nameForLate(), text].filter(Boolean).join('：');
  const tell = (text: string) => (latest.current.tell ?? globalToast.show)(text);
  /** For a broker who has typed something since the last save. */
  const tellRest = () => tell(named(openedForm.saving.isFinal() ? NO_MORE : NOT_ALL));

  return {
    here,
    tell,
    tellRest,
    /** He waits for the answer. */
    waits() {
      isWaitedFor.current = true;
    },
    /** `isNextTaken`: what he has tapped for last won't be sent. */
    stopsWaiting({ isNextTaken = false } = {}) {
      isWaitedFor.current = false;
      tellStillSending({ isNextTaken });
    },
    /** `hasMore`: he has typed something since, and his next tap saves that. */
    tellDone(answer: Answer | undefined, hasMore: boolean) {
      if (hasMore) return tellRest();
      const { doneText } = latest.current;
      const text = typeof doneText === 'function' ? doneText(answer) : doneText;
      // If he doesn't see it any more, he was promised to hear of it.
      if (text || isLate()) tell(named(text || DONE));
    },
    /** `isRepeated`: an earlier save may have been stored, and so may be the reason for a refusal. */
    async tellFailure(error: unknown, { isRepeated, close }: { isRepeated: boolean; close: () => void }) {
      const { explain, ends, mustRead } = latest.current;
      const reason = explain?.(error, !!openedForm.saving.earlier) ?? failureText(error);
      if (!reason) return;
      const text = reason + (isRepeated ? PERHAPS : '');
      if (isLate()) return notifyLate(error, { reason: text, about: nameForLate() });
      if (mustRead?.(error)) {
        await allWindowsClosed();
        return notify({ title: text });
      }
      tell(text);
      if (ends?.(error)) close();
    },
  };
}
