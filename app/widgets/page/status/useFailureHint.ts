import { useEffect, useEffectEvent, useRef } from 'react';

import { failureText } from '../../../core/http/failures';
import { globalToast } from '../../../core/toast';
import { appToast } from '../../dialogs/windows/toastControl';
import { useIsFront } from '../front/useIsFront';

/**
 * Says why nothing newer has come for what the broker still sees. The page tries again by itself, so it says the same
 * only once until it has worked: `updatedAt` changes then. He hears it again once he has been on another screen, where he
 * may have changed something. The returned function is for when he asks himself.
 */
export function useFailureHint(failure: unknown, updatedAt: number) {
  const isFront = useIsFront();
  const told = useRef('');
  const tell = useEffectEvent(() => {
    const text = failure && isFront ? failureText(failure, '加载失败') : '';
    const news = `${updatedAt} ${text}`;
    // The page may be reloading because something was saved, or has failed. He reads that first.
    if (!text || told.current === news || appToast.isTaken()) return;
    told.current = news;
    globalToast.remark(text);
  });
  useEffect(() => {
    tell();
    return appToast.subscribe(() => tell());
  }, [failure]);
  function forget() {
    told.current = '';
  }
  useEffect(() => forget, [isFront]);
  return forget;
}
