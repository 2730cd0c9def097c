import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  type UIImagePickerPreferredAssetRepresentationMode as AssetMode,
  VideoExportPreset,
} from 'expo-image-picker';
import { ToastAndroid } from 'react-native';

import { Cancelled } from '../../../core/http/failures';
import { system } from '../../../core/native/metrics';
import { isAndroid } from '../../../core/native/platform';
import { unlessFull } from '../../../core/native/unlessFull';
import { untilInFront } from '../../../core/time/untilInFront';
import { globalToast } from '../../../core/toast';
import { openPhonePicker } from '../../dialogs/windows/windowTurns';
import { explainAlbumAccess } from './explainAlbumAccess';
import { mediaOf } from './mediaOf';
import type { MediaPick, PickedMedia } from './pickMedia';
import { fromPicker } from './stuckPicker';

/** Before version 13 many Androids only have a file chooser. It knows no limit, and the rest of its answer is cut. */
const mayBeCut = isAndroid && Number(system.Version) < 33;

/** Once he has, he needs no hint any more. */
let hasChosenSeveral = false;

/** Opens the phone's camera or album. Returns nothing if the phone can't read what he has picked, which shows a toast. */
export async function openCameraOrAlbum(pick: MediaPick): Promise<PickedMedia[]> {
  const { from, kind = 'photo', atOnce = 1, quality = 0.8, maxSeconds = 0 } = pick;
  const options: ImagePickerOptions = {
    mediaTypes: kind === 'video' ? 'videos' : 'images',
    quality,
    allowsMultipleSelection: atOnce > 1,
    // With one more it shows that he has chosen too many.
    selectionLimit: mayBeCut ? atOnce + 1 : atOnce,
    videoMaxDuration: maxSeconds,
    // Most browsers can't show the formats in which iPhones store pictures. Videos are converted below.
    preferredAssetRepresentationMode: (kind === 'video' ? 'current' : 'compatible') as AssetMode,
    // What an iPhone films in 4K would be on its way for four times as long.
    videoExportPreset: VideoExportPreset.H264_1920x1080,
  };
  const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  if (mayBeCut && atOnce > 1 && !hasChosenSeveral) ToastAndroid.show('长按照片可多选', ToastAndroid.LONG);
  try {
    const { assets } = await openPhonePicker(() => fromPicker(launch(options)));
    if (assets) {
      hasChosenSeveral ||= assets.length > 1;
      const files = assets.map(mediaOf);
      return isAndroid && kind === 'photo' && quality < 1 ? files.map(asCompressed) : files;
    }
  } catch (error) {
    // An iPhone reads and converts nothing while it is locked.
    await untilInFront();
    if (/permission/i.test((error as Error).message)) explainAlbumAccess();
    // It may also have to fetch the file from its cloud first.
    else globalToast.show(unlessFull('照片或视频读取失败，请重新选择', kind));
    return [];
  }
  throw new Cancelled();
}

/** An Android tells the type of the original, though all that it compresses becomes a JPEG, apart from PNGs. */
const asCompressed = (photo: PickedMedia) =>
  photo.type === 'image/png' ? photo : { ...photo, type: 'image/jpeg' };
