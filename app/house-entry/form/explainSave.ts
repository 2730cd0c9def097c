import { failureText, Refused } from '../../core/http/failures';
import { backAt } from '../../core/navigation/frontScreen';
import { notify } from '../../widgets/dialogs/confirm';

/** The broker has to have read why these were refused. */
const grave = ['G1016', 'G2010', 'G2011'];

/** What to tell of a house that wasn't saved. */
export function explainSave(error: unknown, screen: string) {
  const text = failureText(error);
  if (!(error instanceof Refused)) return text;
  if (error.status === 'E0007') return '权限不足';
  if (!grave.includes(error.status)) return text;
  void backAt(screen).then(() => notify({ title: text }));
  return '';
}
