/*
 * Lets a parent ask a question through a ref: `show` stores the text with its handler and opens
 * the dialog, and cancelling closes it. Confirming only runs `onOk`, so that handler has to call
 * `hide` itself.
 */
import { type Ref, useImperativeHandle, useState } from 'react';

import { colors } from '../../core/theme/theme';
import { AlertDialog } from './AlertDialog';

type Question = { text: string; onOk: () => void };
export type TextConfirmDialogRef = { show: (question: Question) => void; hide: () => void };

/** A question with "取消" and "确定" that stays open until the caller hides it. New screens use `confirm`. */
export function TextConfirmDialog({ ref }: { ref: Ref<TextConfirmDialogRef> }) {
  const [isOpen, setIsOpen] = useState(false);
  const [question, setQuestion] = useState<Question>();
  // Leaves `question` in place, so the dialog still gets its text while it closes.
  const hide = () => setIsOpen(false);

  useImperativeHandle(ref, () => ({
    show(next) {
      setQuestion(next);
      setIsOpen(true);
    },
    hide,
  }));

  return (
    <AlertDialog
      visible={isOpen}
      text={question?.text}
      textStyle={{ fontSize: 14, lineHeight: 22, color: colors.text }}
      onChangeDialog={(isConfirmed) => (isConfirmed ? question?.onOk() : hide())}
    />
  );
}
