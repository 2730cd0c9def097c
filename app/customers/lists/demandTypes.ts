/** The customers who are in a hurry. */
export const demandTypes = [
  { type: 'URGENCY', label: '紧急需求', amount: 'urgencyAmount' },
  { type: 'PRIORITY', label: '优先需求', amount: 'priorityAmount' },
] as const;

/** How many of a list's customers are in need of either kind; unknown until the server has said so. */
export type DemandAmounts = { urgencyAmount: number; priorityAmount: number };
