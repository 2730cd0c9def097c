/*
 * Turns a complaint into the labelled lines of its row, one function for each side. Both build the
 * house the same way, and an empty value shows as dashes.
 */
import { joined } from '../../core/tool/texts';
import type { ComplaintRecord } from '../../domain/complaints/complaintRecord';

const house = (complaint: ComplaintRecord) => {
  const { leaseTypeEnum, websiteName, productName, gardenName, buildingName, roomNumber } = complaint;
  // A shared house is named by its outlet and product, others by garden, building and room, as in
  // 一号大厦-A座-801.
  const parts =
    leaseTypeEnum === 'SHARE' ? [websiteName, productName] : [gardenName, buildingName, roomNumber];
  return line('投诉房源', joined(parts, '-'));
};

/**
 * An empty text gives the dashes too, not just null or undefined.
 */
const line = (label: string, value?: string | null) => ({ label: label + '：', value: value || '--' });

/** What the complainant sees in the list. */
export function filedLines(complaint: ComplaintRecord) {
  const { complaintTypeEnum, roomPropertyEnum, rentalCompanyId } = complaint;
  if (complaintTypeEnum === 'ABNORMAL_NUMBER')
    return [line('客户ID', complaint.customerNo), line('业务类型', complaint.businessTypeDesc)];
  // Has to come before the test for COMPANY, or such a house would lose the rental company it
  // accuses.
  if (rentalCompanyId) return [house(complaint), line('被投诉人', complaint.rentalCompanyName)];
  // Complaints about houses of the platform accuse nobody in particular.
  if (roomPropertyEnum === 'COMPANY') return [house(complaint)];
  return [house(complaint), line('被投诉人', complaint.respondentName)];
}

/** What the accused sees in the list. */
export const receivedLines = (complaint: ComplaintRecord) => [
  house(complaint),
  line('投诉结果', complaint.auditOpinion),
];
