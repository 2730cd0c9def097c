/*
 * Holds the labels of complaint types and states, the time limits, and the reasons that belong to
 * each type. The label maps also define the union types, so adding a key widens the type. The
 * separate lists of reasons are gathered in one table by type, and complaintReasons reads it and
 * adapts the wording to the use of the house.
 */
import { type EnumItem, items } from '../enumItems.ts';
import type { ActualUse } from '../houses/houses.ts';

export const complaintTypes = {
  ROOM: '拓房',
  APPOINT: '实勘',
  ENTRUST: '委卖(委托)',
  KEYREMARK: '钥匙',
  CHANGEINFO: '跟进',
  NOTE: '看房笔记',
  BANDLOOK: '带看',
  COOPERATION: '合作',
  TRANSACTION: '交易',
  LINE: '红黄线',
  ABNORMAL_NUMBER: '异常潜客',
};
/** `EXTRANET` also has reasons, but the form doesn't offer it. */
export type ComplaintType = keyof typeof complaintTypes | 'EXTRANET';

export const complaintStatuses = {
  READY_ACCEPTANCE: '待受理',
  ACCEPTED: '受理中',
  LACK_OF_EVIDENCE: '证据不足',
  COMPLAINT_VALID: '投诉有效',
  COMPLAINT_INVALID: '投诉无效',
  COMPLAINT_ABOLISH: '投诉废除',
};
export type ComplaintStatus = keyof typeof complaintStatuses;

/**
 * Appeals have states of their own. Even "evidence is lacking" has another key here than in
 * complaintStatuses, so the two can't be exchanged.
 */
export const complaintAppealStatuses = {
  APPEAL_READY_ACCEPTANCE: '申诉待受理',
  APPEAL_ACCEPTED: '申诉已受理',
  APPEAL_LACK_OF_EVIDENCE: '证据不足',
  APPEAL_VALID: '申诉通过',
  APPEAL_REJECT: '申诉驳回',
};
export type ComplaintAppealStatus = keyof typeof complaintAppealStatuses;

/** Milliseconds after the office's answer in which a broker may appeal, and in which he may add evidence. */
export const APPEAL_WINDOW = 48 * 3_600_000;
/**
 * 24 × 3,600,000 = 86,400,000 ms, half as long as the window for an appeal.
 */
export const SUPPLEMENT_WINDOW = 24 * 3_600_000;
/** Milliseconds after a lead has come in which it can be complained about. */
export const LEAD_WINDOW = 72 * 3_600_000;

/**
 * Built from the labels alone, so EXTRANET is missing here although it has an entry in the table
 * of reasons.
 */
export const complaintReasonEnumList = items(complaintTypes);

export const ROOMLIST = items({
  COVER_ROOM: '捂房',
  PRIVATE_ROOM: '私藏房源',
  ROOM_PRIVATE_PHONE: '私藏业主方电话',
  ROOM_VIOLATIONS_DELETE_PHONE: '违规删除电话',
  ROOM_FALSE: '虚假房源',
  ROOM_VIOLATIONS_COVER: '违规拓房',
  ROOM_VIOLATIONS_UPDATE: '违规改房',
  ROOM_VIOLATIONS_INSER_PHONE: '违规新增无效电话',
  ROOM_VIOLATIONS_UPDATE_PRICE_AREA: '违规改价/面积',
  ROOM_DELIBERATELY_NO_VERIFICATION: '故意不核销',
  ROOM_INFO_NO_TIMELY: '基本信息更新不及时',
});
export const APPOINTLIST = items({ APPOINT_FALSE: '虚假实勘', APPOINT_UNQUALIFIED: '不合格实勘' });
/**
 * The prefix of the keys matters: isCommission is true for COMMITTEE_FALSE and false for
 * ENTRUST_FALSE. A new reason about the sales contract must start with COMMITTEE to be recognised.
 */
export const ENTRUSTLIST = items({
  ENTRUST_FALSE: '委托：虚假委托',
  ENTRUST_UNQUALIFIED: '委托：不合格委托',
  COMMITTEE_FALSE: '委卖： 虚假委卖',
  COMMITTEE_INVALID: '委卖：失效委卖',
});
/** Whether it is about the sales contract (委卖), for which another broker may be responsible. */
export const isCommission = (reason: string) => reason.startsWith('COMMITTEE');
export const KEYREMARKLIST = items({
  KEYREMARK_PRIVATE: '私藏钥匙',
  KEYREMARK_FALSE: '虚假钥匙',
  KEYREMARK_LOSS: '遗失钥匙',
  KEYREMARK_INVALID: '失效钥匙',
});
export const CHANGEINFOLIST = items({ CHANGEINFO_FALSE: '虚假跟进', CHANGEINFO_UNQUALIFIED: '不合格跟进' });
export const EXTRANETLIST = items({ EXTRANET_VIOLATIONS: '房评或标题违规' });
export const BANDLOOKLIST = items({ BANDLOOK_FALSE: '虚假带看' });
export const COOPERATIONLIST = items({ COOPERATION_MIX: '搅单抢单', COOPERATION_DISPUTE: '合作纠纷' });
export const TRANSACTIONLIST = items({
  TRANSACTION_NO_REGULATIONS: '未按规定收佣',
  TRANSACTION_BYPASS: '绕开平台交易',
  TRANSACTION_HINDER: '阻碍交易',
  TRANSACTION_BORROWING_TREE: '借盘上数',
  TRANSACTION_LATE: '晚录交易报告',
});
export const LINELIST = items({ LINE_BLACK: '黑线', LINE_RED: '红线', LINE_YELLOW: '黄线' });
export const STALKERlIST = items({ ABNORMAL_NUMBER_EMPTY_NUMBER: '空号' });

/**
 * Written out in full because these reasons carry a desc. The first one contains 铺位亮点, which
 * complaintReasons looks for literally. If that phrase is reworded here, the replacement finds
 * nothing and all houses get the wording for shops.
 */
export const NOTELIST: readonly EnumItem<string>[] = [
  {
    id: 'NOTE_PLAGIARISM',
    name: '笔记内容抄袭',
    desc: '和他人的笔记100%重复、多条笔记的铺位亮点、更多优势填写一样等',
  },
  {
    id: 'NOTE_FALSE',
    name: '虚假笔记',
    desc: '填写地名，楼盘名，格局，朝向，装修、单价，面积等基础信息与实际不符合',
  },
  {
    id: 'NOTE_MEANINGLESS',
    name: '笔记无意义表达',
    desc: '出现错别字、语句不通畅、不当承诺、极限词语、为充字数而将内容或标点、空格重复填写',
  },
  { id: 'NOTE_EXISTING', name: '仅描述网站已有字段', desc: '不限于格局4+1；朝东；精装修；使用率70%，面积等' },
  {
    id: 'NOTE_SENSITIVE',
    name: '敏感词/变形敏感词',
    desc: '带有《广告法》禁止的词句以符号/空格等隔开、拼音、英文、繁体字描写',
  },
  { id: 'NOTE_PERSONAL_INFORMATION', name: '含个人信息', desc: '姓名、手机号、微信号、QQ号等一切联络方式等' },
  { id: 'NOTE_IRRELEVANT', name: '笔记内容与房源无关', desc: '在A房推B房、填写与房源无关的内容等' },
  {
    id: 'NOTE_CONTENT_MISMATCH',
    name: '主题与填写内容不符',
    desc: '笔记项是户型装修，内容描述的却是大厦亮点',
  },
];

/**
 * The Record type demands an entry for every ComplaintType, so a type added without reasons
 * doesn't compile.
 */
const reasons: Record<ComplaintType, readonly EnumItem<string>[]> = {
  ROOM: ROOMLIST,
  APPOINT: APPOINTLIST,
  ENTRUST: ENTRUSTLIST,
  KEYREMARK: KEYREMARKLIST,
  CHANGEINFO: CHANGEINFOLIST,
  NOTE: NOTELIST,
  BANDLOOK: BANDLOOKLIST,
  COOPERATION: COOPERATIONLIST,
  TRANSACTION: TRANSACTIONLIST,
  LINE: LINELIST,
  ABNORMAL_NUMBER: STALKERlIST,
  EXTRANET: EXTRANETLIST,
};

/** Some explanations of the reasons differ between shops and other houses. */
export function complaintReasons(type: ComplaintType, actualUse?: ActualUse) {
  // Hands out the shared list itself, not a copy, so callers must not change it. The use of the
  // house counts for NOTE only.
  if (type !== 'NOTE' || actualUse === 'SHOP') return reasons[type];
  // Reached for NOTE with any use but SHOP, also when the use is undefined. Each reason is copied,
  // because writing to NOTELIST itself would spoil the wording for later calls about shops. Texts
  // without 铺位亮点 stay as they are, and a missing desc stays undefined.
  return NOTELIST.map((reason) => ({ ...reason, desc: reason.desc?.replace('铺位亮点', '户型装修') }));
}
