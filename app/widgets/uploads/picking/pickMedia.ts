import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  type UIImagePickerPreferredAssetRepresentationMode as AssetMode,
  VideoExportPreset,
} from 'expo-image-picker';

import { Cancelled } from '../../../core/http/failures';
import { requestPermission } from '../../../core/native/requestPermission';
import { unlessFull } from '../../../core/native/unlessFull';
import { globalToast } from '../../../core/toast';
import { openPhonePicker } from '../../dialogs/windows/windowTurns';
import { forgetCopy, withoutLeftovers } from './copies';
import { explainAlbumAccess } from './explainAlbumAccess';
import { forgetAsker, noteAsker, takeLost } from './lostPhotos';
import { mediaOf } from './mediaOf';
import { pickFault, type PickRules } from './pickRules';
import { fromPicker } from './stuckPicker';

/** A file on the phone to be uploaded. In a browser `file` holds it. */
export type LocalFile = { uri: string; name: string; type: string; size: number; file?: File };
export type PickedMedia = LocalFile & { width: number; height: number; seconds?: number };

export type MediaPick = PickRules & {
  from: 'camera' | 'album';
  kind?: 'photo' | 'video';
  /** Shown when the phone asks for access: what the app needs the camera or the album for. */
  reason: string;
  /** The quality at which pictures are stored, from 0 to 1. */
  quality?: number;
  /** Returns another reason why the files can't be taken, as a text for the broker. */
  judge?: (files: PickedMedia[]) => string | undefined;
  /** The form and grid that get the photo if Android closes the app meanwhile; set by `usePicking`. */
  place?: string;
};

/**
 * Lets the broker take or choose pictures, or one video. Settles when the camera or the album opens. Its `files` may
 * come minutes after he has closed it: an iPhone still has to fetch and convert them. There are none if the phone denies
 * access, can't read them or a rule is broken, which shows a toast. They fail with `Cancelled` if he chooses nothing.
 */
export async function pickMedia(pick: MediaPick): Promise<{ files: Promise<PickedMedia[]> }> {
  const { from, kind, reason, atOnce = 1, quality = 0.8, place } = pick;
  const right = from === 'camera' ? 'CAMERA' : 'STORAGE';
  const isGranted = await requestPermission({ permissionName: right, message: reason }).catch(() => false);
  if (!isGranted) return { files: Promise.resolve([]) };

  await noteAsker(from === 'camera' ? place : undefined);
  const open = () =>
    launch(from, {
      mediaTypes: kind === 'video' ? 'videos' : 'images',
      quality,
      allowsMultipleSelection: atOnce > 1,
      selectionLimit: atOnce,
      // Most browsers can't show the formats in which iPhones store pictures. Videos are converted below.
      preferredAssetRepresentationMode: (kind === 'video' ? 'current' : 'compatible') as AssetMode,
      // What an iPhone films in 4K would be on its way for four times as long.
      videoExportPreset: VideoExportPreset.H264_1920x1080,
    });
  return {
    files: withoutLeftovers(open)
      .finally(forgetAsker)
      .then((files) => accepted(files, pick)),
  };
}

/** What the broker had taken for this place when the session or the app ended. It may be several photos. */
export const lostMedia = async (place: string, pick: MediaPick) =>
  accepted(await takeLost(place), { ...pick, atOnce: Infinity });

function accepted(files: PickedMedia[], { kind = 'photo', atOnce = 1, judge, ...rules }: MediaPick) {
  if (!files.length) return files;
  const fault = pickFault(files, { ...rules, atOnce }, kind) ?? judge?.(files);
  if (!fault) return files;
  globalToast.show(fault);
  files.forEach(forgetCopy);
  return [];
}

async function launch(from: MediaPick['from'], options: ImagePickerOptions) {
  try {
    const picker = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await openPhonePicker(() => fromPicker(picker(options)));
    if (assets) return assets.map(mediaOf);
  } catch (error) {
    if (/permission/i.test((error as Error).message)) explainAlbumAccess();
    // An iPhone may have to fetch the file from its cloud first.
    else globalToast.show(
        unlessFull('照片或视频读取失败，请重新选择', options.mediaTypes === 'videos' ? 'video' : 'photo'),
      );
    return [];
  }
  throw new Cancelled();
}
