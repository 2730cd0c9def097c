import { NativeModules } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import type { PickedMedia } from '../picking/pickMedia';

const MB = 1024 * 1024;

// Neither Expo nor a browser re-encodes videos. A build may bring a native module that does; without it, videos go
// out as they were picked, which takes longer and is otherwise the same.
type Compressor = { compress(uri: string, settings: object): Promise<string> };
const compressor = () => NativeModules.VideoCompressor as Compressor | undefined;

/** Makes a video smaller if it is larger than `maxMegabytes`. Answers the video itself when that can't be done. */
export async function compressVideo(video: PickedMedia, maxMegabytes = 5): Promise<PickedMedia> {
  if (video.size <= maxMegabytes * MB) return video;
  try {
    const uri = await compressor()?.compress(video.uri, settingsFor(video));
    return uri ? { ...video, uri, name: uri.split('/').at(-1)! } : video;
  } catch {
    return video;
  }
}

const settingsFor = ({ width, height }: PickedMedia) => ({
  // A fifteenth of what the video had.
  bitrateMultiplier: 15,
  minimumBitrate: isIOS ? 300_000 : 1_036_800,
  removeAudio: false,
  saveToCameraRoll: false,
  saveWithCurrentDate: false,
  ...(!isIOS && { width: width / 2, height: height / 2 }),
});
