/*
 * Answers the requests about a broker's visitors: pages and counts of what they did, details,
 * follow-ups and the blacklist. Lists start from ownVisitors, while requests that name a visitor
 * go through ownVisitor, which refuses those of other brokers. Both hand out the office's own
 * objects, so setting isRead or isBlack here is the update itself, and later answers show it.
 * Interactions are kept newest first, and sorting and rows rely on that by reading the first one.
 */
import {
  BLACKLISTED,
  LINKED,
  type VisitorDataCounts,
  type VisitorRecord,
  type VisitorTagModel,
} from '../../../app/domain/leads/visitors.ts';
import { type Answers, type Ask, type Asker, page, Refusal } from '../../answers.ts';
import { minuteOf, momentIn } from '../../calendar.ts';
import { ownVisitor } from '../whose.ts';
import { tagsOf, type Visitor } from './books.ts';

type Period = { interactStartTime?: string; interactEndTime?: string };

const mark = (name: string): VisitorTagModel => ({ id: '', name, type: 'OFFICE' });

/**
 * The blacklisted and linked marks are worked out from the visitor's state for each answer and
 * come first, so they needn't be kept in tagIds. An id in tagIds that tagsOf doesn't list is left
 * out.
 */
const tagsSetOn = (ask: Asker, { isBlack, orderId, tagIds }: Visitor) => [
  ...(isBlack ? [mark(BLACKLISTED)] : []),
  ...(orderId ? [mark(LINKED)] : []),
  ...tagsOf(ask).filter(({ id }) => tagIds.includes(id)),
];

const headOf = (ask: Asker, visitor: Visitor) => ({
  visitorId: visitor.visitorId,
  visitorName: visitor.visitorName,
  imageUrl: visitor.imageUrl,
  visitorTagModels: tagsSetOn(ask, visitor),
});

/**
 * Count and time cover the whole history, even where the list was filtered by a period. A visitor
 * needs at least one interaction, or reading the first one throws.
 */
const rowOf = (ask: Asker, visitor: Visitor): VisitorRecord => ({
  ...headOf(ask, visitor),
  interactCount: visitor.interactions.length,
  updateTime: visitor.interactions[0].moment,
  read: visitor.isRead,
  businessSegments: visitor.businessSegments,
  requirementType: visitor.requirementType,
});

function interactionsIn({ interactions }: Visitor, { interactStartTime, interactEndTime }: Period) {
  // A missing time stays undefined and leaves that side of the period open.
  const [start, end] = [interactStartTime, interactEndTime].map((time) => time && momentIn(time));
  // The added 999 ms take in the whole last second: an end of 18:00:59.000 still covers
  // 18:00:59.500.
  return interactions.filter(({ moment }) => (!start || moment >= start) && (!end || moment <= end + 999));
}

const ownVisitors = ({ office, person }: Asker) =>
  office.leads.visitors.filter(({ ownerId }) => ownerId === person.id);

const latest = ({ interactions }: Visitor) => interactions[0].moment;

/** Whoever came last comes first, unless the list asks for the opposite. */
function inOrder(visitors: Visitor[], order?: string) {
  // The sort makes a copy, so the reverse below doesn't reorder the caller's list.
  const newestFirst = visitors.toSorted((one, other) => latest(other) - latest(one));
  return order === 'TIME_MIN' ? newestFirst.reverse() : newestFirst;
}

const blacklist =
  (isBlack: boolean) =>
  (ask: Ask<unknown, { ids: string[] }>): boolean => {
    // All ids are looked up before the first change, so one refused id leaves every visitor as he
    // was.
    const visitors = ask.body.ids.map((id) => ownVisitor(ask, id));
    if (!visitors.length) throw new Refusal('E0001', '请选择访客');
    for (const visitor of visitors) visitor.isBlack = isBlack;
    return true;
  };

export const visitorAnswers: Answers = {
  'GET /security/visitor/visitor/pageVisitor'(ask) {
    const { query } = ask;
    // Without `black` in the query the comparison is with false, so the list shows those who
    // aren't blacklisted. A visitor with nothing in the period drops out.
    const found = ownVisitors(ask).filter(
      (visitor) => visitor.isBlack === (query.black === 'true') && interactionsIn(visitor, query).length,
    );
    const { items, ...counts } = page(inOrder(found, query.timeSortEnum), query);
    return { ...counts, items: items.map((visitor) => rowOf(ask, visitor)) };
  },

  'GET /security/visitor/visitor/getVisitorDataAmount'(ask) {
    // Blacklisted visitors count here too. Searches are collected as well, but no amount is given
    // for them.
    const kinds = ownVisitors(ask).flatMap((visitor) =>
      interactionsIn(visitor, ask.query).map(({ kind }) => kind),
    );
    const amount = (wanted: keyof VisitorDataCounts) => kinds.filter((kind) => kind === wanted).length;
    return {
      visitCard: amount('visitCard'),
      shareCard: amount('shareCard'),
      visitRoom: amount('visitRoom'),
      shareRoom: amount('shareRoom'),
    };
  },

  /** Marks the visitor as read. */
  'GET /security/visitor/visitor/getVisitorDetail'(ask) {
    const visitor = ownVisitor(ask, ask.query.visitorId);
    // This also takes him out of the number of new visitors that leadsToDo gives.
    visitor.isRead = true;
    return { ...headOf(ask, visitor), black: visitor.isBlack };
  },

  'GET /security/visitor/visitor/interactionVisitorPage'(ask) {
    const { items, ...counts } = page(ownVisitor(ask, ask.query.visitorId).interactions, ask.query);
    return { ...counts, items: items.map(({ text, moment }) => ({ text, createTime: minuteOf(moment) })) };
  },

  'GET /security/visitor/visitor/selectVisitorFollowList'(ask) {
    const { items, ...counts } = page(ownVisitor(ask, ask.query.visitId).follows, ask.query);
    return { ...counts, items: items.map(({ moment, ...follow }) => ({ ...follow, createTime: moment })) };
  },

  'POST /security/visitor/visitor/saveVisitorFollows'(ask) {
    const { content, visitId } = ask.body;
    if (!content) throw new Refusal('E0001', '请输入跟进信息');
    const follow = { content, personName: ask.person.name, moment: Date.now() };
    // Put in front, since the follow-up list is paged in the order kept here.
    ownVisitor(ask, visitId).follows.unshift(follow);
    return true;
  },

  'POST /security/visitor/visitor/addBlackList': blacklist(true),
  'POST /security/visitor/visitor/deleteBlackList': blacklist(false),
};
