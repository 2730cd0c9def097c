import type { VideoPlayer } from 'expo-video';

type BrowserPlayer = VideoPlayer & { mountVideoView(video: HTMLVideoElement): void };

/**
 * A browser also answers each `play` with a promise, and breaks it if the video is paused early or can't be played. The
 * player shows that by its status, so nobody listens to the promise.
 */
export function hushRefusals(player: VideoPlayer) {
  const browserPlayer = player as BrowserPlayer;
  const mount = browserPlayer.mountVideoView.bind(player);
  browserPlayer.mountVideoView = (video) => {
    const play = video.play.bind(video);
    video.play = () => play().catch(() => {});
    mount(video);
  };
}
