import { encodedAddress } from '../../core/http/pictureAddress';
import { Cancelled } from '../../core/http/failures';
import { nativeBridge } from '../../core/native/nativeBridge';
import { requestPermission } from '../../core/native/requestPermission';
import { unlessFull } from '../../core/native/unlessFull';
import { globalToast } from '../../core/toast';

export const SAVE_FAILED = '图片保存失败';

type Item = {
  url: string;
  type?: 'photo' | 'video';
  /** What the app needs the album for. */
  reason?: string;
  saved?: string;
  failed?: string;
  /** Called when the broker has allowed it and the saving begins. */
  onStart?: () => void;
  /** Lets the phone itself show how far it is. */
  loadingStyle?: 'progress';
};

const isAlbumOpen = (message = 'App需要打开相册，用于保存图片', showErrorMessage = true) =>
  requestPermission({ permissionName: 'STORAGE', message, showErrorMessage }).then(
    () => true,
    () => false,
  );

/** Puts what he has just filmed into his album. If the app may not use that, nothing is said. */
export async function saveFilm(url: string) {
  if (!(await isAlbumOpen('App需要打开相册，用于保存视频', false))) return false;
  return nativeBridge.saveToCameraRoll({ url: encodedAddress(url), type: 'video' }).then(
    () => true,
    () => false,
  );
}

/**
 * Saves pictures to the album, in their order, and returns how many it took. Returns
 * undefined if the app may not use the album; the broker has been told by then.
 */
export async function saveAllToAlbum(urls: readonly string[], signal?: AbortSignal) {
  if (!(await isAlbumOpen())) return undefined;
  let saved = 0;
  for (const url of urls) {
    if (signal?.aborted) break;
    await nativeBridge.saveToCameraRoll({ url: encodedAddress(url), type: 'photo' }).then(
      () => saved++,
      () => {},
    );
  }
  return saved;
}

/**
 * Saves a picture or video to the album, shows a toast with the result and returns
 * whether it worked. If the app may not use the album, `requestPermission` has said so.
 */
export async function saveToAlbum({
  url,
  type = 'photo',
  reason,
  saved = '已保存到系统相册',
  failed = SAVE_FAILED,
  onStart,
  loadingStyle,
}: Item) {
  if (!(await isAlbumOpen(reason))) return false;
  onStart?.();
  try {
    await nativeBridge.saveToCameraRoll({
      url: encodedAddress(url),
      type,
      ...(loadingStyle && { loadingStyle }),
    });
    globalToast.show(saved);
    return true;
  } catch (error) {
    if (!(error instanceof Cancelled)) globalToast.show(unlessFull(failed, type));
    return false;
  }
}
