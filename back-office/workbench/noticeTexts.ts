/*
 * Holds the wording of the office's notices and the names of their types, as plain data. The
 * notices module turns each text into a notice when the books are opened, and also offers the type
 * names as a list to choose from. Ages are given in days instead of dates, so the notices are as
 * old in one run as in another. A text's place in the list counts, because its id is made from its
 * type and position.
 */
import { IMPORTANT_NOTICES } from '../../app/domain/workbench/notices.ts';

/** Of the last type there are none. */
export const noticeTypes = {
  [IMPORTANT_NOTICES]: '重要通知',
  RULE_NOTICE: '平台规则',
  TRAINING_NOTICE: '培训活动',
  PRODUCT_NOTICE: '产品更新',
  AWARD_NOTICE: '表彰奖励',
};

/**
 * A text put in the middle shifts the ids after it: the first rule is sixth and gets
 * RULE_NOTICE-6, but would become RULE_NOTICE-7.
 */
export type NoticeText = {
  /**
   * Tied to the keys above, so each text has a type name to show.
   */
  type: keyof typeof noticeTypes;
  /**
   * Counted back from the moment of opening; 1.4 means 33.6 hours. Texts older than five days
   * start as read by everybody, newer ones as unread.
   */
  daysAgo: number;
  title: string;
  content: string[];
};

/** They tell the office's own rules, and hold in any season. The first one stays above the others. */
export const noticeTexts: NoticeText[] = [
  {
    type: IMPORTANT_NOTICES,
    daysAgo: 12.3,
    title: '关于加强客户信息保护、严禁私自外传客户电话及看房记录的重要通知（请各区域全员学习）',
    content: [
      '客户电话、微信和看房记录只用于本人跟进，不得截图外传，也不得提供给同行。',
      '查看潜客号码会留下记录，每人每天最多查看10个。转岗或离职前，请在客户详情里写清跟进情况。',
      '一经发现外传，将停用账号并追究责任。请各区域经理在晨会上组织学习。',
    ],
  },
  {
    type: IMPORTANT_NOTICES,
    daysAgo: 1.4,
    title: '实勘照片审核标准调整说明',
    content: [
      '每套房源至少上传4张照片。写字楼按格局拍摄：有独立办公室的拍办公室，有开间的拍开间。',
      '模糊、过暗的照片会被退回，拍到门牌、车牌或人脸请先打码。',
      '被驳回后按驳回原因补拍即可，已通过的照片无需重传。',
    ],
  },
  {
    type: IMPORTANT_NOTICES,
    daysAgo: 23.6,
    title: '长期未维护的房源将自动下架',
    content: [
      '房源超过90天没有跟进或更新，系统会自动下架并通知拓房人。',
      '下架的房源转为资料房源。核实仍在租售的，编辑后即可重新上架。',
    ],
  },
  {
    type: IMPORTANT_NOTICES,
    daysAgo: 41.2,
    title: '每周四凌晨系统维护，请提前保存录入内容',
    content: ['每周四1:00至3:00为系统维护时间，期间可能无法登录。', '未提交的房源和客户资料请提前保存。'],
  },
  {
    type: IMPORTANT_NOTICES,
    daysAgo: 66.7,
    title: '带看前请先报备',
    content: [
      '有招商专员的楼盘，请在预约带看后提交报备，等专员确认后再带客户到场。',
      '带看开始前2小时内不能再变更时间，临时有变请直接联系客户和陪看同事。',
    ],
  },
  {
    type: 'RULE_NOTICE',
    daysAgo: 18.4,
    title: '房源认领规则',
    content: [
      '没有拓房人的房源和业主委托的房源，都可以在“认领房源”中认领。认领后您就是拓房人，请尽快联系业主核实价格。',
      '新录入或新认领的房源有15天保护期，期间其他同事不能重复录入。',
    ],
  },
  {
    type: 'RULE_NOTICE',
    daysAgo: 52.1,
    title: '客户合作分佣办法',
    content: [
      '合作由客户归属人发起，每组最多两位合作人，比例合计100%。',
      '所有合作人确认后生效。比例变更后需要重新确认，已成交的客户不能再改。',
    ],
  },
  {
    type: 'RULE_NOTICE',
    daysAgo: 88.9,
    title: '投诉与申诉的时限',
    content: [
      '投诉成立后，被投诉人可在48小时内申诉，逾期不再受理。',
      '证据不足的，请在24小时内补充。潜客号码有误的，请在收到后72小时内投诉。',
    ],
  },
  {
    type: 'TRAINING_NOTICE',
    daysAgo: 3.7,
    title: '写字楼谈判技巧分享会，每周五下午开讲',
    content: [
      '每周五16:00，由当月成交的同事复盘一单：怎么谈免租期，怎么让业主接受付款方式。',
      '地点在各战区会议室，无需报名。请带上自己正在谈的客户，现场一起想办法。',
    ],
  },
  {
    type: 'TRAINING_NOTICE',
    daysAgo: 30.5,
    title: '新人训练营长期招募学员',
    content: [
      '入职三个月内的同事都可以参加，每期三天：第一天跑盘，第二天练电话，第三天跟师傅带看。',
      '满12人开班。报名请找所在团队的区域经理。',
    ],
  },
  {
    type: 'PRODUCT_NOTICE',
    daysAgo: 9.2,
    title: '看房方案可以一键分享给客户',
    content: [
      '在客户详情里选好房源并生成看房方案，即可分享到微信。',
      '客户勾选想看的房源后，首页会出现待办，点开就能预约带看。',
    ],
  },
  {
    type: 'PRODUCT_NOTICE',
    daysAgo: 47.8,
    title: '地图找房支持画圈',
    content: ['在地图上用手指画一个圈，只看圈内的楼盘和房源。', '画圈后仍可按面积和价格筛选。'],
  },
];
