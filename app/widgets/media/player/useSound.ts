import { useEventListener } from 'expo';
import { setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { encodedAddress } from '../../../core/http/pictureAddress';
import { keepAwake } from '../../../core/native/keepAwake';
import { useIsFront } from '../../page/front/useIsFront';
import type { Playback } from './playback';

const NOT_STARTED = -1;

/** A player for a recording. It starts with `play`, and returns to the start at the end. */
export function useSoundPlayer(url: string) {
  const address = encodedAddress(url);
  const player = useAudioPlayer(address, { updateInterval: 250 });
  const { playing, isLoaded, isBuffering, currentTime, duration, didJustFinish } =
    useAudioPlayerStatus(player);
  const [hasFailed, setHasFailed] = useState(false);
  /** Whether the broker wants to hear it. After a call the phone itself starts what it had paused. */
  const isWanted = useRef(false);
  useEventListener(player, 'playbackStatusUpdate', (now) => {
    // Android sends the error once, and at once a status without it.
    if (now.error) setHasFailed(true);
    if (now.playing && !isWanted.current) player.pause();
  });
  // The player reports late that it plays. Until it has moved on from here, it counts as playing.
  const [startedAt, setStartedAt] = useState(NOT_STARTED);
  const isPlaying = !hasFailed && (playing || currentTime <= startedAt);

  async function play(from?: number) {
    isWanted.current = true;
    setStartedAt(from ?? currentTime);
    if (hasFailed) {
      setHasFailed(false);
      player.replace(address);
    }
    if (from !== undefined) await player.seekTo(from);
    if (isWanted.current) player.play();
  }
  function pause() {
    isWanted.current = false;
    setStartedAt(NOT_STARTED);
    player.pause();
  }
  function stop() {
    pause();
    void player.seekTo(0);
  }

  useEffect(() => {
    // Heard even when the phone is set to silent. What the phone pauses behind another app would play on by itself when
    // he returns, perhaps beside a customer: it is paused here.
    setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true }).catch(() => {});
  }, []);
  const leave = useEffectEvent(pause);
  useEffect(() => {
    const leaving = AppState.addEventListener('change', (state) => state === 'background' && leave());
    return () => leaving.remove();
  }, []);
  useEffect(() => {
    // A locked phone would fall silent.
    if (isPlaying) return keepAwake();
  }, [isPlaying]);
  useEffect(() => {
    if (!didJustFinish) return;
    isWanted.current = false;
    player.pause();
    void player.seekTo(0).then(() => setStartedAt(NOT_STARTED));
  }, [player, didJustFinish]);

  const playback: Playback = {
    isPlaying,
    isLoading: !hasFailed && (!isLoaded || isBuffering),
    hasFailed,
    position: currentTime,
    duration,
    toggle: () => (isPlaying ? pause() : void play()),
    seek: (position) => void player.seekTo(position),
  };
  return { playback, play, pause, stop };
}

/** Plays a recording for as long as the broker sees its page. */
export function useSound(url: string) {
  const isFront = useIsFront();
  const { playback, play, pause } = useSoundPlayer(url);
  const follow = useEffectEvent(() => (isFront ? void play() : pause()));
  useEffect(() => follow(), [isFront]);
  return playback;
}
