import { globalToast } from '../../../core/toast';
import { SAVE_FAILED, saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { withPictureFile } from './withPictureFile';

/** Saves a picture that a web page has drawn to the album. */
export const savePicture = (picture: string) =>
  withPictureFile(picture, (url) => saveToAlbum({ url })).catch(() => globalToast.show(SAVE_FAILED));
