import { AlertDialog } from './AlertDialog';
import { openDialog } from './windows/openDialog';

type Question = { title?: string; content?: string; okText?: string; cancelText?: string };

const DOUBLE_TAP = 400;
let askedAt = 0;

/** Asks the broker, from any code. Answers true for the confirm button. */
export function confirm({ title, content, okText, cancelText }: Question) {
  // A double tap asks once, and only its first tap hears the answer.
  if (Date.now() - askedAt < DOUBLE_TAP) return new Promise<boolean>(() => {});
  askedAt = Date.now();
  return openDialog<boolean>((visible, close) => (
    <AlertDialog
      visible={visible}
      title={title}
      text={content}
      confirmText={okText}
      cancelText={cancelText}
      onChangeDialog={(isSure) => {
        askedAt = 0;
        close(isSure);
      }}
    />
  ));
}
