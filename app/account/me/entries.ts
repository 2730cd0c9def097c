/*
 * Describes the entries of a menu as data: how each looks, which right it needs, what is recorded
 * about its use and what it opens. Checking the right, recording the use and calling `open` are
 * left to the code that shows the list. Most entries open a screen at once, while the invitations
 * return a function that first has to fetch a code and can be aborted.
 */
import { APIS } from '../../core/http/apis';
import { Interrupted } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import type { IconName } from '../../core/theme/iconGlyphs';
import { globalToast } from '../../core/toast';
import type { sendBuryingPointAndSave } from '../../core/usage';
import type { PersonRecord } from '../../domain/persons/persons';
import type { Right } from '../../domain/rights';

export type Entry = {
  label: string;
  icon: IconName;
  /** Without this right the entry is hidden. */
  right?: Right;
  /**
   * The arguments of `sendBuryingPointAndSave`, typed from the function itself so that the two
   * can't drift apart. Entries without it give nothing to record.
   */
  usage?: Parameters<typeof sendBuryingPointAndSave>;
  /** Returns a promise if the broker has to wait. */
  open: (person: Partial<PersonRecord>) => void | ((signal: AbortSignal) => Promise<void>);
};

/**
 * The invitation pages belong to the sister platform, which identifies a broker by a code for his position.
 */
const openInvitations =
  ({ positionId, orgId }: Partial<PersonRecord>) =>
  async (signal: AbortSignal) => {
    // Stays undefined if the request fails, so a failure and an empty answer end in the same toast
    // below.
    let authcode: string | undefined;
    try {
      authcode = await get(APIS.getTrizAuthCode, { positionId, orgId }, signal);
    } catch (error) {
      // Whoever has broken off the wait gets neither the page nor a message. Other failures go on
      // to the toast.
      if (error instanceof Interrupted || signal.aborted) return;
    }
    if (authcode) push('InvitePage', { authcode });
    else globalToast.show('邀请信息获取失败，请稍后再试');
  };

/** In the order in which the tab "我的" shows them. */
export const entries: Entry[] = [
  {
    label: '我的邀请',
    icon: 'yaoqingheguanxi',
    right: 'KIV_INVITATION_TRIZ',
    open: openInvitations,
  },
  {
    label: '我的角色',
    icon: 'mine_wodefangyuan',
    right: 'KIV_ROOM_EXPAND_SELECT',
    open: () => push('MyHouse', { pageType: 'myHouse' }),
  },
  {
    label: '我的数据',
    icon: 'rili',
    right: 'KIV_QUERY_QUANTITATIVE',
    usage: ['我的', '我的数据', '进入我的数据'],
    open: () => push('QuantifyList'),
  },
  {
    label: '我的收藏',
    icon: 'mine_wodeshoucang',
    usage: ['MY', 'MY_COLLECTION', '进入我的收藏'],
    open: () => push('Collect'),
  },
  {
    label: '投诉举报',
    icon: 'mine_wodetousu',
    usage: ['MY', 'MY_COMPLAINT', '进入我的投诉'],
    // Hands over just the two fields named here, not the whole record.
    open: ({ id, name }) => push('ComplainList', { userInfo: { id, name } }),
  },
  {
    label: '意见反馈',
    icon: 'bianji2',
    usage: ['我的', '意见反馈', '进入意见反馈'],
    open: () => push('FeedbackForm'),
  },
  {
    label: '设置',
    icon: 'mine_wodeshezhi',
    usage: ['MY', 'SET_UP', '进入设置'],
    open: () => push('Setting'),
  },
];
