import { setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect } from 'react';

import { encodedAddress } from '../../../core/http/pictureAddress';
import { useIsFront } from '../../page/useIsFront';
import type { Playback } from './playback';

/** Plays a recording for as long as the broker sees its page. At the end it waits at the start. */
export function useSound(url: string): Playback {
  const isFront = useIsFront();
  const player = useAudioPlayer(encodedAddress(url), { updateInterval: 250 });
  const { playing, isLoaded, isBuffering, currentTime, duration, didJustFinish, error } =
    useAudioPlayerStatus(player);

  useEffect(() => {
    // A recording is heard even when the phone is set to silent.
    void setAudioModeAsync({ playsInSilentMode: true });
  }, []);
  useEffect(() => {
    if (isFront) player.play();
    else player.pause();
  }, [player, isFront]);
  useEffect(() => {
    if (!didJustFinish) return;
    player.pause();
    void player.seekTo(0);
  }, [player, didJustFinish]);

  return {
    isPlaying: playing,
    isLoading: !error && (!isLoaded || isBuffering),
    hasFailed: !!error,
    position: currentTime,
    duration,
    toggle: () => (playing ? player.pause() : player.play()),
    seek: (position) => void player.seekTo(position),
  };
}
