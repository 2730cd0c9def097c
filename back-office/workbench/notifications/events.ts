/*
 * Derives from the office's records what brokers would have been notified of. Records are turned
 * into tuples of type, person, moment and subject whether or not the thing has happened: where a
 * condition fails, the moment in the tuple is falsy. `eventsIn` joins the lists without sorting or
 * filtering them, so its caller has to drop tuples without a moment, with one still to come, or
 * for somebody outside the crew, as `openNotifications` does.
 */
import { nameOf } from '../../account/persons.ts';
import { DAY } from '../../calendar.ts';
import { isOpen } from '../../complaints/books.ts';
import { contractsOf } from '../../customers/contracts.ts';
import { shortName } from '../../geography/gardens.ts';
import type { House } from '../../houses/stock/house.ts';
import { isOffered } from '../../houses/stock/isOffered.ts';
import type { Office } from '../../office.ts';
import { isProduct, type Room, roomWith } from '../../viewings/rooms.ts';
import { aboutHouse } from '../houseTexts.ts';
import type { IdsFor, NotifyType } from './kinds.ts';
import type { About } from './notifyBroker.ts';

/**
 * `workbench` isn't among the picked parts, so events can't depend on the notifications that are
 * made from them.
 */
export type Known = Pick<
  Office,
  'account' | 'houses' | 'surveys' | 'notes' | 'customers' | 'viewings' | 'leads' | 'complaints'
>;

/** What has happened, whom it concerns, and when. What has no moment hasn't happened. */
export type Event = {
  /**
   * Mapping over the types and indexing the result gives a union of tuples, one for each type, so
   * the compiler checks that the ids suit the type. `false` is a permitted moment because
   * `condition && time` yields it.
   */
  [Type in NotifyType]: [Type, personId: string, at: number | false | null | undefined, About<IdsFor<Type>>];
}[NotifyType];

function ofHouse(house: House): Event[] {
  const { expandId, claimantId, entrustTime, committeeTime, committee } = house;
  const progress = house.roomProcessStatusEnum;
  // The claimant of a house gets ROLE_CHANGE. Without `!claimantId`, `expandId` would be told of
  // ROOM_AUDIT_PASS for a claimed house as well.
  const isListed = isOffered(house) && progress !== 'TO_AUDIT' && !claimantId;
  // The event is dated one DAY before `verifyTime`, so a house with this status needs that time:
  // Wednesday 10:00 gives an event of Tuesday 10:00.
  const isUnproved = house.verifyStatusEnum === 'LACK_OF_EVIDENCE';
  const isEntrusted = house.entrust?.entrustStatusEnum === 'PASS';
  const isContract = (state: string) => committee?.saleCommitteeAuditTypeEnum === state;
  const about = aboutHouse(house);
  // COMMITTEE_UPDATE takes more ids than the other events of a house. Without a committee the id
  // is empty, but then `isContract` is false too and the tuple has no moment.
  const ids = { ...about.ids, roomNo: house.roomNo, committeeId: committee?.committeeId ?? '' };
  return [
    ['ROLE_CHANGE', claimantId, house.claimTime, about],
    ['ROOM_AUDIT_PASS', expandId, isListed && house.expandTime, about],
    ['AUTO_OFF_THE_SHELF', expandId, progress === 'INFORMATION' && house.invalidTime, about],
    ['LACK_OF_EVIDENCE', expandId, isUnproved && house.verifyTime! - DAY, about],
    ['ENTRUST_PASS', house.entrustOperatorId, isEntrusted && entrustTime, about],
    ['COMMITTEE_PASS', house.committeeOperatorId, isContract('PASS') && committeeTime, about],
    [
      'COMMITTEE_UPDATE',
      house.committeeOperatorId,
      isContract('MODIFIED') && committeeTime,
      { ...about, ids },
    ],
  ];
}

/**
 * Each appointment must belong to a house in `houses.list`; for an unknown `roomId` the lookup
 * gives undefined and reading `expandId` throws.
 */
function ofSurveys({ houses, surveys }: Known) {
  const known = new Map(houses.list.map((house) => [house.roomId, house]));
  // The two outcomes go to different people: a rejection to whoever sent the survey in, an
  // accepted one to the `expandId` of the house.
  return surveys.appointments.flatMap(({ roomId, appointId, rejection, ...decided }): Event[] => {
    const house = known.get(roomId)!;
    const about = aboutHouse(house);
    // Just the rejection is of the subject `survey`, which needs `appointId`; APPOINT_UPDATE opens
    // the house and keeps the plain ids.
    const ids = { ...about.ids, appointId };
    return [
      ['APPOINT_AUDIT_REJECT', rejection?.senderId ?? '', rejection?.at, { ...about, ids }],
      ['APPOINT_UPDATE', house.expandId, decided.wasAccepted && decided.completeTime, about],
    ];
  });
}

/**
 * A note has one status, so at most one of its two tuples gets a moment.
 */
const ofNotes = ({ notes }: Known) =>
  notes.list.flatMap(({ writer, house, status, updateTime }): Event[] => [
    ['ROOM_NOTE_AUDIT_PASS', writer.id, status === 'PASS' && updateTime, aboutHouse(house)],
    ['ROOM_NOTE_AUDIT_REJECT', writer.id, status === 'REJECT' && updateTime, aboutHouse(house)],
  ]);

const siteOf = (room: Room) =>
  isProduct(room) ? room.outlet.websiteName : `${shortName(room.garden)} ${room.tower.name}`;

/**
 * Most of these events go to `orderPersonId`, but a confirmed report goes to the `operatorId` who
 * made it, and its text names the place of the first room alone. A group gives one event for each
 * cooperator, whose name replaces the customer's because the usual words say what the cooperator
 * agreed to.
 */
const ofCustomers = (office: Known) =>
  office.customers.list.flatMap((order): Event[] => {
    const { orderId, customerName: name, orderPersonId, createTime, followUps } = order;
    const { plans, reports, groups } = office.viewings;
    const about = { name, ids: { orderId } };
    const isAboutHim = (record: { orderId: string }) => record.orderId === orderId;
    const isAllocated = order.customerTypeEnum === 'PLATFORM';
    const isFollowed = order.orderFollowTypeEnum === 'FOLLOWING';
    // Takes the first follow-up as the latest, so the list has to be newest first. With a last
    // word on the 10th the reminder is dated the 13th; until then it lies in the future and isn't
    // shown.
    const lastWord = followUps.at(0)?.createTime ?? createTime;
    return [
      ['ORDER_ALLOCATE', orderPersonId, isAllocated && createTime, about],
      ['ORDER_FOLLOW_REMIND', orderPersonId, isFollowed && lastWord + 3 * DAY, about],
      ...contractsOf(office, order).map(({ signedAt }): Event => [
        'CONTRACT_PASS',
        orderPersonId,
        signedAt,
        about,
      ]),
      ...plans
        .filter((plan) => isAboutHim(plan) && plan.planStatus === 'ORDER')
        .map(({ markedAt, updateTime }): Event => [
          'LOOK_ROOM_PLAN_ORDER',
          orderPersonId,
          markedAt ?? updateTime,
          about,
        ]),
      ...reports
        .filter(isAboutHim)
        .map(({ operatorId, confirmTime, roomIds: [roomId] }): Event => [
          'SAAS_ROOM_REPORT_NOTICE',
          operatorId,
          confirmTime,
          { ...about, text: `在${siteOf(roomWith(office, roomId))}的带看报备已由招商专员确认` },
        ]),
      ...groups
        .filter(isAboutHim)
        .flatMap(({ cooperators, effectTime }) =>
          cooperators.map(({ personId }): Event => [
            'COOPERATION_CONFIRM',
            orderPersonId,
            effectTime,
            { ...about, name: nameOf(office, personId) },
          ]),
        ),
    ];
  });

/**
 * A lead without a title yields no event. `!!` keeps an empty title from becoming the moment
 * itself, and `title ?? ''` is needed because the text is built even for a tuple that will be
 * dropped.
 */
const ofLeads = ({ leads }: Known) =>
  leads.own.map(({ ownerId, title, callMoment }): Event => [
    'CLUE_NEW',
    ownerId,
    !!title && callMoment,
    { ids: null, text: `一位客户浏览了您的房源${title ?? ''}并留下电话，请在30分钟内联系` },
  ]);

const ofComplaints = ({ complaints }: Known) =>
  complaints.list.flatMap((complaint): Event[] => {
    const { id, complaintNo, createOperatorId, respondentId, handlingTime, appeal } = complaint;
    const about = { name: `投诉单${complaintNo}`, ids: { complaintId: id } };
    // Without an appeal `answer` is undefined, so neither appeal event gets a moment and the empty
    // `appealId` goes no further.
    const { appealId = '', appealNo, complaintAppealStatus: answer } = appeal ?? {};
    // A rejected appeal opens the appeal, whereas one that is upheld opens the complaint and so
    // uses `about`.
    const aboutAppeal = { name: `申诉单${appealNo ?? ''}`, ids: { appealId } };
    return [
      ['COMPLAINT_RESULT', createOperatorId, handlingTime, about],
      // The accused hears only of the decision.
      ['COMPLAINT_RESULT', respondentId, !isOpen(complaint) && handlingTime, about],
      ['ROOM_APPEAL_VALID', respondentId, answer === 'APPEAL_VALID' && appeal?.handlingTime, about],
      ['ROOM_APPEAL_INVALID', respondentId, answer === 'APPEAL_REJECT' && appeal?.handlingTime, aboutAppeal],
    ];
  });

/** All that the brokers' records have brought them. */
export const eventsIn = (office: Known): Event[] => [
  ...office.houses.list.flatMap(ofHouse),
  ...[ofSurveys, ofNotes, ofCustomers, ofLeads, ofComplaints].flatMap((list) => list(office)),
];
