import { useState } from 'react';

import { useAppEvent } from '../../../core/events';
import { isIOS } from '../../../core/native/platform';
import { takeTap } from '../../../core/native/touch/doubleTaps';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { saveToAlbum } from '../saveToAlbum';

/**
 * Saves photos and videos of a house to the album. The gallery shows `percent`
 * while it is set; after `hide` the download goes on unseen.
 */
export function useDownload() {
  const [percent, setPercent] = useState<number>();
  useAppEvent('albumProgress', ({ percent: next }) => setPercent((now) => (now === undefined ? now : next)));

  async function save(url: string, type: 'photo' | 'video') {
    if (!takeTap()) return;
    await saveToAlbum({
      url,
      type,
      reason: 'App需要打开相册，用于下载照片视频',
      saved: '保存成功',
      failed: '保存失败',
      // An iPhone shows the progress itself.
      ...(isIOS && { loadingStyle: 'progress' }),
      onStart() {
        if (!isIOS) setPercent(0);
        const attributes = { 下载类型: type === 'video' ? '视频' : '图片' };
        sendBuryingPointAndSave('ROOM', 'ROOM_OPERATION', 'DOWN_PERIPHERY_PHOTO', attributes);
      },
    });
    hide();
  }
  const hide = () => setPercent(undefined);
  return { save, percent, hide };
}
