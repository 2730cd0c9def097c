import {
  Explained,
  Interrupted,
  Missing,
  NO_RIGHT,
  Refused,
  RequestFailed,
} from '../../../core/http/failures';
import { fetchedAhead } from '../../../core/native/fetchedAhead';

type State = { picture: number; text: string; hasFailed?: boolean };

const states = {
  'no-data-found': { picture: require('../../../assets/img/statusView/noData.png'), text: '没有信息' },
  'no-data-search': { picture: require('../../../assets/img/statusView/noSearch.png'), text: '暂无结果' },
  'no-data-message': { picture: require('../../../assets/img/statusView/noData.png'), text: '没有收到消息' },
  'no-data-claim': { picture: require('../../../assets/img/statusView/noClaim.png'), text: '房源被认领完啦' },
  'no-data-notice': {
    picture: require('../../../assets/img/statusView/noNotice.png'),
    text: '暂无任何通知哦',
  },
  'no-data-follow': { picture: require('../../../assets/img/statusView/noData.png'), text: '暂无跟进信息' },
  'no-permission': {
    picture: require('../../../assets/img/statusView/noPermission.png'),
    text: '您没有权限',
  },
  'request-failed': {
    picture: require('../../../assets/img/statusView/requestFailed.png'),
    text: '很不幸，您探索了一个未知领域',
    hasFailed: true,
  },
  'network-error': {
    // It couldn't be loaded any more when it is needed.
    picture: fetchedAhead(require('../../../assets/img/statusView/networkError.png')),
    text: '当前网络异常点击重试',
    hasFailed: true,
  },
  interrupted: {
    picture: require('../../../assets/img/statusView/requestFailed.png'),
    text: '加载已中断，点击重试',
    hasFailed: true,
  },
} satisfies Record<string, State>;

type StateName = keyof typeof states;

/** Empty text: nothing has been answered yet, or there are rows. */
export type ListViewStatus = '' | StateName;

const otherNames: Record<string, StateName> = {
  'no-data-msg': 'no-data-found',
  D0000: 'no-data-found',
  S0000: 'no-data-search',
  E0000: 'network-error',
  E0007: 'no-permission',
  'no-data-netWork': 'network-error',
};

/** An unknown name counts as a failure: an empty page would explain nothing. */
export const stateOf = (status: string): State =>
  states[otherNames[status] ?? (status as StateName)] ?? states['request-failed'];

/** Why a record can't be shown, or an empty text. A failure of the line has its own page. */
export const reasonOf = (error: unknown) =>
  error instanceof Explained && !(error instanceof RequestFailed) ? error.message : '';

/** What was loaded before stays after a failed reload, unless the broker may no longer see it. */
export const stillHeld = <Data>({ data, error }: { data: Data; error: unknown }) =>
  error && listStatusOf(error) === 'no-permission' ? undefined : data;

export function listStatusOf(error: unknown): ListViewStatus {
  if (error instanceof Missing) return 'no-data-found';
  // The broker has left a face check that he hasn't passed.
  if (error instanceof Interrupted) return 'interrupted';
  if (error instanceof RequestFailed) return error.http === 403 ? 'no-permission' : 'network-error';
  return error instanceof Refused && error.status === NO_RIGHT ? 'no-permission' : 'request-failed';
}
