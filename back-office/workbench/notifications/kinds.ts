import type { NotifyPageType } from '../../../app/domain/workbench/notifications.ts';

/** What a notification names, and so what its `relateInfo` holds. */
export type Subject = 'house' | 'customer' | 'complaint' | 'appeal' | 'survey' | 'committee' | 'nothing';

type Kind = {
  category: NotifyPageType;
  /** What the list of the category can be narrowed to. */
  group: string;
  type: string;
  title: string;
  /** Follows the name of what it is about. */
  text: string;
  about: Subject;
};

/** One of each way in which a notification leads somewhere, and some that lead nowhere. */
const lines: [NotifyPageType, group: string, type: string, about: Subject, title: string, text: string][] = [
  ['ROLE', '角色变更', 'ROLE_CHANGE', 'house', '拓房角色已变更', '的拓房人已变更为您'],
  ['ROLE', '联系人', 'EDIT_MAJOR_CONTACT', 'house', '主联系人已修改', '的主联系人有更新，请及时核实'],
  [
    'CLUE',
    '新线索',
    'CLUE_NEW',
    'nothing',
    '您有新的线索',
    '一位客户浏览了您的房源并留下电话，请在30分钟内联系',
  ],
  ['CLUE', '线索提醒', 'CLUE_DELAY', 'nothing', '线索即将超时', '您有一条线索尚未联系，超时将进入潜客池'],
  ['ORDER', '客户分配', 'ORDER_ALLOCATE', 'customer', '新客户分配', '已分配给您，请尽快联系'],
  ['ORDER', '客户提醒', 'ORDER_FOLLOW_REMIND', 'customer', '客户跟进提醒', '已3天未跟进，请及时跟进'],
  ['ORDER', '带看报备', 'SAAS_ROOM_REPORT_NOTICE', 'customer', '报备结果通知', '的带看报备已由招商专员确认'],
  [
    'ORDER',
    '看房方案',
    'LOOK_ROOM_PLAN_ORDER',
    'customer',
    '客户确认了看房方案',
    '已确认看房方案，请安排带看',
  ],
  ['ROOM', '房源审核', 'ROOM_AUDIT_PASS', 'house', '房源审核通过', '已通过审核并上架'],
  ['ROOM', '房源变动', 'AUTO_OFF_THE_SHELF', 'house', '房源自动下架', '超过90天未维护，已自动下架'],
  ['ROOM', '房源审核', 'LACK_OF_EVIDENCE', 'house', '验真证据不足', '验真证据不足，请在24小时内补充'],
  ['ROOM', '房源变动', 'ROOM_UPDATE', 'house', '房源信息变更', '的价格已被修改，请核实'],
  ['APPOINT', '实勘审核', 'APPOINT_AUDIT_REJECT', 'survey', '实勘审核驳回', '的实勘照片不清晰，请重新上传'],
  ['APPOINT', '实勘变动', 'APPOINT_UPDATE', 'house', '实勘已更新', '的实勘照片已更新'],
  ['TRADE', '合同', 'CONTRACT_PASS', 'customer', '合同审核通过', '的成交合同已通过审核'],
  [
    'ENTRUST',
    '委卖',
    'COMMITTEE_UPDATE',
    'committee',
    '委卖需要修改',
    '的委卖合同缺少签字页，请修改后重新提交',
  ],
  ['ENTRUST', '委托', 'ENTRUST_PASS', 'house', '委托审核通过', '的委托已生效'],
  ['ROOM_NOTE', '笔记审核', 'ROOM_NOTE_AUDIT_PASS', 'house', '看房笔记审核通过', '的看房笔记已发布'],
  ['ROOM_NOTE', '笔记删除', 'ROOM_NOTE_DELETE', 'house', '看房笔记被删除', '的看房笔记含有违规内容，已删除'],
  ['COMPLAINT', '投诉处理', 'COMPLAINT_RESULT', 'complaint', '投诉有新进展', '已有处理结果，请查看'],
  ['COMPLAINT', '申诉处理', 'ROOM_APPEAL_VALID', 'complaint', '申诉成立', '的申诉成立，处罚已撤销'],
  ['OTHER', '申诉', 'ROOM_REVIEW_APPEAL_INVALID', 'appeal', '复审申诉不成立', '的复审申诉不成立'],
  ['OTHER', '系统', 'SYSTEM', 'nothing', '系统通知', '您的账号在新设备上登录，如非本人操作请修改密码'],
];

export const kinds: Kind[] = lines.map(([category, group, type, about, title, text]) => ({
  category,
  group,
  type,
  about,
  title,
  text,
}));

/** How the server names the groups. */
export const groupKey = (category: string, group: string) =>
  `${category}_${kinds.filter((kind) => kind.category === category).findIndex((kind) => kind.group === group) + 1}`;
