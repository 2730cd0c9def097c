/*
 * Holds the table of notification types and derives from it both the compile-time types and the
 * runtime list. A line ties a type to its category, group, subject and words; `IdsFor` follows the
 * subject to the ids that a sender must supply, while `kinds` serves lookups by type or category.
 * A new line extends `NotifyType` by itself. The order of lines matters, since `groupKey` numbers
 * groups by their position.
 */
import type { NotifyPageType } from '../../../app/domain/workbench/notifications.ts';

/**
 * Shared by three subjects, because a survey and a committee are opened by way of their house and
 * add their own ids to these.
 */
type HouseIds = { roomId: string; roomTentSaleType: string };

/** What a notification can be about, with the ids by which the app opens it. */
type Subjects = {
  house: HouseIds;
  customer: { orderId: string };
  complaint: { complaintId: string };
  appeal: { appealId: string };
  survey: HouseIds & { appointId: string };
  committee: HouseIds & { roomNo: string; committeeId: string };
  /**
   * Such a notification opens nothing: null ids become a null `relateInfo`.
   */
  nothing: null;
};
type Subject = keyof Subjects;

/** `group` is a filter inside the category. `text` follows the name of the subject. */
type Line = [NotifyPageType, group: string, type: string, Subject, title: string, text: string];

/**
 * `as const` keeps the literal strings from which the types below are derived, and `satisfies`
 * checks the shape of each line without widening them. A type should stand in one line only, as
 * lookups by type take the first that matches.
 */
const news = [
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
  [
    'APPOINT',
    '实勘审核',
    'APPOINT_AUDIT_REJECT',
    'survey',
    '实勘审核驳回',
    '的实勘照片未通过审核，请查看驳回原因',
  ],
  ['APPOINT', '实勘变动', 'APPOINT_UPDATE', 'house', '实勘已更新', '的实勘照片已更新'],
  ['TRADE', '合同', 'CONTRACT_PASS', 'customer', '合同审核通过', '的成交合同已通过审核'],
  ['ENTRUST', '委卖', 'COMMITTEE_UPDATE', 'committee', '委卖需要修改', '的委卖信息有误，请修改后重新提交'],
  ['ENTRUST', '委托', 'ENTRUST_PASS', 'house', '委托审核通过', '的委托已生效'],
  ['ROOM_NOTE', '笔记审核', 'ROOM_NOTE_AUDIT_PASS', 'house', '看房笔记审核通过', '的看房笔记已发布'],
  ['ROOM_NOTE', '笔记删除', 'ROOM_NOTE_DELETE', 'house', '看房笔记被删除', '的看房笔记含有违规内容，已删除'],
  ['COMPLAINT', '投诉处理', 'COMPLAINT_RESULT', 'complaint', '投诉有新进展', '已有处理结果，请查看'],
  ['COMPLAINT', '申诉处理', 'ROOM_APPEAL_VALID', 'complaint', '申诉成立', '的申诉成立，处罚已撤销'],
  ['OTHER', '申诉', 'ROOM_REVIEW_APPEAL_INVALID', 'appeal', '复审申诉不成立', '的复审申诉不成立'],
  ['OTHER', '系统', 'SYSTEM', 'nothing', '系统通知', '您的账号在新设备上登录，如非本人操作请修改密码'],
  ['ORDER', '客户提醒', 'COOPERATION_CONFIRM', 'customer', '合作已确认', '同意了您的客户合作分佣'],
  ['ORDER', '客户提醒', 'COOPERATION_REJECT', 'customer', '合作被拒绝', '拒绝了您的客户合作分佣'],
  ['ROOM', '房源变动', 'EXPAND_CONFIRM_INVALID', 'house', '房源已转无效', '已由拓房人确认转无效'],
  ['ROOM', '房源审核', 'ATTACHE_CONFIRM_INVALID', 'house', '转无效申请已通过', '经平台核实，已转无效'],
  ['ROOM', '房源审核', 'ATTACHE_CONFIRM_VALID', 'house', '转无效申请未通过', '经平台核实仍然有效'],
  ['ROOM', '房源审核', 'VERIFY_PASS', 'house', '房源验真通过', '已通过验真'],
  ['ROOM', '房源审核', 'VERIFY_REJECT', 'house', '房源验真未通过', '未通过验真'],
  ['ENTRUST', '委托', 'ENTRUST_REJECT', 'house', '委托审核未通过', '的委托未通过审核，请修改后重新提交'],
  ['ENTRUST', '委卖', 'COMMITTEE_PASS', 'house', '委卖审核通过', '的委卖已通过审核'],
  ['ENTRUST', '委卖', 'COMMITTEE_REVOKED', 'house', '委卖已撤销', '的委卖已撤销'],
  ['ENTRUST', '委卖', 'COMMITTEE_REVOKE_REJECT', 'house', '委卖撤销未通过', '的委卖撤销申请未通过审核'],
  ['ROOM_NOTE', '笔记审核', 'ROOM_NOTE_AUDIT_REJECT', 'house', '看房笔记审核未通过', '的看房笔记未通过审核'],
  // In this category the app opens the complaint, not the appeal.
  ['OTHER', '申诉', 'ROOM_APPEAL_INVALID', 'appeal', '申诉不成立', '的申诉不成立'],
  [
    'OTHER',
    '申诉',
    'ROOM_APPEAL_LACK_OF_EVIDENCE',
    'appeal',
    '申诉证据不足',
    '的申诉证据不足，请在24小时内补充',
  ],
  ['OTHER', '申诉', 'ROOM_REVIEW_APPEAL_VALID', 'appeal', '复审申诉成立', '的复审申诉成立'],
] as const satisfies Line[];

/**
 * The union of all lines, so that index 2 gives the union of their type names.
 */
type News = (typeof news)[number];
export type NotifyType = News[2];
/**
 * Picks the line whose third item is `Type`, reads its subject and looks up the ids. For
 * 'APPOINT_AUDIT_REJECT' the subject is `survey`, so the ids are those of a house plus
 * `appointId`.
 */
export type IdsFor<Type extends NotifyType> = Subjects[Extract<
  News,
  readonly [unknown, unknown, Type, ...unknown[]]
>[3]];

/**
 * Leaves out the subject, which serves the types alone. The parameter is widened to `Line`, so
 * `type` comes out as a plain string and can be compared with whatever string a caller passes.
 */
const kindOf = ([category, group, type, , title, text]: Readonly<Line>) => ({
  category,
  group,
  type,
  title,
  text,
});
export type Kind = ReturnType<typeof kindOf>;

/**
 * Keeps the order of the table, on which `groupKey` relies: it takes the place of a group's first
 * line among the lines of its category. In ORDER, 客户分配, 客户提醒 and 带看报备 come first, so the last of
 * them is ORDER_3. Putting a line with a new group before them would shift these keys; a group
 * that isn't found gets the number 0.
 */
export const kinds = news.map(kindOf);

/** The server's key of a group: the category with a number. */
export const groupKey = (category: string, group: string) =>
  `${category}_${kinds.filter((kind) => kind.category === category).findIndex((kind) => kind.group === group) + 1}`;
