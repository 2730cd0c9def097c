import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, insist } from '../../core/http/request';
import { untilKnown } from '../../core/http/untilKnown';
import type { Change } from '../../widgets/changes/sendChange';

const question = {
  title: '确认加入黑名单？',
  content: '访客将无法访问您的微名片以及房源，是否要将访客加入黑名单？',
  okText: '确认',
};

export const blacklistText = (isBlack: boolean | undefined) => (isBlack ? '取消黑名单' : '加入黑名单');

type Visitors = {
  ids: string[];
  isBlack: boolean;
  operationId: string | undefined;
  /** If there is only one. */
  name?: string;
};

/** Blocks visitors from the broker's card and houses after a question, or unblocks them. */
export function changeOfBlacklist({ ids, isBlack, operationId, name }: Visitors): Change {
  // All of them at once, so the first can tell.
  const isChanged = async () => {
    const visitor = await get(APIS.getVisitorDetail, { visitorId: ids[0], personId: operationId });
    return !!visitor?.black === !isBlack;
  };
  return {
    record: `visitors ${ids.join(' ')}`,
    act: isBlack ? 'unblock' : 'block',
    about: `${name ? `访客${name}` : `${ids.length}位访客`}的黑名单设置`,
    question: isBlack ? undefined : question,
    send(signal) {
      const path = isBlack ? APIS.deleteBlackList : APIS.addBlackList;
      return untilKnown(insist('post', path, { ids, operationId }, undefined, signal), isChanged);
    },
    doneText: isBlack ? '取消成功' : '加入黑名单成功',
    tellOthers: recordChanged.visitor,
  };
}
