import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, insist } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { untilKnown } from '../../core/http/untilKnown';
import { globalToast } from '../../core/toast';
import { confirm } from '../../widgets/dialogs/confirm';

const question = {
  title: '确认加入黑名单？',
  content: '访客将无法访问您的微名片以及房源，是否要将访客加入黑名单？',
  okText: '确认',
};

export const blacklistText = (isBlack: boolean | undefined) => (isBlack ? '取消黑名单' : '加入黑名单');

/**
 * Blocks visitors from the broker's card and houses after a question, or unblocks them. Returns whether it
 * was done.
 */
export async function changeBlacklist(ids: string[], isBlack: boolean, operationId: string | undefined) {
  if (!isBlack && !(await confirm(question))) return false;
  const change = insist('post', isBlack ? APIS.deleteBlackList : APIS.addBlackList, { ids, operationId });
  // All of them at once, so the first can tell.
  const isChanged = async () => {
    const visitor = await get(APIS.getVisitorDetail, { visitorId: ids[0], personId: operationId });
    return !!visitor?.black === !isBlack;
  };
  await thenTell(untilKnown(change, isChanged), recordChanged.visitor);
  globalToast.show(isBlack ? '取消成功' : '加入黑名单成功');
  return true;
}
