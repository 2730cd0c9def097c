/*
 * Draws a black box with a picture or a disc above a bar of controls. A hook makes the player and
 * describes it as one `Playback`, which `Frame` hands to the stage, the bar and the play button,
 * so videos and recordings share their controls. Nothing is stored here: a tap calls `toggle`, and
 * the changed values come back with the next render. Video and sound are separate components so
 * that only the hook for the right kind runs.
 */
import type { VideoView } from 'expo-video';
import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import type { Playback } from './playback';
import { PlaybackBar } from './PlaybackBar';
import { PlayerStage } from './PlayerStage';
import { useSound } from './useSound';
import { useVideo } from './useVideo';
import { VideoPicture } from './VideoPicture';

type Props = {
  /**
   * Null, undefined or empty draws nothing, and no player is made.
   */
  url?: string | null;
  isSound?: boolean;
};

/** One video or recording with its controls under it. It starts by itself once its page is in front. */
export const MediaPlayer = ({ url, isSound }: Props) =>
  url ? isSound ? <Sound url={url} /> : <Video url={url} /> : null;

function Video({ url }: { url: string }) {
  const { player, playback } = useVideo(url);
  const view = useRef<VideoView>(null);
  // Goes into the bar on iOS only; elsewhere `right` is false, which draws nothing. A refused
  // request for full screen is dropped and the video stays in its place.
  const fullScreen = (
    <Pressable
      role="button"
      accessibilityLabel="全屏"
      hitSlop={8}
      onPress={() => void view.current?.enterFullscreen().catch(() => {})}
    >
      <IconFont name="quanping" size={20} color={colors.surface} />
    </Pressable>
  );

  return (
    <Frame playback={playback} right={isIOS && fullScreen}>
      <VideoPicture ref={view} player={player} />
    </Frame>
  );
}

function Sound({ url }: { url: string }) {
  const playback = useSound(url);
  return (
    <Frame playback={playback}>
      <View style={styles.sound}>
        <View style={styles.disc}>
          <IconFont name="yinpin" size={34} color={colors.surface} />
        </View>
      </View>
    </Frame>
  );
}

type FrameProps = { playback: Playback; right?: ReactNode; children: ReactNode };

const Frame = ({ playback, right, children }: FrameProps) => (
  <View style={styles.player}>
    <PlayerStage playback={playback}>{children}</PlayerStage>
    <PlaybackBar
      playback={playback}
      color="#e74c3c"
      isAlone
      left={
        <Pressable
          role="button"
          accessibilityLabel={playback.isPlaying ? '暂停' : '播放'}
          hitSlop={8}
          onPress={playback.toggle}
        >
          <IconFont
            name={playback.isPlaying ? 'zanting_huaban' : 'icon_play'}
            size={20}
            color={colors.surface}
          />
        </Pressable>
      }
      right={right}
      style={styles.controls}
    />
  </View>
);

/**
 * `MediaSwiper` gives its pages the same height. The controls take 30 of it, which leaves 278 for
 * the stage.
 */
export const PLAYER_HEIGHT = 308;

const styles = StyleSheet.create({
  player: { width: '100%', height: PLAYER_HEIGHT, backgroundColor: '#000' },
  sound: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 44,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  controls: { height: 30, paddingHorizontal: 10 },
});
