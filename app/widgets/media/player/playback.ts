/** What a player's controls show and do, whether it plays a video or a sound. Times are in seconds. */
export type Playback = {
  isPlaying: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  position: number;
  duration: number;
  toggle: () => void;
  seek: (position: number) => void;
};

/** "01:05". Hours count as minutes. */
export function formatMediaTime(seconds: number) {
  const whole = Math.ceil(seconds);
  return [Math.floor(whole / 60), whole % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
