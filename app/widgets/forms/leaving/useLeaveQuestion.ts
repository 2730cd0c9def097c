import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { confirm } from '../../dialogs/confirm';
import { useFilesUnderWay } from '../../uploads/formUploads';
import { allowLeaving, askBeforeLeaving, mayLeave } from './leaving';

export type LeaveOptions = {
  /**
   * Called before a form closes without having been saved. `isDropped`: the broker
   * has agreed to lose his changes.
   */
  onLeave?: (isDropped: boolean, isSwiped: boolean) => void;
  /** Saves the changes. With it the question offers to save them. */
  onSave?: () => void;
  /**
   * The route key of the step before this one, which takes the changes over when the broker goes back to it.
   * So the question is only asked when both close.
   */
  stepBefore?: string;
};

const saveQuestion = {
  title: '是否保存本次编辑？',
  okText: '保存',
  cancelText: '不保存',
  mustChoose: true,
};

/**
 * Asks before typed changes or unfinished uploads are lost: by the back arrow, the back key, a swipe, or
 * a screen that replaces this one. Nothing is asked after a successful save or at the end of the session.
 */
export function useLeaveQuestion(isChanged: boolean, { onLeave, onSave, stepBefore }: LeaveOptions = {}) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const hasFiles = useFilesUnderWay(key);
  useEffect(() => {
    if (isChanged) askBeforeLeaving(key);
    return () => askBeforeLeaving(key);
  }, [isChanged, key]);

  usePreventRemove(isChanged || hasFiles || !!onLeave, async ({ data: { action } }) => {
    const title = '离开将会丢失已编辑的内容，是否确定要离开？';
    const isKept = action.type === 'RESET' || (!!stepBefore && ['GO_BACK', 'POP'].includes(action.type));
    const isAsked = (isChanged || hasFiles) && !mayLeave(key) && !isKept;
    if (isAsked && isChanged && onSave) {
      if (await confirm(saveQuestion)) onSave();
    } else if (isAsked && !(await confirm({ title }))) return;
    // Once is enough.
    if (isAsked && stepBefore) allowLeaving(stepBefore);
    // Only a swipe removes a screen by its own key. Buttons go back.
    const isSwiped = action.type === 'POP' && action.source === key;
    if (!mayLeave(key)) onLeave?.(isAsked, isSwiped);
    // With the action's own source. By default it would be this form, and an action
    // that closes several screens would count from here.
    navigation.dispatch({ ...action, source: action.source });
  });
}
