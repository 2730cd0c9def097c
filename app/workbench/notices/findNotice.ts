import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../core/usage';

/** Loads a notice, which also marks it as read, and returns a function that opens it. */
export async function findNotice(id: string, from: '首页' | '列表页') {
  const result = await get(APIS.getHomePageNoticeById, { id });
  if (!result) return;
  return () => {
    sendBuryingPointAndSave('NOTICE', 'NOTICE', 'ENTER_NOTICE_DETAIL', { 入口: from });
    push('NoticeDetail', { result, id });
  };
}
