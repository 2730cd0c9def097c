/*
 * Lays one video on a black layer over its parent and steers it through `useVideo`, which holds
 * the player and its state. A clear cover over the picture switches the controls on and off, and a
 * timer takes them away again. The disc and the bar call the local `toggle` and `seek`, which
 * restart that timer before they pass the call on.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../../core/theme/theme';
import { PlaybackBar } from '../player/PlaybackBar';
import { PlayerStage } from '../player/PlayerStage';
import { useVideo } from '../player/useVideo';
import { VideoPicture } from '../player/VideoPicture';
import { ViewerBar } from '../ViewerBar';
import { PlayDisc } from './PlayDisc';

const SHOWN_FOR = 5000;

type Props = {
  url: string;
  title?: string | null;
  /** Called with false when the broker closes it. */
  updateVideoVisible: (isVisible: boolean) => void;
};

/** One video over the whole screen. A tap shows its controls for a while. */
export function ModalVideoPlayer({ url, title, updateVideoVisible }: Props) {
  const { player, playback, hasEnded } = useVideo(url);
  const [isControlled, setIsControlled] = useState(false);
  // The number itself is shown nowhere. A change only makes the effect below run again.
  const [touches, setTouches] = useState(0);
  const { isPlaying, isLoading } = playback;
  const { bottom } = useSafeAreaInsets();
  const close = () => updateVideoVisible(false);

  // Each run clears the timer of the one before, so the controls go 5000 ms after their last use:
  // opened at 0 and used at 3000, they hide at 8000.
  useEffect(() => {
    if (!isControlled) return;
    const timer = setTimeout(() => setIsControlled(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isControlled, touches]);

  const stayShown = () => setTouches((count) => count + 1);
  // After the end, `hasEnded` alone may hold the controls up. If so, they go as soon as the video
  // plays again, because `isControlled` is still false.
  function toggle() {
    stayShown();
    playback.toggle();
  }
  function seek(position: number) {
    stayShown();
    playback.seek(position);
  }

  return (
    <View style={styles.layer}>
      <PlayerStage playback={playback} loadingText="正在缓冲中…">
        <VideoPicture player={player} />
      </PlayerStage>
      <Pressable
        accessibilityLabel="显示或隐藏播放控件"
        disabled={isLoading}
        onPress={() => setIsControlled(!isControlled)}
        style={styles.cover}
      />
      {(isControlled || hasEnded) && (
        <>
          <View style={styles.middle}>
            <PlayDisc isPlaying={isPlaying} onPress={toggle} />
          </View>
          <PlaybackBar
            playback={{ ...playback, seek }}
            color={colors.active}
            thumbColor={colors.surface}
            isAlone
            style={[styles.controls, { bottom }]}
          />
        </>
      )}
      <ViewerBar title={title ?? ''} onBack={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  cover: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 44,
    paddingHorizontal: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
