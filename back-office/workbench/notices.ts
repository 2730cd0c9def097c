/*
 * Opens the office's notices and answers requests to list, read and like them. Who has read or
 * liked what is kept apart from the notices, in two sets of marks in office.workbench. Opening a
 * notice adds a read mark, which takes it off that person's unread count and list.
 */
import { type NoticeRecord, UNREAD_NOTICES } from '../../app/domain/workbench/notices.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Asker, type Fields, page, Refusal } from '../answers.ts';
import { atWork, DAY, minuteOf } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { type NoticeText, noticeTexts, noticeTypes } from './noticeTexts.ts';

/** The home page leaves out the unread ones. */
const types = [
  { id: UNREAD_NOTICES, name: '未读公告' },
  ...Object.entries(noticeTypes).map(([id, name]) => ({ id, name })),
];

/**
 * The ranges don't overlap, so a notice starts with more looks than likes.
 */
function openNotice({ type, daysAgo, title, content }: NoticeText, index: number) {
  const id = `${type}-${index + 1}`;
  const dice = diceOf(id);
  return {
    id,
    type: type as string,
    typedesc: noticeTypes[type],
    title,
    isTop: index < 1,
    publishTime: atWork(Date.now() - daysAgo * DAY),
    likes: dice('likes').between(0, 120),
    looks: dice('looks').between(150, 2400),
    content,
  };
}
export type Notice = ReturnType<typeof openNotice>;

/**
 * Both sets use this form, such as '1004 RULE_NOTICE-6'. Marks built in another way would never
 * match.
 */
const key = ({ id }: Person, notice: Notice) => `${id} ${notice.id}`;

/** Everybody has read the older notices and liked some. */
export function openNotices({ account: { persons } }: Pick<Office, 'account'>) {
  const notices = noticeTexts.map(openNotice);
  const old = notices.filter(({ publishTime }) => publishTime < Date.now() - 5 * DAY);
  // Pairs each person with each wanted notice: 3 persons and 4 notices give 12 marks.
  const marks = (wanted: Notice[]): Set<string> =>
    new Set(persons.flatMap((person) => wanted.map((notice) => key(person, notice))));
  // The index counts within the old notices, so the first, fourth and seventh of those are liked.
  // Whatever is liked at the start is thus also read.
  return { notices, readNotices: marks(old), likedNotices: marks(old.filter((_, index) => index % 3 === 0)) };
}

/**
 * The reader's own like is added on the way out: 40 stored likes show as 41 to somebody who has
 * liked the notice. The stored number stays the same.
 */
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
  'GET /openapi/combo/notice/queryNoticeTypeEnum': () => types,
  'GET /security/notify/notice/getUnreadNotice': ({ office, person }) =>
    office.workbench.notices.filter(isUnread(office, person)).length,
  'GET /security/notify/notice/queryHomePageNotice'({ office, person, query }) {
    // A type that no notice has gives an empty page, not a refusal.
    const ofType =
      query.type === UNREAD_NOTICES ? isUnread(office, person) : ({ type }: Notice) => type === query.type;
    // The difference in isTop is 0 for two notices of the same standing, and then the later one
    // comes first.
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
    // Looks rise once per person, at the first reading. The record is built afterwards, so it
    // already shows the notice as read.
    if (isUnread(office, person)(notice)) {
      office.workbench.readNotices.add(key(person, notice));
      notice.looks++;
    }
    return noticeRecord(office, person, notice);
  },
  'POST /security/notify/notice/noticeLike'(ask) {
    const { office, person, body } = ask;
    const { likeType, noticeId } = body;
    // An unknown notice is refused here, before a mark for it can get into the set.
    const mark = key(person, noticeToRead(ask, noticeId));
    // Liking twice or taking back a like that isn't there changes nothing, as the set holds a mark
    // once at most.
    if (likeType === 'Y') office.workbench.likedNotices.add(mark);
    else if (likeType === 'N') office.workbench.likedNotices.delete(mark);
    else throw new Refusal('E0001', '操作失败');
    return true;
  },
};
