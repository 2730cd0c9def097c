import type { Conversation } from './Conversation';

const MINUTE = 60_000;

/** Who writes, how many minutes ago, how many messages are unread, and what was said last. */
const people: [nickname: string, remark: string, ago: number, unread: number, lines: string[]][] = [
  [
    '晨曦',
    '陈总 找300平办公室',
    3,
    2,
    ['您好，科技园那套还在吗？', '在的，今天可以看房', '下午三点方便吗？', '最好能带上平面图'],
  ],
  ['木子李', '', 26, 1, ['这套写字楼的物业费是多少？']],
  ['老周', '周先生 商铺', 74, 0, ['铺面可以做餐饮吗？', '可以，有上下水和烟道', '好的，我和合伙人商量一下']],
  ['A小吴', '', 190, 5, ['在吗', '想租个小办公室', '4个人用', '预算5000以内', '急']],
  ['云上花开', '何女士 复看', 60 * 20, 0, ['明天几点见？', '上午十点，大堂见']],
  ['Frank', '', 60 * 27, 0, ['价格还能再谈吗？', '我帮您问下业主，稍后回复您']],
  ['大海', '海哥 厂房', 60 * 50, 0, ['有没有带行车的厂房？', '有一套，图片发您了']],
  ['小鹿', '', 60 * 74, 0, ['谢谢，已经签好合同了']],
  ['风清扬', '', 60 * 24 * 6, 0, ['暂时不考虑了，有需要再联系']],
];
const blocked: typeof people = [
  ['推广小助手', '', 60 * 24 * 2, 8, ['低价引流，一天上百条线索']],
  ['贷款王经理', '', 60 * 24 * 9, 3, ['需要资金周转吗？']],
];

const open =
  (isBlocked: boolean) =>
  ([nickname, remark, ago, unreadCount, lines]: (typeof people)[number], index: number): Conversation => {
    const imUserId = `S-U-${isBlocked ? 9 : 1}${String(index + 1).padStart(3, '0')}`;
    return {
      imUserId,
      nickname,
      remark,
      isBlocked,
      unreadCount,
      messages: lines.map((text, line) => ({
        id: `${imUserId}-${line + 1}`,
        time: Date.now() - (ago + (lines.length - 1 - line) * 2) * MINUTE,
        // They take turns, up to what the broker has not read yet.
        isOwn: line % 2 > 0 && line < lines.length - unreadCount,
        text,
      })),
    };
  };

/** The first broker chats a lot, an ordinary one a little, the others not at all. */
export function practiceChats(phone?: string) {
  if (phone === '13800000001') return [...people.map(open(false)), ...blocked.map(open(true))];
  return phone === '13800000004' ? people.slice(5, 7).map(open(false)) : [];
}
