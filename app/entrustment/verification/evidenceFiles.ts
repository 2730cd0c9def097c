import { APIS } from '../../core/http/apis';
import type { EvidenceFile } from '../../domain/houses/verification';
import type { UploadedImage, UploadedVideo } from '../../widgets/uploads/uploadedFiles';

/** Evidence has no kinds of pictures. The office accepts none above 5 MB. */
export const evidencePictures = {
  kind: 'images',
  url: APIS.file,
  kindField: '',
  picks: {
    camera: { reason: 'App需要打开相机，用于拍照', maxMegabytes: 5 },
    album: { reason: 'App需要打开相册，用于上传图片' },
  },
} as const;

/** In the form that the office takes. Other fields that it has sent go back unchanged. */
export const pictureFiles = (images: readonly UploadedImage[]): EvidenceFile[] =>
  images.map((image) => ({ ...image, url: image.imgUrl, fileTypeEnum: 'IMAGE' }));

export const videoFiles = (videos: readonly UploadedVideo[]): EvidenceFile[] =>
  videos.map((video) => ({ ...video, url: video.videoUrl, fileTypeEnum: 'VIDEO' }));
