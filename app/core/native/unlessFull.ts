import { Paths } from 'expo-file-system';

/** What the largest video needs that the app takes. */
const ENOUGH = 300 * 1024 * 1024;

/** Why something of `size` couldn't be stored on the phone: that it is full, or else `reason`. */
export const unlessFull = (reason: string, size = ENOUGH) =>
  (Paths.availableDiskSpace ?? size) < size ? '手机存储空间不足，请清理后再试' : reason;
