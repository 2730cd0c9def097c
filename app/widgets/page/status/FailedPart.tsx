import { StyleSheet, View } from 'react-native';

import { colors, radius } from '../../../core/theme/theme';
import { StatusView } from './StatusView';

/** Stands in place of a card that can't be shown. */
export const FailedPart = ({ status, onRetry }: { status: string; onRetry: () => void }) => (
  <View style={styles.card}>
    <StatusView small status={status} onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  card: { height: 96, borderRadius: radius.medium, backgroundColor: colors.surface },
});
