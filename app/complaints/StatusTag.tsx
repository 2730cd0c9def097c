/*
 * Draws the status tag for complaints and for appeals. `on` picks one of three tables of shades,
 * and the status picks the background from it. The words come from a single table for both kinds.
 */
import { StyleSheet, Text } from 'react-native';

import { colors } from '../core/theme/theme';
import {
  type ComplaintAppealStatus,
  complaintAppealStatuses,
  type ComplaintStatus,
  complaintStatuses,
} from '../domain/complaints/complaints';

const granted = '#4DAA63';

/**
 * Three states share the open shade and two the dismissed one. Callers can't change the shade of a
 * valid complaint.
 */
const complaintShades = (open: string, dismissed: string): Record<ComplaintStatus, string> => ({
  READY_ACCEPTANCE: open,
  ACCEPTED: open,
  LACK_OF_EVIDENCE: open,
  COMPLAINT_VALID: granted,
  COMPLAINT_INVALID: dismissed,
  COMPLAINT_ABOLISH: dismissed,
});

const shades = {
  list: complaintShades(colors.accent, '#F4712F'),
  detail: complaintShades('#386EEA', '#FB6041'),
  appeal: {
    APPEAL_READY_ACCEPTANCE: colors.accent,
    APPEAL_ACCEPTED: colors.accent,
    APPEAL_LACK_OF_EVIDENCE: colors.accent,
    APPEAL_VALID: granted,
    APPEAL_REJECT: '#FB6041',
  } satisfies Record<ComplaintAppealStatus, string>,
};

/**
 * The states of appeals begin with `APPEAL_`, so neither set of labels overwrites the other.
 */
const labels: Record<string, string> = { ...complaintStatuses, ...complaintAppealStatuses };

type Props = { status?: string; on: keyof typeof shades };

/** The status of a complaint or an appeal. Unknown ones show no tag. */
export function StatusTag({ status = '', on }: Props) {
  // The status has to fit the table: 'ACCEPTED' on 'appeal' finds no shade and shows nothing.
  const backgroundColor = (shades[on] as Record<string, string>)[status];
  return backgroundColor ? <Text style={[styles.tag, { backgroundColor }]}>{labels[status]}</Text> : null;
}

const styles = StyleSheet.create({
  tag: {
    minWidth: 50,
    height: 19,
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 1,
    fontSize: 10,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.surface,
  },
});
