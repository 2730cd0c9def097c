import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { isInFront } from '../../../core/navigation/frontScreen';
import { isClosing } from '../../../core/navigation/navigation';
import { staysOpen } from '../../../core/navigation/swipedBack';
import { globalToast } from '../../../core/toast';
import { cutTooLong, wasJustCut } from '../../../core/typing/tooLong';
import { confirm } from '../../dialogs/confirm';
import { differences } from '../record/edits';
import type { FormState } from '../useForm';

export type LeaveOptions = {
  /**
   * Called before a form closes without having been saved. `isDropped`: the broker
   * has agreed to lose his changes.
   */
  onLeave?: (isDropped: boolean, isSwiped: boolean) => void;
  /** Saves the changes. With it the question offers to save them. */
  onSave?: () => void;
};

const leaveTitle = (name: string) => `离开将会丢失${name && `“${name}”中`}已编辑的内容，是否确定要离开？`;
const saveQuestion = {
  title: '是否保存本次编辑？',
  okText: '保存',
  cancelText: '不保存',
  mustChoose: true,
};

/**
 * Asks before typed changes or unfinished uploads are lost: by the back arrow, the back key, a swipe, or a screen that
 * replaces this one. Nothing is asked when the app itself closes the form, nor at the end of the session. `isKept`: only
 * the uploads would be lost.
 */
export function useLeaveQuestion<Form extends object>(
  { form, stored, openedForm }: FormState<Form>,
  { onLeave, onSave, isKept }: LeaveOptions & { isKept?: boolean },
) {
  const navigation = useNavigation();
  const hasFiles = useSyncExternalStore(openedForm.files.subscribe, openedForm.files.areLeft);
  const isChanged = !isKept && differences(stored, form).length > 0;
  const isHeld = isChanged || hasFiles;

  const isLeftBy = (action: NavigationAction) => !isClosing(action) && !openedForm.saving.isOver;
  // Only a swipe removes a screen by its own key. Buttons go back.
  const isSwipe = ({ type, source }: NavigationAction) => type === 'POP' && source === openedForm.screen;

  // An iPhone slides a form back in that is held after a swipe, and so one without a question isn't.
  const hearLeaving = useEffectEvent((action: NavigationAction) => {
    if (!isHeld && isLeftBy(action)) onLeave?.(false, isSwipe(action));
  });
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => hearLeaving(data.action)),
    [navigation],
  );

  usePreventRemove(isHeld, async ({ data: { action } }) => {
    staysOpen(openedForm.screen);
    const isLeft = isLeftBy(action);
    const isLosing = !isKept && openedForm.holdsMore();
    const isAsked = isLeft && action.type !== 'RESET' && (isLosing || openedForm.files.areLeft());
    const offersSave = isAsked && isLosing && !!onSave;
    // He reads first that the end of his text is gone, and then decides whether to save the rest.
    // As a swipe begins, an iPhone takes the focus from the box, and that has cut it.
    if (offersSave && isSwipe(action) && wasJustCut()) return;
    if (offersSave && ['GO_BACK', 'POP'].includes(action.type) && cutTooLong()) return;
    // What he has just read of a save would cover the question.
    if (isAsked) globalToast.close();
    // He may not see which one it is about.
    const isSeen = [openedForm.screen, openedForm.lastStep()].some(isInFront);
    const name = isSeen ? '' : openedForm.title();
    if (offersSave) {
      if (await confirm(saveQuestion)) onSave();
    } else if (isAsked && !(await confirm({ title: leaveTitle(name) }))) return;
    if (isLeft) onLeave?.(isAsked, isSwipe(action));
    // With the action's own source. By default it would be this form, and an action that closes several screens would
    // count from here. If another screen has opened meanwhile, the form closes below it.
    const isCovered = !action.source && !!openedForm.screen && !isInFront(openedForm.screen);
    navigation.dispatch({ ...action, source: isCovered ? openedForm.screen : action.source });
  });
}
