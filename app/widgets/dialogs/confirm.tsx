import { AlertDialog } from './AlertDialog';
import { openDialog } from './windows/openDialog';

type Question = {
  title?: string;
  content?: string;
  okText?: string;
  cancelText?: string;
  /** For questions where both answers do something: the back key must not choose one. */
  mustChoose?: boolean;
  /** Opened by the app while he was doing something else. It takes no tap that was meant for that. */
  isSudden?: boolean;
  /** A message with a single button. */
  isNotice?: boolean;
};

type Notice = Pick<Question, 'title' | 'content' | 'okText'>;

/** Asks the broker a question, from any code. Resolves with true for the confirm button. */
export const confirm = (question: Question) => ask(question, question.mustChoose);

/** Shows a message that comes late, and waits until the broker has confirmed that he has read it. */
export const notify = ({ okText = '知道啦', ...notice }: Notice) =>
  ask({ ...notice, okText, isNotice: true, isSudden: true }, true);

function ask(question: Question, isDue?: boolean) {
  const { title, content, okText, cancelText, mustChoose, isSudden, isNotice } = question;
  return openDialog<boolean>(
    (visible, close) => (
      <AlertDialog
        visible={visible}
        title={title}
        text={content}
        confirmText={okText}
        cancelText={cancelText}
        mustChoose={mustChoose}
        isSudden={isSudden}
        hideCancel={isNotice}
        onChangeDialog={close}
      />
    ),
    { isDue, isNotice },
  );
}
