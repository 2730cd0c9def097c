/*
 * Turns a lead's age and tag into the text that refuses a complaint, or into undefined.
 */
import { momentOf } from '../../core/time/dates';
import { LEAD_WINDOW } from '../../domain/complaints/complaints';
import type { PackageClueTag, PackageLeadRow } from '../../domain/leads/packageLeads';

/**
 * A tag without an entry raises no objection.
 */
const objections: Partial<Record<PackageClueTag, string>> = {
  NOT_CONTACT: '很抱歉，该客户暂未联系，无法进行投诉',
  TRANSFER_PRIVATE: '很抱歉，该客户已转私，无法进行投诉',
  IN_THE_COMPLAINT: '该客户投诉中，无法进行投诉',
  REISSUE_CLUE: '很抱歉，补发的线索，无法进行投诉”',
};

/** The reason why a lead can't be complained about, if there is one. */
export function leadObjection(
  { allocateTime, tag }: Pick<PackageLeadRow, 'allocateTime' | 'tag'>,
  now: number,
) {
  // Age goes before the tag. Without a start only the tag counts.
  const begun = momentOf(allocateTime);
  return begun && now - begun > LEAD_WINDOW ? '该客户已超过投诉有效期，无法进行投诉' : objections[tag];
}
