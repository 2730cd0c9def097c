import { type CustomerForm, PHONE } from './customerForm';
import type { Variant } from './params';

const origin = [
  'customerTypeEnum',
  'orderChannelEnum',
  'orderSourceEnum',
  'orderLineTypeEnum',
  'callerNumber',
];

/** What each variant leaves as it is. */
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

/** Only what is there can be locked: the rest the broker has to fill in. A chat may bring a number that nobody can call. */
export function lockedIn(form: CustomerForm) {
  const rights = form.mayChangeType ? [] : ['customerTypeEnum', 'callTime'];
  const isOpen = (name: string) =>
    name === 'callerNumber' && form.variant === 'dillAddIm' && !PHONE.test(form.callerNumber);
  return [...locks[form.variant], ...rights].filter(
    (name) => form[name as keyof CustomerForm] && !isOpen(name),
  );
}
