import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { Sharing } from '../../domain/sharing';

/** Tells the office that the broker has shared something. Nothing waits for the answer. */
export const countShare = ({ wechatCard, personInfo }: Pick<Sharing, 'wechatCard' | 'personInfo'>) =>
  void post(APIS.updatePersonWechatShareAmount, { id: wechatCard.personId ?? personInfo.id }).catch(() => {});
