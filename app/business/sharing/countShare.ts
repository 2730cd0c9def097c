import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { Sharing } from '../../domain/sharing';

/** The office counts how often a broker shares. Nobody waits for it. */
export const countShare = ({ wechatCard, personInfo }: Pick<Sharing, 'wechatCard' | 'personInfo'>) =>
  void post(APIS.updatePersonWechatShareAmount, { id: wechatCard.personId ?? personInfo.id }).catch(() => {});
