import { encodedAddress } from '../../core/http/pictureAddress';
import { nativeBridge } from '../../core/native/nativeBridge';
import { requestPermission } from '../../core/native/requestPermission';
import { globalToast } from '../../core/toast';

/** What the broker reads when a picture could not be saved. */
export const SAVE_FAILED = '图片保存失败';

type Item = {
  url: string;
  type?: 'photo' | 'video';
  /** What the app needs the album for. */
  reason?: string;
  saved?: string;
  failed?: string;
  /** Called once the album is open to the app. */
  onStart?: () => void;
  /** Lets the phone itself show how far it is. */
  loadingStyle?: 'progress';
};

const isAlbumOpen = (message = 'App需要打开相册，用于保存图片') =>
  requestPermission({ permissionName: 'STORAGE', message }).then(
    () => true,
    () => false,
  );

/**
 * Puts pictures into the album, in their order, and answers how many it took. Nothing if the album stays closed to the
 * app, which has been told already.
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

/** Puts a picture or video into the phone's album, says how it went and answers it. A refused right has been told already. */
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
  } catch {
    globalToast.show(failed);
    return false;
  }
}
