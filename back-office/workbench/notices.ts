import { IMPORTANT_NOTICES, type NoticeRecord, UNREAD_NOTICES } from '../../app/domain/workbench/notices.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Asker, type Fields, page, Refusal } from '../answers.ts';
import { atWork, DAY, HOUR, minuteOf } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';

/** Types of notices, with how many there are. The home page leaves out the unread ones. */
const types: { id: string; name: string; amount: number }[] = [
  { id: UNREAD_NOTICES, name: '未读公告', amount: 0 },
  { id: IMPORTANT_NOTICES, name: '重要通知', amount: 45 },
  { id: 'RULE_NOTICE', name: '平台规则', amount: 12 },
  { id: 'TRAINING_NOTICE', name: '培训活动', amount: 7 },
  { id: 'PRODUCT_NOTICE', name: '产品更新', amount: 3 },
  { id: 'AWARD_NOTICE', name: '表彰奖励', amount: 0 },
];

const titles: Record<string, string[]> = {
  [IMPORTANT_NOTICES]: [
    '关于规范房源价格维护的通知',
    '本周末系统升级，23:00起暂停服务2小时',
    '关于加强客户信息保护、严禁私自外传客户电话及看房记录的重要通知（请各区域全员学习）',
    '国庆假期值班安排',
    '实勘照片审核标准调整说明',
  ],
  RULE_NOTICE: ['房源认领规则（2026版）', '合作分佣争议处理办法', '虚假房源处罚细则'],
  TRAINING_NOTICE: ['新人训练营第12期报名开始', '写字楼谈判技巧分享会', '商圈精耕实战课'],
  PRODUCT_NOTICE: ['看房方案支持一键分享', '地图找房新增画圈功能', '朋友圈助手上线新海报'],
};

const topics = [
  '房源价格维护',
  '实勘照片',
  '带看报备',
  '钥匙管理',
  '客户信息保护',
  '合作分佣',
  '委托合同',
  '看房笔记',
  '投诉处理',
];

/** Titles after those above. Each is said once about each topic. */
const phrases: Record<string, ((topic: string) => string)[]> = {
  [IMPORTANT_NOTICES]: [
    (topic) => `${topic}专项检查结果通报`,
    (topic) => `关于进一步做好${topic}工作的通知`,
    (topic) => `${topic}常见问题解答`,
    (topic) => `${topic}优秀案例分享`,
    (topic) => `${topic}流程更新说明`,
  ],
  RULE_NOTICE: [(topic) => `${topic}管理规定`],
  TRAINING_NOTICE: [(topic) => `${topic}实操课`],
};

const titlesOf = (type: string) => [
  ...titles[type],
  ...(phrases[type] ?? []).flatMap((phrase) => topics.map(phrase)),
];

const paragraphs = (title: string) => [
  `公告“${title}”已发布，请各区域负责人在本周内传达给团队的每一位成员，并做好相应安排。`,
  '如有疑问，请联系所在区域的运营同事，或在“意见反馈”中留言。',
];

function openNotice({ id: type, name }: (typeof types)[number], index: number) {
  const id = `${type}-${index + 1}`;
  const dice = diceOf(id);
  const title = titlesOf(type)[index];
  return {
    id,
    type,
    typedesc: name,
    title,
    isTop: index < 1,
    publishTime: atWork(Date.now() - index * 2 * DAY - dice('publishTime').between(1, 20) * HOUR),
    likes: dice('likes').between(0, 120),
    looks: dice('looks').between(150, 2400),
    content: paragraphs(title),
  };
}
export type Notice = ReturnType<typeof openNotice>;

const key = ({ id }: Person, notice: Notice) => `${id} ${notice.id}`;

/** Everybody has read the older notices and liked some. */
export function openNotices({ account: { persons } }: Pick<Office, 'account'>) {
  const notices = types.flatMap((type) =>
    Array.from({ length: type.amount }, (_, index) => openNotice(type, index)),
  );
  const old = notices.filter(({ publishTime }) => publishTime < Date.now() - 5 * DAY);
  const marks = (wanted: Notice[]): Set<string> =>
    new Set(persons.flatMap((person) => wanted.map((notice) => key(person, notice))));
  return { notices, readNotices: marks(old), likedNotices: marks(old.filter((_, index) => index % 6 === 0)) };
}

function noticeRecord({ workbench }: Office, person: Person, notice: Notice): NoticeRecord & Fields {
  const isLiked = workbench.likedNotices.has(key(person, notice));
  return {
    id: notice.id,
    title: notice.title,
    top: notice.isTop ? 'Y' : 'N',
    hasLook: workbench.readNotices.has(key(person, notice)) ? 'Y' : 'N',
    typedesc: notice.typedesc,
    publishTimeDesc: minuteOf(notice.publishTime),
    hasLike: isLiked ? 'Y' : 'N',
    likeNum: notice.likes + Number(isLiked),
    lookNum: notice.looks,
    content: notice.content,
  };
}

const isUnread = ({ workbench }: Office, person: Person) => {
  return (notice: Notice) => !workbench.readNotices.has(key(person, notice));
};

function noticeToRead({ office: { workbench } }: Asker, id: unknown) {
  const notice = workbench.notices.find((one) => one.id === id);
  if (!notice) throw new Refusal('E0001', '该通知已撤回');
  return notice;
}

export const noticeAnswers: Answers = {
  'GET /openapi/combo/notice/queryNoticeTypeEnum': () => types.map(({ id, name }) => ({ id, name })),
  'GET /security/notify/notice/getUnreadNotice': ({ office, person }) =>
    office.workbench.notices.filter(isUnread(office, person)).length,
  'GET /security/notify/notice/queryHomePageNotice'({ office, person, query }) {
    const ofType =
      query.type === UNREAD_NOTICES ? isUnread(office, person) : ({ type }: Notice) => type === query.type;
    const found = page(
      office.workbench.notices
        .filter(ofType)
        .toSorted(
          (one, other) => Number(other.isTop) - Number(one.isTop) || other.publishTime - one.publishTime,
        ),
      query,
    );
    return { ...found, items: found.items.map((notice) => noticeRecord(office, person, notice)) };
  },
  'GET /security/notify/notice/getHomePageNoticeById'(ask) {
    const { office, person } = ask;
    const notice = noticeToRead(ask, ask.query.id);
    if (isUnread(office, person)(notice)) {
      office.workbench.readNotices.add(key(person, notice));
      notice.looks++;
    }
    return noticeRecord(office, person, notice);
  },
  'POST /security/notify/notice/noticeLike'(ask) {
    const { office, person, body } = ask;
    const { likeType, noticeId } = body;
    const mark = key(person, noticeToRead(ask, noticeId));
    if (likeType === 'Y') office.workbench.likedNotices.add(mark);
    else if (likeType === 'N') office.workbench.likedNotices.delete(mark);
    else throw new Refusal('E0001', '操作失败');
    return true;
  },
};
