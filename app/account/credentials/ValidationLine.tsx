/*
 * Shows the current fault of a form and keeps its row when there is none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space } from '../../core/theme/theme';

/** The message under the fields. `children` are links at its right. */
export const ValidationLine = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.line}>
    <Text role="alert" style={styles.fault}>
      {text}
    </Text>
    {children}
  </View>
);

/**
 * Two lines of 18 make 36, which fits into the minimum of 40, so such a message doesn't push the
 * button down.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 40, gap: space.medium },
  fault: { flex: 1, fontSize: 13, lineHeight: 18, color: colors.danger },
});
