/*
 * Draws a small tag for a complaint, with label and background both looked up by its status.
 */
import { StyleSheet, Text } from 'react-native';

import { colors } from '../core/theme/theme';
import { type ComplaintStatus, complaintStatuses } from '../domain/complaints/complaints';

const dismissed = '#F4712F';

/**
 * The type demands a shade for each status, so a new one doesn't compile until it is added here.
 */
const shades: Record<ComplaintStatus, string> = {
  READY_ACCEPTANCE: colors.accent,
  ACCEPTED: colors.accent,
  LACK_OF_EVIDENCE: colors.accent,
  COMPLAINT_VALID: '#4DAA63',
  COMPLAINT_INVALID: dismissed,
  COMPLAINT_ABOLISH: dismissed,
};

/** How far the office is with a complaint. A state that the app doesn't know shows no tag. */
export function ComplaintStatusTag({ status }: { status?: ComplaintStatus }) {
  // Has to come before the lookups, which would otherwise give a tag without words or background.
  if (!status || !(status in complaintStatuses)) return null;
  return <Text style={[styles.tag, { backgroundColor: shades[status] }]}>{complaintStatuses[status]}</Text>;
}

const styles = StyleSheet.create({
  tag: {
    width: 50,
    height: 19,
    overflow: 'hidden',
    borderRadius: 1,
    fontSize: 10,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.surface,
  },
});
