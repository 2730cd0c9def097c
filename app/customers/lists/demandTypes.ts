export const demandTypes = [
  { type: 'URGENCY', label: '紧急需求', amount: 'urgencyAmount' },
  { type: 'PRIORITY', label: '优先需求', amount: 'priorityAmount' },
] as const;

/** How many customers of a list have an urgent or a priority demand. */
export type DemandAmounts = { urgencyAmount: number; priorityAmount: number };
