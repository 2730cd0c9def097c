import { Missing, Refused } from '../../../core/http/failures';
import type { WhileBusy } from '../../dialogs/useBusy';
import type { OpenForm } from '../record/openForm';
import { differences, unitsOf } from '../record/edits';
import { clashText } from './clashText';
import type { SaveOptions } from './SaveOptions';

type Options<Form> = Pick<
  SaveOptions<Form, never, never>,
  'agrees' | 'rows' | 'otherParts' | 'tellOthers'
> & {
  whileCovered: WhileBusy;
};

/**
 * Loads the record of a form again, so that nothing goes that a colleague has saved meanwhile. Returns what the broker
 * has to see before anything is sent, or an empty text.
 */
export async function takeNewest<Form extends object>(
  { load: loadNow, record, saving }: OpenForm<Form>,
  { agrees, rows = [], otherParts = [], tellOthers, whileCovered }: Options<Form>,
) {
  const load = loadNow();
  // Nobody else knows a new record.
  if (!load) return '';
  const before = record.now().stored;
  const newest = await whileCovered((signal) => load(signal, before, !!saving.earlier)).catch((error) => {
    // Somebody else was quicker, with a cancellation, say.
    if (error instanceof Refused || error instanceof Missing) tellOthers?.();
    throw error;
  });
  saving.wasLoadedAgain(newest);
  const { form, stored } = record.now();
  const fields = agrees ? differences(before, stored) : record.takeClashes();
  const units = unitsOf({ ...before, ...stored }, record.shape);
  const clashes = units
    .map((unit) => unit.filter((name) => fields.includes(name)))
    .filter(({ length }) => length);
  return clashText(rows as never, otherParts as never, clashes as string[][], {
    form,
    record: stored,
    before,
  });
}

export const noticeOf = (text: string, agrees?: boolean) =>
  agrees
    ? { title: '内容刚被更新，请重新确认', content: text }
    : { title: '您修改的内容刚被他人更新', content: `${text}\n表单保留了您的修改，请确认后再次保存。` };
