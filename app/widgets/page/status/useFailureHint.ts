import { useEffect, useEffectEvent, useRef } from 'react';

import { failureText } from '../../../core/http/failures';
import { globalToast } from '../../../core/toast';
import { useIsFront } from '../front/useIsFront';

/**
 * Says why nothing newer has come for what the broker still sees. The page tries again by itself, so it says the same
 * only once until it has worked: `updatedAt` changes then. The returned function is for when he asks himself: he then
 * hears it again.
 */
export function useFailureHint(failure: unknown, updatedAt: number) {
  const isFront = useIsFront();
  const told = useRef('');
  const tell = useEffectEvent(() => {
    const text = failure && isFront ? failureText(failure, '加载失败') : '';
    const news = `${updatedAt} ${text}`;
    if (!text || told.current === news) return;
    told.current = news;
    // As a hint: the page may be reloading because something else has failed, whose toast must stay.
    globalToast.remark(text);
  });
  useEffect(() => tell(), [failure]);
  return () => {
    told.current = '';
  };
}
