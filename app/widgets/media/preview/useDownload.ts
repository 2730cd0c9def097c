import { useState } from 'react';

import { listen, useAppEvent } from '../../../core/events';
import { isIOS } from '../../../core/native/platform';
import { takeTap } from '../../../core/native/touch/doubleTaps';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { saveToAlbum } from '../saveToAlbum';

/** What is on its way to the album, by its address. It goes on after the gallery has closed. */
const underWay = new Map<string, Promise<unknown>>();
/** How far it is. */
let reached = 0;
listen('albumProgress', ({ percent }) => void (reached = percent));

/**
 * Saves photos and videos of a house to the album. The gallery shows `percent`
 * while it is set; after `hide` the download goes on unseen.
 */
export function useDownload() {
  const [shown, setShown] = useState<{ url: string; percent: number }>();
  useAppEvent('albumProgress', ({ percent }) => setShown((now) => now && { ...now, percent }));

  async function showProgress(url: string) {
    // An iPhone shows it itself.
    if (isIOS) return;
    setShown({ url, percent: reached });
    await underWay.get(url);
    setShown((now) => (now?.url === url ? undefined : now));
  }

  function save(url: string, type: 'photo' | 'video') {
    if (!takeTap()) return;
    // Otherwise he would have it twice.
    if (underWay.has(url)) return void showProgress(url);
    const saving = saveToAlbum({
      url,
      type,
      reason: 'App需要打开相册，用于下载照片视频',
      saved: '保存成功',
      failed: '保存失败',
      ...(isIOS && { loadingStyle: 'progress' }),
      onStart() {
        underWay.set(url, saving);
        reached = 0;
        void showProgress(url);
        const attributes = { 下载类型: type === 'video' ? '视频' : '图片' };
        sendBuryingPointAndSave('ROOM', 'ROOM_OPERATION', 'DOWN_PERIPHERY_PHOTO', attributes);
      },
    }).finally(() => underWay.delete(url));
  }

  return { save, percent: shown?.percent, hide: () => setShown(undefined) };
}
