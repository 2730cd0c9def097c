import { ActivityIndicator, Image, Pressable, StyleSheet, Text } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import { stateOf } from './statuses';

type Props = {
  /** A `ListViewStatus` or one of the codes that mean the same. Empty text shows nothing. */
  status?: string;
  /** The server's own message, shown in place of the usual text. */
  reason?: string;
  loading?: boolean;
  /** Loads again when the view is tapped. Only failures show a button for it. */
  onRetry?: () => void;
  /** Without the picture, for a part of a page. */
  small?: boolean;
};

/** Shown in place of a list that is loading, is empty or has failed. */
export function StatusView({ status = '', reason, loading = false, onRetry, small = false }: Props) {
  if (loading) {
    return (
      <ActivityIndicator
        aria-label="加载中"
        size={small ? 'small' : 'large'}
        color={colors.faint}
        style={styles.view}
      />
    );
  }
  if (!status) return null;

  const { picture, text: message, hasFailed } = stateOf(status);
  return (
    <Pressable role={onRetry && 'button'} disabled={!onRetry} onPress={() => onRetry?.()} style={styles.view}>
      {!small && <Image source={picture} style={styles.picture} />}
      <Text style={styles.text}>{reason || message}</Text>
      {hasFailed && onRetry && <Text style={styles.retry}>重新加载</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.medium },
  picture: { width: 120, height: 120 },
  text: { fontSize: text.normal, textAlign: 'center', color: colors.faint },
  retry: {
    paddingVertical: 6,
    paddingHorizontal: space.medium,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.small,
    fontSize: text.normal,
    color: colors.muted,
  },
});
