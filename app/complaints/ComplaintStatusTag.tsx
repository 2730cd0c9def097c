import { StyleSheet, Text } from 'react-native';

import { colors } from '../core/theme/theme';

const dismissed = '#F4712F';

const statuses = {
  READY_ACCEPTANCE: { label: '待受理', color: colors.accent },
  ACCEPTED: { label: '受理中', color: colors.accent },
  LACK_OF_EVIDENCE: { label: '证据不足', color: colors.accent },
  COMPLAINT_VALID: { label: '投诉有效', color: '#4DAA63' },
  COMPLAINT_INVALID: { label: '投诉无效', color: dismissed },
  COMPLAINT_ABOLISH: { label: '投诉废除', color: dismissed },
};

export type ComplaintStatus = keyof typeof statuses;

/** How far the office is with a complaint. A state that the app doesn't know shows no tag. */
export function ComplaintStatusTag({ status }: { status?: ComplaintStatus }) {
  const known = status && statuses[status];
  if (!known) return null;
  return <Text style={[styles.tag, { backgroundColor: known.color }]}>{known.label}</Text>;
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
