import type { CardKind } from '../../app/domain/chats/chats.ts';
import type { ActualUse, HouseLease } from '../../app/domain/houses/houses.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import type { Office } from '../office.ts';

type Stock = Office['houses'];

/** How he came to the chat, in the codes of the chat service. */
type Link = [channelEnum: string, channel: string, sourceEnum: string];

export type Somebody = {
  nickname: string;
  remark?: string;
  /** Minutes since the last message. */
  ago: number;
  unread?: number;
  lines: string[];
  /** How many phone numbers he has left */
  phones?: number;
  /** Missing if the chat service doesn't know. */
  link?: Link;
  /** What the chat began with: the id of a house that suits what he writes. */
  about?: [kind: CardKind, find: (stock: Stock) => string];
  /** `null` if the chat service has no record of how the chat began. */
  old?: null;
  /** A photo that the broker has sent him last. */
  photo?: (stock: Stock) => string;
  isBlocked?: boolean;
  /** He is a customer of the broker. If they have booked a viewing, the chat is about that. */
  isCustomer?: boolean;
};

const inShenzhen = ({ list }: Stock, lease: HouseLease, use: ActualUse) =>
  list.filter(
    (house) =>
      isOffered(house) &&
      house.isOnSite &&
      house.leaseTypeEnum === lease &&
      house.actualUseEnum === use &&
      house.garden.cityCode === 'SHENZHEN',
  );

const officeNear = (stock: Stock, area: string, size: number) =>
  inShenzhen(stock, 'RENT', 'BUILDING')
    .filter(({ garden }) => garden.businessAreaName === area)
    .toSorted((one, other) => Math.abs(one.coveredArea - size) - Math.abs(other.coveredArea - size))[0];

const officeOfSeats = ({ products }: Stock, seats: number, budget: number) =>
  products.find(
    ({ stationAmount, productAmount, maxPrice = Infinity }) =>
      stationAmount === seats && productAmount > 0 && maxPrice <= budget,
  )!;

const site: Link = ['PAY_BOOTH_VMRA', 'Velmora', 'PC'];

/** Who chats with the first broker: one of each kind that the chat list shows differently. */
export const people: Somebody[] = [
  {
    nickname: '晨曦',
    remark: '陈总 找300平办公室',
    ago: 3,
    unread: 2,
    lines: ['您好，科技园那套还在吗？', '在的，随时可以看房', '这两天哪天方便？', '最好能带上平面图'],
    phones: 1,
    link: site,
    about: ['RENT', (stock) => officeNear(stock, '科技园', 300).roomId],
  },
  {
    nickname: '木子李',
    ago: 26,
    unread: 1,
    lines: ['这套写字楼的物业费是多少？'],
    phones: 1,
    link: ['EXTENSION_ROOM_VMRA', 'Velmora', 'MPWEIXIN'],
    about: ['SALE', (stock) => inShenzhen(stock, 'SALE', 'BUILDING')[0].roomId],
  },
  {
    nickname: '老周',
    remark: '周先生 商铺',
    ago: 74,
    lines: ['铺面可以做餐饮吗？', '可以，有上下水和烟道', '好的，我和合伙人商量一下'],
    phones: 1,
    link: ['MARKETING', '营销工具', 'WAP'],
  },
  {
    nickname: 'A小吴',
    ago: 190,
    unread: 5,
    lines: ['在吗', '想租个小办公室', '4个人用', '预算5000以内', '急'],
    phones: 1,
    link: ['PAY_BOOTH_TRIZ', 'Triz', 'MPDOUYIN'],
    about: ['SHARE', (stock) => officeOfSeats(stock, 4, 5000).shareRoomId],
  },
  {
    nickname: '云上花开',
    ago: 60 * 20,
    lines: ['好的，我定了时间再联系您'],
    link: ['EXTENSION_ROOM_TRIZ', 'Triz', 'APP'],
    isCustomer: true,
  },
  {
    nickname: 'Frank',
    ago: 60 * 27,
    lines: ['价格还能再谈吗？', '我帮您问下运营方，有消息马上回复您'],
    phones: 1,
    about: ['NETWORK', () => '801'],
  },
  {
    nickname: '大海',
    remark: '海哥 厂房',
    ago: 60 * 50,
    lines: ['有没有厂房可以租？想先看看照片', '有一套，图片发您'],
    photo: (stock) => inShenzhen(stock, 'RENT', 'FACTORY').find(({ imgUrl }) => imgUrl)!.imgUrl,
    phones: 2,
    link: ['PAY_BOOTH_VMRA', 'Velmora', 'MPTOUTIAO'],
  },
  {
    nickname: '小鹿',
    ago: 60 * 74,
    lines: ['想了解一下这栋楼，有空我先自己过去转转'],
    phones: 1,
    link: ['PAY_BOOTH_VMRA', 'Velmora', 'MPTOUTIAOSPEED'],
    about: ['BUILDING', () => '1001'],
  },
  {
    nickname: '风清扬',
    ago: 60 * 24 * 6,
    lines: ['暂时不考虑了，有需要再联系'],
    phones: 1,
    link: site,
    old: null,
  },
  {
    nickname: '推广小助手',
    ago: 60 * 24 * 2,
    unread: 1,
    lines: ['低价引流，一天上百条线索'],
    isBlocked: true,
  },
  { nickname: '贷款王经理', ago: 60 * 24 * 9, unread: 1, lines: ['需要资金周转吗？'], isBlocked: true },
];

/** Who chats with the fourth broker. The others have no chats. */
export const fewPeople = people.slice(5, 7);

export const phrases = [
  '您好，很高兴为您服务，请问想找什么区域的办公室？',
  '这套房源今天可以看，您几点方便？',
  '好的，我整理几套合适的房源发给您。',
  '方便留个电话吗？看房前我和您确认时间。',
];
