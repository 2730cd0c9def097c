import { setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect } from 'react';

import { encodedAddress } from '../../../core/http/pictureAddress';
import { useIsFront } from '../../page/useIsFront';
import type { Playback } from './playback';

/** A recording, silent until somebody starts its player. At the end it waits at the start. */
export function useSoundPlayer(url: string) {
  const player = useAudioPlayer(encodedAddress(url), { updateInterval: 250 });
  const { playing, isLoaded, isBuffering, currentTime, duration, didJustFinish, error } =
    useAudioPlayerStatus(player);

  useEffect(() => {
    // A recording is heard even when the phone is set to silent.
    void setAudioModeAsync({ playsInSilentMode: true });
  }, []);
  useEffect(() => {
    if (!didJustFinish) return;
    player.pause();
    void player.seekTo(0);
  }, [player, didJustFinish]);

  const playback: Playback = {
    isPlaying: playing,
    isLoading: !error && (!isLoaded || isBuffering),
    hasFailed: !!error,
    position: currentTime,
    duration,
    toggle: () => (playing ? player.pause() : player.play()),
    seek: (position) => void player.seekTo(position),
  };
  return { player, playback };
}

/** Plays a recording for as long as the broker sees its page. */
export function useSound(url: string) {
  const isFront = useIsFront();
  const { player, playback } = useSoundPlayer(url);
  useEffect(() => {
    if (isFront) player.play();
    else player.pause();
  }, [player, isFront]);
  return playback;
}
