import { sameMeaning } from '../../../core/tool/sameMeaning';

/**
 * Whether the office has what the broker has entered. It may show a number of his with stars, but one that has been
 * masked before is still the old one.
 */
export const hasBecome = (now: unknown, entered: unknown, before: unknown) =>
  sameMeaning(now, entered) || (isMasked(now, entered) && !sameMeaning(now, before));

const isMasked = (shown: unknown, value: unknown) =>
  typeof shown === 'string' &&
  typeof value === 'string' &&
  shown.includes('*') &&
  shown.length === value.length &&
  [...shown].every((sign, at) => sign === '*' || sign === value[at]);
