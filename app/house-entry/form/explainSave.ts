import { failureText, Refused } from '../../core/http/failures';
import { backAt } from '../../core/navigation/frontScreen';
import { notify } from '../../widgets/dialogs/confirm';

/** These refusals are shown in a dialog, because the broker must read them. */
const shownInDialog = ['G1016', 'G2010', 'G2011'];

/** The toast after a failed save. Empty if a dialog shows the reason instead. */
export function explainSave(error: unknown, screen: string) {
  const text = failureText(error);
  if (!(error instanceof Refused)) return text;
  if (error.status === 'E0007') return '权限不足';
  if (!shownInDialog.includes(error.status)) return text;
  void backAt(screen).then(() => notify({ title: text }));
  return '';
}
