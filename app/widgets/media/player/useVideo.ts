import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';

import { encodedAddress } from '../../../core/http/pictureAddress';
import { isAndroid, isWeb } from '../../../core/native/platform';
import { useIsFront } from '../../page/front/useIsFront';
import { hushRefusals } from './hushRefusals';
import type { Playback } from './playback';

/** How often the position is shown, in ms. */
const TICK = 250;

/** Plays a video for as long as the broker sees its page. At the end it returns to the start. */
export function useVideo(url: string) {
  const isFront = useIsFront();
  const [position, setPosition] = useState(0);
  const [duration, setDuration] = useState(0);
  const [hasEnded, setHasEnded] = useState(false);

  const address = encodedAddress(url);
  const player = useVideoPlayer(address, (made) => {
    // At each such event an iPhone stands still while the video loads, and browsers never end them.
    if (isAndroid) made.timeUpdateEventInterval = TICK / 1000;
    made.bufferOptions = {
      preferredForwardBufferDuration: 15,
      minBufferForPlayback: 2.5,
      // Several large videos side by side would take all of an Android's memory.
      maxBufferBytes: 32 * 1024 * 1024,
    };
    if (isWeb) hushRefusals(made);
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const [hasFailed, setHasFailed] = useState(status === 'error');
  // An iPhone goes on to other states after an error.
  useEventListener(player, 'statusChange', (now) => now.status === 'error' && setHasFailed(true));

  const seek = (next: number) => {
    player.seekBy(next - player.currentTime);
    setPosition(next);
  };
  function show(now: number) {
    setPosition(now);
    // Some recordings don't state their length. Browsers then call it infinite.
    setDuration(Number.isFinite(player.duration) ? player.duration : 0);
  }
  useEventListener(player, 'timeUpdate', ({ currentTime }) => show(currentTime));
  const look = useEffectEvent(() => show(player.currentTime));
  useEffect(() => {
    if (isAndroid || status !== 'readyToPlay') return;
    const timer = setInterval(() => look(), TICK);
    return () => clearInterval(timer);
  }, [status]);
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

  /** Loads the video anew, as when the network is back. */
  async function tryAgain() {
    setHasFailed(false);
    await player.replaceAsync(address);
    player.play();
  }
  function toggle() {
    if (hasFailed) tryAgain().catch(() => setHasFailed(true));
    else if (isPlaying) player.pause();
    else player.play();
  }

  const playback: Playback = {
    isPlaying: isPlaying && !hasFailed,
    isLoading: !hasFailed && (status === 'idle' || status === 'loading'),
    hasFailed,
    position,
    duration,
    toggle,
    seek,
  };
  return { player, playback, hasEnded };
}
