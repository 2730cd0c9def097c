import { useEffect, useRef } from 'react';

import { useShopCode } from '../business/sharing/useMiniProgramCode';
import { useAppEvent } from '../core/events';
import { APIS } from '../core/http/apis';
import { usePerson } from '../core/session/person';
import { globalToast } from '../core/toast';
import { useRecord } from '../widgets/details/useRecord';

/** The signed-in broker's card, and the code of his shop, which is loaded separately. */
export function useBusinessCard() {
  const { data: person } = usePerson();
  const card = useRecord(APIS.selectWechatCard, person && { id: person.shortId });
  useAppEvent('upWechatData', card.refresh);

  const { code, part } = useShopCode(person?.shortId);
  // Only the first failure is shown here: sharing loads the code again, with messages of its own.
  const hasShownFailure = useRef(false);
  useEffect(() => {
    if (!part.hasFailed || hasShownFailure.current) return;
    hasShownFailure.current = true;
    globalToast.show('获取用户二维码失败');
  }, [part.hasFailed]);

  function retry() {
    card.retry();
    if (part.hasFailed) part.retry();
  }
  return {
    person: person ?? {},
    card: { ...card, status: card.record === null ? 'request-failed' : card.status, retry },
    code: person && code,
    codePart: part,
  };
}
