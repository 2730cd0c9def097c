import { type CustomerForm, PHONE } from './customerForm';
import type { Variant } from './params';

const origin = [
  'customerTypeEnum',
  'orderChannelEnum',
  'orderSourceEnum',
  'orderLineTypeEnum',
  'callerNumber',
];

/** The fields that can't be changed in each variant. */
const locks: Record<Variant, string[]> = {
  new: [],
  edit: [...origin, 'callTime'],
  dillAdd: [...origin, 'businessSegmentsEnum', 'requirementTypeEnum', 'callTime'],
  dillAddClue: origin,
  SHARE_CLUE: origin,
  dillAddIm: origin,
  visitor: ['customerTypeEnum'],
  plan: ['businessSegmentsEnum'],
};

/**
 * Empty fields stay open, so that the broker can fill them in. So does a chat's number that nobody can call.
 */
export function lockedIn(form: CustomerForm) {
  const rights = form.mayChangeType ? [] : ['customerTypeEnum', 'callTime'];
  const isOpen = (name: string) =>
    name === 'callerNumber' && form.variant === 'dillAddIm' && !PHONE.test(form.callerNumber);
  return [...locks[form.variant], ...rights].filter(
    (name) => form[name as keyof CustomerForm] && !isOpen(name),
  );
}
