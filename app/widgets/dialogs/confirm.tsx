import { AlertDialog } from './AlertDialog';
import { openDialog } from './windows/openDialog';

type Question = {
  title?: string;
  content?: string;
  okText?: string;
  cancelText?: string;
  /** For questions whose two answers both do something: the back key must not choose one. */
  mustChoose?: boolean;
  /** Only tells something: there is nothing to choose. */
  isNotice?: boolean;
};

type Notice = Pick<Question, 'title' | 'content' | 'okText'>;

/** Asks the broker, from any code. Answers true for the confirm button. */
export const confirm = (question: Question) => ask(question, question.mustChoose);

/** Tells the broker what he has to have read before he goes on. */
export const notify = ({ okText = '知道啦', ...notice }: Notice) =>
  ask({ ...notice, okText, isNotice: true }, true);

function ask(question: Question, isDue?: boolean) {
  const { title, content, okText, cancelText, mustChoose, isNotice } = question;
  return openDialog<boolean>(
    (visible, close) => (
      <AlertDialog
        visible={visible}
        title={title}
        text={content}
        confirmText={okText}
        cancelText={cancelText}
        mustChoose={mustChoose}
        hideCancel={isNotice}
        onChangeDialog={close}
      />
    ),
    { isDue },
  );
}
