import { globalToast } from '../../../core/toast';
import { saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { withPictureFile } from './withPictureFile';

const texts = {
  reason: 'App需要打开相册，用于保存图片',
  saved: '已保存到系统相册',
  failed: '图片保存失败',
};

/** Puts a picture that a page has drawn into the album. */
export const savePicture = (picture: string) =>
  withPictureFile(picture, (url) => saveToAlbum({ url, ...texts })).catch(() =>
    globalToast.show(texts.failed),
  );
