/*
 * Lays a spinner or a failure text over whatever picture it is given, as the two flags of the
 * playback say.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import type { Playback } from './playback';

/**
 * `loadingText` stands under the spinner and goes with it; a failure has its own fixed text.
 */
type Props = { playback: Playback; loadingText?: string; children: ReactNode };

/** The picture of a player, with a notice over it while it loads or if it can't play. */
export const PlayerStage = ({ playback: { isLoading, hasFailed }, loadingText, children }: Props) => (
  <View style={styles.stage}>
    {children}
    {(isLoading || hasFailed) && (
      <View style={styles.notice}>
        {isLoading && <ActivityIndicator aria-label="加载中" size="large" color={colors.surface} />}
        {isLoading && !!loadingText && <Text style={styles.text}>{loadingText}</Text>}
        {hasFailed && <Text style={styles.text}>无法播放</Text>}
      </View>
    )}
  </View>
);

/**
 * The notice covers the whole stage, so it lets touches through to the picture below it.
 */
const styles = StyleSheet.create({
  stage: { flex: 1 },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.medium,
    pointerEvents: 'none',
  },
  text: { fontSize: text.normal, color: colors.surface },
});
