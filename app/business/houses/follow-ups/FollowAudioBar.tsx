/*
 * Draws the player of a recorded call in a follow-up row: a play button, a seek bar with the times
 * below, and a badge for calls with `callBackAudio`. The exported bar is wrapped by `withAudio`,
 * which connects it to the shared player. `useWinding` turns that audio into the position to show
 * and the props of the seek bar, while a press on the button is left to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space } from '../../../core/theme/theme';
import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import { type RowAudio, withAudio } from '../../../widgets/media/player/AudioProvider';
import { formatMediaTime } from '../../../widgets/media/player/playback';
import { RowPlayButton } from '../../../widgets/media/player/RowPlayButton';
import { SeekBar } from '../../../widgets/media/player/SeekBar';
import { useWinding } from '../../../widgets/media/player/useWinding';

type Props = { item: RoomFollowRecord; onHandlePlay: () => void; audio: RowAudio };

function Bar({ item: { callBackAudio }, onHandlePlay, audio }: Props) {
  // The elapsed time is taken from `shown`, not from `audio`, so that the text and the seek bar
  // have the same source.
  const { shown, bar } = useWinding(audio);
  return (
    <View style={styles.bar}>
      <RowPlayButton audio={audio} onPress={onHandlePlay} style={styles.button}>
        <IconFont name={audio.isPlaying ? 'bofang' : 'shipinbofang'} size={26} color={colors.active} />
      </RowPlayButton>
      <View style={styles.track}>
        <View style={styles.seek}>
          <SeekBar {...bar} color={colors.active} />
        </View>
        <View style={styles.times}>
          <Text style={styles.time}>{formatMediaTime(Math.floor(shown))}</Text>
          <Text style={styles.time}>{formatMediaTime(Math.floor(audio.duration))}</Text>
        </View>
      </View>
      {callBackAudio && <Text style={styles.badge}>业主回拨</Text>}
    </View>
  );
}

/** Plays a recorded call. The rows of a list share one player. */
export const FollowAudioBar = withAudio(Bar);

/**
 * The track takes the width that the button and the badge leave. Digits of equal width keep the
 * time from shifting while it counts, and the negative margin pulls the times up towards the seek
 * bar.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  button: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  track: { flex: 1 },
  seek: { height: 30 },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -6 },
  time: { fontSize: 10, fontVariant: ['tabular-nums'], color: colors.faint },
  badge: {
    paddingHorizontal: 3,
    borderWidth: 1,
    borderColor: '#409eff',
    borderRadius: 2,
    fontSize: 8,
    lineHeight: 12,
    color: '#409eff',
  },
});
