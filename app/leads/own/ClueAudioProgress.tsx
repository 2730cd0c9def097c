/*
 * Draws the player of one row: a play button and, once the length of the recording is known, a
 * seek bar with the time left. `withAudio` supplies the `audio` of the row, and `useWinding`
 * derives from it the position to show and the props of the bar.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { type RowAudio, withAudio } from '../../widgets/media/player/AudioProvider';
import { formatMediaTime } from '../../widgets/media/player/playback';
import { RowPlayButton } from '../../widgets/media/player/RowPlayButton';
import { SeekBar } from '../../widgets/media/player/SeekBar';
import { useWinding } from '../../widgets/media/player/useWinding';

type Props = { item: { id: string; audioFileUrl: string }; audio: RowAudio };

function Progress({ audio }: Props) {
  // The duration is 0 as long as there is nothing to measure against, and then only the button is
  // drawn.
  const { isPlaying, duration } = audio;
  // The time left is counted from `shown`, so it agrees with the bar. A duration of 65.4 with 10
  // shown leaves 55 whole seconds, and a position beyond the end gives 0 instead of a negative
  // time.
  const { shown, bar } = useWinding(audio);
  return (
    <View style={styles.row}>
      <RowPlayButton
        audio={audio}
        stopText="暂停"
        spinnerColor={colors.surface}
        style={[styles.button, isPlaying && styles.playing]}
      >
        <IconFont name={isPlaying ? 'zanting_huaban' : 'icon_play'} size={11} color={colors.surface} />
      </RowPlayButton>
      {duration > 0 && (
        <>
          <View style={styles.track}>
            <SeekBar {...bar} color={colors.active} />
          </View>
          <Text accessibilityLabel="剩余时间" style={styles.time}>
            {formatMediaTime(Math.max(Math.floor(duration - shown), 0))}
          </Text>
        </>
      )}
    </View>
  );
}

/** Plays the recorded call of a lead and shows the time left. The list has one player for all its rows. */
export const ClueAudioProgress = withAudio(Progress);

const styles = StyleSheet.create({
  row: { flex: 1, height: 30, flexDirection: 'row', alignItems: 'center', gap: space.small },
  button: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: colors.faint,
  },
  playing: { backgroundColor: colors.active },
  track: { flex: 1, height: 30 },
  time: { fontSize: text.small, fontVariant: ['tabular-nums'], color: colors.muted },
});
