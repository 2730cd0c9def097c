import type { ImagePickerAsset } from 'expo-image-picker';
import { Image } from 'react-native';

import { pause } from '../../../core/time/timers';
import { filesIn } from './copies';

/** How long a phone may take to open a video, in ms. */
const PATIENCE = 5000;

/** The photo or video that an Android's camera has put down for the app since then. A cancelled one leaves an empty file. */
export async function takenSince(time: number): Promise<ImagePickerAsset[] | undefined> {
  const [newest] = filesIn('ImagePicker')
    .filter(({ size, lastModified }) => size && lastModified! >= time)
    .sort((one, other) => other.lastModified! - one.lastModified!);
  if (!newest) return;
  // Under its old name the phone deletes it once the scripts start anew.
  newest.rename('taken-' + newest.name);
  const { uri } = newest;
  if (!uri.endsWith('.mp4')) return [{ uri, ...(await Image.getSize(uri)) }];
  return [{ uri, type: 'video', ...(await measureVideo(uri)) }];
}

async function measureVideo(uri: string) {
  const { createVideoPlayer } = await import('expo-video');
  const player = createVideoPlayer(uri);
  const opened = new Promise<void>((done) =>
    player.addListener('statusChange', ({ status }) => /readyToPlay|error/.test(status) && done()),
  );
  await Promise.race([opened, pause(PATIENCE)]);
  const { width, height } = player.availableVideoTracks[0]?.size ?? { width: 0, height: 0 };
  const duration = player.duration * 1000;
  player.release();
  return { width, height, duration };
}
