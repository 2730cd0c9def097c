import { Refused, RequestFailed } from '../../core/http/failures';
import type { statusPictures } from './statusPictures';

type State = { picture: keyof typeof statusPictures; text: string; hasFailed?: boolean };

/** What stands in the place of rows. */
const states = {
  'no-data-found': { picture: 'noData', text: '没有信息' },
  'no-data-msg': { picture: 'noData', text: '没有信息' },
  'no-data-search': { picture: 'noSearch', text: '暂无结果' },
  'no-data-message': { picture: 'noData', text: '没有收到消息' },
  'no-data-claim': { picture: 'noClaim', text: '房源被认领完啦' },
  'no-data-notice': { picture: 'noNotice', text: '暂无任何通知哦' },
  'no-permission': { picture: 'noPermission', text: '您没有权限' },
  'request-failed': { picture: 'requestFailed', text: '很不幸，您探索了一个未知领域', hasFailed: true },
  'network-error': { picture: 'networkError', text: '当前网络异常点击重试', hasFailed: true },
} satisfies Record<string, State>;

type StateName = keyof typeof states;

/** Empty text: nothing has been answered yet, or there are rows. */
export type ListViewStatus = '' | StateName;

const otherNames: Record<string, StateName> = {
  D0000: 'no-data-found',
  S0000: 'no-data-search',
  E0000: 'network-error',
  E0007: 'no-permission',
  'no-data-netWork': 'network-error',
};

/** A name that nobody knows is a failure, never an empty page. */
export const stateOf = (status: string): State =>
  states[otherNames[status] ?? (status as StateName)] ?? states['request-failed'];

/** What a failed list has to say. */
export function listStatusOf(error: unknown): ListViewStatus {
  if (error instanceof Refused) return error.status === 'E0007' ? 'no-permission' : 'request-failed';
  return error instanceof RequestFailed && error.http === 403 ? 'no-permission' : 'network-error';
}
