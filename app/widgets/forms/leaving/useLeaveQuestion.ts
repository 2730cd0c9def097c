import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { confirm } from '../../dialogs/confirm';
import { useFilesUnderWay } from '../../uploads/formUploads';
import { holdBack, isFree } from './leaving';

export type LeaveOptions = {
  /** Runs before a form closes that hasn't been saved. `isDropped` says that the broker gave up what he had typed. */
  onLeave?: (isDropped: boolean, isSwiped: boolean) => void;
  /** With it the broker is offered to save what he typed on his way out. */
  onSave?: () => void;
};

const saveQuestion = {
  title: '是否保存本次编辑？',
  okText: '保存',
  cancelText: '不保存',
  mustChoose: true,
};

/**
 * Asks before what was typed, or is still being uploaded, is thrown away: by the back arrow, the back key, a swipe, or a screen that opens in
 * its place. The end of the session and a successful save ask nothing.
 */
export function useLeaveQuestion(isChanged: boolean, { onLeave, onSave }: LeaveOptions = {}) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const hasFiles = useFilesUnderWay(key);
  useEffect(() => {
    if (isChanged) holdBack(key);
    return () => holdBack(key);
  }, [isChanged, key]);

  usePreventRemove(isChanged || hasFiles || !!onLeave, async ({ data: { action } }) => {
    const title = '离开将会丢失已编辑的内容，是否确定要离开？';
    const isAsked = (isChanged || hasFiles) && !isFree(key) && action.type !== 'RESET';
    if (isAsked && isChanged && onSave) {
      if (await confirm(saveQuestion)) onSave();
    } else if (isAsked && !(await confirm({ title }))) return;
    // Only a swipe takes a screen off by its own key. Buttons go back.
    const isSwiped = action.type === 'POP' && action.source === key;
    if (!isFree(key)) onLeave?.(isAsked, isSwiped);
    // With the source that it came with: otherwise a way back past several screens would be counted from this form.
    navigation.dispatch({ ...action, source: action.source });
  });
}
