import { Paths } from 'expo-file-system';

const MB = 1024 * 1024;
/** What the largest ones need that the app takes. */
const enough = { photo: 20 * MB, video: 300 * MB };

/** Why a photo, a video or so many bytes couldn't be stored on the phone: that it is full, or else `reason`. */
export function unlessFull(reason: string, what: keyof typeof enough | number) {
  const size = typeof what === 'number' ? what : enough[what];
  return (Paths.availableDiskSpace ?? size) < size ? '手机存储空间不足，请清理后再试' : reason;
}
