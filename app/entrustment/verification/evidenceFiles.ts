import { APIS } from '../../core/http/apis';
import type { EvidenceFile } from '../../domain/houses/verification';
import type { UploadedImage, UploadedVideo } from '../../widgets/uploads/uploadedFiles';

/** Pictures that prove something are of no kind, and none is larger than the office takes. */
export const evidencePictures = {
  kind: 'images',
  url: APIS.file,
  kindField: '',
  picks: {
    camera: { reason: 'App需要打开相机，用于拍照', maxMegabytes: 5 },
    album: { reason: 'App需要打开相册，用于上传图片' },
  },
} as const;

/** As the office takes them. What else it has told of them goes back with them. */
export const pictureFiles = (images: readonly UploadedImage[]): EvidenceFile[] =>
  images.map((image) => ({ ...image, url: image.imgUrl, fileTypeEnum: 'IMAGE' }));

export const videoFiles = (videos: readonly UploadedVideo[]): EvidenceFile[] =>
  videos.map((video) => ({ ...video, url: video.videoUrl, fileTypeEnum: 'VIDEO' }));
