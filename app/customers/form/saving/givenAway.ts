import { failureText, NO_RIGHT, Refused } from '../../../core/http/failures';
import { backAt } from '../../../core/navigation/frontScreen';
import { closeRoute } from '../../../core/navigation/navigation';
import { globalToast } from '../../../core/toast';
import { confirm } from '../../../widgets/dialogs/confirm';
import type { OpenForm } from '../../../widgets/forms/record/openForm';
import type { CustomerForm } from '../customerForm';

/**
 * Returns the text for a failed save. If the office has given the new customer to a colleague, the broker can't save what
 * he has corrected since: then he is asked whether to leave the form instead.
 */
export function explainFailure(error: unknown, openedForm: OpenForm<CustomerForm>) {
  const made = openedForm.saving.answer() as { isAllocated?: boolean } | undefined;
  if (!made?.isAllocated || !(error instanceof Refused) || error.status !== NO_RIGHT)
    return failureText(error);
  void offerToLeave(openedForm);
  return '';
}

async function offerToLeave(openedForm: OpenForm<CustomerForm>) {
  await backAt(openedForm.screen);
  // What he has just read of the first save would cover the question.
  globalToast.close();
  const isLeaving = await confirm({
    title: '该客户已自动分配给同事，无法再修改',
    content: '您之后修改的内容没有保存。如需更正，请联系跟进该客户的同事。',
    okText: '离开',
    cancelText: '留在此页',
    isSudden: true,
  });
  if (!isLeaving) return;
  openedForm.end();
  closeRoute(openedForm.screen);
}
