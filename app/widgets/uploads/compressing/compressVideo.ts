import { NativeModules } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import type { PickedMedia } from '../picking/pickMedia';

const MB = 1024 * 1024;

// Neither Expo nor a browser can compress videos. A build may bring a native module
// for it; without one, videos are sent as they are, which only takes longer.
type Compressor = { compress(uri: string, settings: object): Promise<string> };
const compressor = () => NativeModules.VideoCompressor as Compressor | undefined;

/** Compresses a video of more than `maxMegabytes`. Returns it as it is if that isn't possible. */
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
  // To a fifteenth of the video's own bit rate.
  bitrateMultiplier: 15,
  minimumBitrate: isIOS ? 300_000 : 1_036_800,
  removeAudio: false,
  saveToCameraRoll: false,
  saveWithCurrentDate: false,
  ...(!isIOS && { width: width / 2, height: height / 2 }),
});
