import { File as StoredFile } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

import { isAndroid, isWeb } from '../../../core/native/platform';
import type { PickedMedia } from './pickMedia';

/** What the phone's camera or album has answered, as the app knows it. */
export const mediaOf = ({ uri, width, height, file, ...asset }: ImagePickerAsset): PickedMedia => ({
  uri,
  width,
  height,
  file,
  name: file?.name ?? uri.split('/').at(-1)!,
  type: asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg'),
  // Android tells the size of the original, not of the smaller copy that is sent.
  size: (isAndroid ? new StoredFile(uri).size : asset.fileSize) ?? 0,
  // In browsers it is in seconds, on phones in milliseconds.
  ...(asset.duration && { seconds: isWeb ? asset.duration : asset.duration / 1000 }),
});
