/*
 * Draws a play button and a progress bar for one recorded call. Both take their state from
 * `audio`, which `withAudio` supplies, so the bar keeps none of its own.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import { type RowAudio, withAudio } from '../../../widgets/media/player/AudioProvider';
import { PlaybackBar } from '../../../widgets/media/player/PlaybackBar';
import { RowPlayButton } from '../../../widgets/media/player/RowPlayButton';

type Props = { item: RoomFollowRecord; audio: RowAudio };

/** Plays the recorded call of a row. The list has one player for all its rows. */
export const EvidenceAudioBar = withAudio(({ audio }: Props) => {
  const { isPlaying, isInPlayer, position, duration, playFrom } = audio;
  // Colours the icon and its ring, which are highlighted just while the call plays. The bar itself
  // keeps the active colour.
  const color = isPlaying ? colors.active : colors.faint;
  // Position and duration are cut to whole numbers, so 12.9 is shown as 12. `isStill` is set for a
  // row whose call isn't in the shared player; a paused call can still be in it.
  return (
    <PlaybackBar
      playback={{ position: Math.floor(position), duration: Math.floor(duration), seek: playFrom }}
      isStill={!isInPlayer}
      color={colors.active}
      timeColor={colors.faint}
      left={
        <RowPlayButton audio={audio} style={[styles.mark, { borderColor: color }]}>
          <View>
            <IconFont name="yinpin" size={16} color={color} />
          </View>
        </RowPlayButton>
      }
    />
  );
});

const styles = StyleSheet.create({
  mark: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 14,
  },
});
