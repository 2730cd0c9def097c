import type { CardKind } from '../../app/domain/chats/chats.ts';

/** How he came to the chat, in the codes of the chat service. */
type Link = [channelEnum: string, channel: string, sourceEnum: string];

export type Somebody = {
  nickname: string;
  remark?: string;
  /** Minutes since the last message. */
  ago: number;
  unread?: number;
  lines: string[];
  /** An invented phone number follows from each; missing if he left none. */
  numbers?: number[];
  /** Missing if the chat service doesn't know. */
  link?: Link;
  /** The kind of house that the chat began with. */
  about?: CardKind;
  /** `null` if the chat service has no record of how the chat began. */
  old?: null;
  /** The last message is a photo from the broker. */
  hasPhoto?: boolean;
  isBlocked?: boolean;
  isCustomer?: boolean;
};

const site: Link = ['PAY_BOOTH_VMRA', 'Velmora', 'PC'];

/** Who chats with the first broker: one of each kind that the chat list shows differently. */
export const people: Somebody[] = [
  {
    nickname: '晨曦',
    remark: '陈总 找300平办公室',
    ago: 3,
    unread: 2,
    lines: ['您好，科技园那套还在吗？', '在的，今天可以看房', '下午三点方便吗？', '最好能带上平面图'],
    numbers: [11],
    link: site,
    about: 'RENT',
  },
  {
    nickname: '木子李',
    ago: 26,
    unread: 1,
    lines: ['这套写字楼的物业费是多少？'],
    numbers: [12],
    link: ['EXTENSION_ROOM_VMRA', 'Velmora', 'MPWEIXIN'],
    about: 'SALE',
  },
  {
    nickname: '老周',
    remark: '周先生 商铺',
    ago: 74,
    lines: ['铺面可以做餐饮吗？', '可以，有上下水和烟道', '好的，我和合伙人商量一下'],
    numbers: [13],
    link: ['MARKETING', '营销工具', 'WAP'],
  },
  {
    nickname: 'A小吴',
    ago: 190,
    unread: 5,
    lines: ['在吗', '想租个小办公室', '4个人用', '预算5000以内', '急'],
    numbers: [14],
    link: ['PAY_BOOTH_TRIZ', 'Triz', 'MPDOUYIN'],
    about: 'SHARE',
  },
  {
    nickname: '云上花开',
    remark: '何女士 复看',
    ago: 60 * 20,
    lines: ['明天几点见？', '上午十点，大堂见'],
    link: ['EXTENSION_ROOM_TRIZ', 'Triz', 'APP'],
    isCustomer: true,
  },
  {
    nickname: 'Frank',
    ago: 60 * 27,
    lines: ['价格还能再谈吗？', '我帮您问下业主，稍后回复您'],
    numbers: [15],
    about: 'NETWORK',
  },
  {
    nickname: '大海',
    remark: '海哥 厂房',
    ago: 60 * 50,
    lines: ['有没有带行车的厂房？', '有一套，图片发您了'],
    hasPhoto: true,
    numbers: [16, 17],
    link: ['PAY_BOOTH_VMRA', 'Velmora', 'MPTOUTIAO'],
  },
  {
    nickname: '小鹿',
    ago: 60 * 74,
    lines: ['谢谢，已经签好合同了'],
    numbers: [18],
    link: ['PAY_BOOTH_VMRA', 'Velmora', 'MPTOUTIAOSPEED'],
    about: 'BUILDING',
  },
  {
    nickname: '风清扬',
    ago: 60 * 24 * 6,
    lines: ['暂时不考虑了，有需要再联系'],
    numbers: [19],
    link: site,
    old: null,
  },
  {
    nickname: '推广小助手',
    ago: 60 * 24 * 2,
    unread: 8,
    lines: ['低价引流，一天上百条线索'],
    isBlocked: true,
  },
  { nickname: '贷款王经理', ago: 60 * 24 * 9, unread: 3, lines: ['需要资金周转吗？'], isBlocked: true },
];

/** Who chats with the fourth broker. The others have no chats. */
export const fewPeople = people.slice(5, 7);

export const phrases = [
  '您好，很高兴为您服务，请问想找什么区域的办公室？',
  '这套房源今天可以看，您几点方便？',
  '好的，我整理几套合适的房源发给您。',
  '方便留个电话吗？看房前我和您确认时间。',
];
