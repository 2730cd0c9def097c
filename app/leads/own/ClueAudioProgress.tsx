import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { type RowAudio, withAudio } from '../../widgets/media/player/AudioProvider';
import { formatMediaTime } from '../../widgets/media/player/playback';
import { SeekBar } from '../../widgets/media/player/SeekBar';
import { useWinding } from '../../widgets/media/player/useWinding';

type Props = { item: { id: string; audioFileUrl: string }; audio: RowAudio };

function Progress({ audio }: Props) {
  const { isPlaying, isLoading, position, duration, isInPlayer, press } = audio;
  const { shown, drag, letGo } = useWinding(audio);
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        accessibilityLabel={isPlaying ? '暂停' : '播放录音'}
        hitSlop={10}
        onPress={press}
        style={[styles.button, isPlaying && styles.playing]}
      >
        {isLoading ? (
          <ActivityIndicator size="small" color={colors.surface} />
        ) : (
          <IconFont name={isPlaying ? 'zanting_huaban' : 'icon_play'} size={11} color={colors.surface} />
        )}
      </Pressable>
      {duration > 0 && (
        <>
          <View style={styles.track}>
            <SeekBar
              position={position}
              duration={isInPlayer ? duration : 0}
              color={colors.active}
              onDrag={drag}
              onSeek={letGo}
            />
          </View>
          <Text accessibilityLabel="剩余时间" style={styles.time}>
            {formatMediaTime(Math.max(Math.floor(duration - shown), 0))}
          </Text>
        </>
      )}
    </View>
  );
}

/** Plays a lead's call with the player of its list, and tells how much of it is left. */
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
