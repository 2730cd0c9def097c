import { useQuery } from '@tanstack/react-query';

import { globalToast } from '../toast';
import { loadPerson } from './person';

/** What a broker without the right is told. Rights without a text hide their control instead. */
const refusals = {
  KIV_ROOM_SELECT: '您还没有查看房源的权限',
  INVALID_DATA_SELECT: '您还没有查看数据盘的权限',
  KIV_ROOM_SHARE: '暂无分享权限',
  KIV_ROOM_CLAIM: '您还没有认领的权限',
  // The server's own spelling. It does not know the corrected word.
  KIV_SLAE_ROOM_CLAIM: '您还没有认领的权限',
  KIV_CLAIM_RENT_ROOM: '您还没有查看认领房源的权限',
  KIV_CLAIM_SALE_ROOM: '您还没有查看认领房源的权限',
  KIV_CLAIM_PUT_ROOM: '您还没有查看认领房源的权限',
  KIV_ORDER_SELECT: '您还没有查看客户管理的权限',
  KIV_LOOK_ROOM_PLAN: '您还没有查看看房方案的权限',
  KIV_CUSTOMER_BAG_SELECT: '您还没有查看潜客包的权限',
  KIV_MICRO_BUSINESS_CARD: '您还没有查看微名片的权限',
  KIV_MOMENTS_ASSISTANT: '您还没有查看朋友圈助手的权限',
};

export type GuardedRight = keyof typeof refusals;

/** Whether the signed-in broker holds a right. Never fails: what cannot be read is not held. */
export async function checkPermission(code: string) {
  const { currentAuthMap } = await loadPerson();
  return Array.isArray(currentAuthMap) && currentAuthMap.includes(code);
}

/** Runs the action if the broker holds the right, or any of several, else says why not. */
export async function guard(codes: GuardedRight | GuardedRight[], action: () => void) {
  const accepted = [codes].flat();
  const held = await Promise.all(accepted.map(checkPermission));
  if (held.includes(true)) action();
  else globalToast.show(refusals[accepted[0]]);
}

/** The rights held now, read afresh whenever a screen that asks for them opens. */
export function useRights() {
  const { data } = useQuery({
    queryKey: ['rights'],
    queryFn: async () => (await loadPerson()).currentAuthMap ?? [],
    staleTime: 0,
  });
  return { loaded: !!data, holds: (code: string) => !!data?.includes(code) };
}
