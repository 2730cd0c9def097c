import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer } from 'expo-video';
import { useEffect, useState } from 'react';

import { encodedAddress } from '../../../core/http/pictureAddress';
import { isWeb } from '../../../core/native/platform';
import { useIsFront } from '../../page/front/useIsFront';
import { hushRefusals } from './hushRefusals';
import type { Playback } from './playback';

/** Plays a video for as long as the broker sees its page. At the end it returns to the start. */
export function useVideo(url: string) {
  const isFront = useIsFront();
  const [{ position, duration }, setTime] = useState({ position: 0, duration: 0 });
  const [hasEnded, setHasEnded] = useState(false);

  const player = useVideoPlayer(encodedAddress(url), (made) => {
    made.timeUpdateEventInterval = 0.25;
    made.bufferOptions = {
      preferredForwardBufferDuration: 15,
      waitsToMinimizeStalling: false,
      minBufferForPlayback: 2.5,
    };
    if (isWeb) hushRefusals(made);
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { status } = useEvent(player, 'statusChange', { status: player.status });

  const seek = (next: number) => {
    player.seekBy(next - player.currentTime);
    setTime((time) => ({ ...time, position: next }));
  };
  useEventListener(player, 'timeUpdate', ({ currentTime }) =>
    // Some recordings don't state their length. Browsers then call it infinite.
    setTime({ position: currentTime, duration: Number.isFinite(player.duration) ? player.duration : 0 }),
  );
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    seek(0);
    setHasEnded(true);
  });
  useEventListener(player, 'playingChange', (now) => now.isPlaying && setHasEnded(false));

  useEffect(() => {
    if (!isFront) player.pause();
    else if (player.status !== 'error') player.play();
  }, [player, isFront]);

  const playback: Playback = {
    isPlaying,
    isLoading: status === 'idle' || status === 'loading',
    hasFailed: status === 'error',
    position,
    duration,
    toggle: () => (isPlaying ? player.pause() : player.play()),
    seek,
  };
  return { player, playback, hasEnded };
}
