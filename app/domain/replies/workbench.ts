/*
 * Types the answer to the quantitative report request, which may be null.
 */
import type { QuantifyReportRecord } from '../quantify.ts';

export type WorkbenchReplies = {
  '/security/quantitativeReport/queryQuantitativeReportInfo': QuantifyReportRecord | null;
};
