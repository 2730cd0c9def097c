import { StyleSheet, Text, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { type PlanStatus, planStatuses } from '../../domain/viewings/viewingPlans';

const steps: PlanStatus[] = ['SEND', 'LOOK', 'ORDER'];

/** The present status of a plan and those that are still to come. */
export function PlanStatusTags({ status }: { status: PlanStatus }) {
  // For brokers a new plan and a sent one are the same.
  const reached = steps.indexOf(status === 'CREATE' ? 'SEND' : status);
  if (reached < 0) return null;
  return (
    <View style={styles.tags}>
      {steps.slice(reached).map((step, index) => (
        <Text
          key={step}
          style={[styles.tag, !index && (step === 'ORDER' ? styles.confirmed : styles.current)]}
        >
          {planStatuses[step]}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', gap: 6 },
  tag: {
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 12,
    lineHeight: 20,
    color: colors.surface,
    backgroundColor: '#BBBFC8',
  },
  current: { backgroundColor: '#4DAA63' },
  confirmed: { backgroundColor: '#EB6B60' },
});
