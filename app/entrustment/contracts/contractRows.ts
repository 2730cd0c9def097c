/*
 * Holds the parts of a price row, a term row and the term checks that a contract form spreads into
 * its own lists, adding what differs.
 */
import { cleanText } from '../../core/tool/texts';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import type { Term } from './term';

export const priceRow = {
  kind: 'number',
  required: true,
  maxLength: 9,
  unit: '万元',
  clean: cleanText,
} as const;

export const termRow = {
  kind: 'dateRange',
  required: true,
  field: 'entrustStartime',
  upTo: 'entrustEndtime',
} as const;

/**
 * With the name '委卖' the first text becomes '请选择委卖开始时间'.
 */
export const termChecks = <Form extends Term>(name: string): Check<Form>[] => [
  ['entrustStartime', isMissing, `请选择${name}开始时间`],
  ['entrustEndtime', isMissing, `请选择${name}结束时间`],
];
