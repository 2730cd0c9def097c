import { APIS } from '../../core/http/apis';
import { globalToast } from '../../core/toast';
import { forgetCopy } from '../../widgets/uploads/picking/copies';
import { type LocalFile, type PickedMedia, pickMedia } from '../../widgets/uploads/picking/pickMedia';
import { pickFault } from '../../widgets/uploads/picking/pickRules';
import { uploadFile } from '../../widgets/uploads/uploadFile';

const TWENTY_MB = 20 * 1024 * 1024;

export type PictureSource = 'camera' | 'album';

const picks = {
  camera: { reason: 'App需要打开相机，用于拍照', quality: 0.6 },
  album: { reason: 'App需要打开相册，用于上传照片', shrinkAbove: 20 },
};

const faults = {
  camera: (photo: PickedMedia) => pickFault([photo], { minPixels: [800, 600] }),
  album: ({ size }: PickedMedia) => size > TWENTY_MB && '照片大小不能超过20M',
};

/** Settles when the camera or the album opens. There is no `picture` if he takes none, or it can't be used. */
export async function pickCardPicture(from: PictureSource) {
  const { files } = await pickMedia({ from, ...picks[from] });
  const nothing = () => undefined;
  return { picture: files.then((picked) => accepted(from, picked), nothing) };
}

function accepted(from: PictureSource, [picture]: (PickedMedia | undefined)[]) {
  const fault = picture && faults[from](picture);
  if (!fault) return picture;
  globalToast.show(fault);
  forgetCopy(picture);
}

/** Uploads the picture and returns its address. The phone's copy is always deleted. */
export const uploadCardPicture = (picture: LocalFile, signal: AbortSignal) =>
  uploadFile(APIS.uploadImageForFaceVerify, picture, { signal, isUrgent: true }).finally(() =>
    forgetCopy(picture),
  );
