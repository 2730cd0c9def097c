import type { SentCustomer } from '../../app/domain/customers/sentCustomer.ts';
import type { Path, Sent } from '../../app/domain/replies/replies.ts';
import type { Measure } from '../../app/domain/workbench/quantify.ts';
import { type Answers, type Ask, type Fields, Refusal, withRight } from '../answers.ts';
import { day } from '../calendar.ts';
import { houseToRead } from '../houses/whose.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { entryIn } from '../tables/entries.ts';

/** Before this day nothing was counted. */
const BEGINNING = '2024-06-01';

// How likely it is on a day, how many at most, and the part of them that the office accepts.
const measures: Record<Measure, [often: number, most: number, accepted: number]> = {
  room: [0.7, 4, 0.85],
  appoint: [0.5, 3, 0.8],
  key: [0.3, 2, 0.95],
  entrust: [0.25, 2, 0.75],
  followinfo: [0.95, 12, 0.98],
  note: [0.5, 3, 0.8],
  booth: [0.2, 3, 1],
  incoming: [0.6, 4, 1],
  clue: [0.7, 5, 0.9],
  transfer: [0.4, 2, 0.9],
  customer: [0.5, 3, 0.95],
  watch: [0.5, 3, 0.9],
  turnover: [0.05, 1, 0.9],
  complaint: [0.04, 1, 0.6],
  complained: [0.03, 1, 0.4],
};

/** What a broker did on one day, the same whenever it is asked for. */
function workOf(personId: string, date: string) {
  const dice = diceOf(`${personId} ${date}`);
  return Object.entries(measures).map(([name, [often, most, accepted]]) => {
    const { chance, between } = dice(name);
    const added = chance(often) ? between(1, most) : 0;
    const passed = Array.from({ length: added }, () => chance(accepted)).filter(Boolean).length;
    return { name, added, passed };
  });
}

/** What brokers have done since the office opened. */
export type Work = {
  personId: string;
  name: Measure;
  date: string;
  isAccepted: boolean;
  /** The house or the complaint, for work that the office first has to accept. */
  about?: string;
};

const houseIn = (field: 'roomId' | 'roomNo') => (ask: Ask<unknown, Fields>) =>
  houseToRead(ask, ask.body[field]).roomId;

/** Work that the office first has to accept, and what it is about. */
const audited: { [Name in Measure]?: (ask: Ask<unknown, Fields>, result: unknown) => string } = {
  room: (_ask, roomId) => String(roomId),
  appoint: houseIn('roomId'),
  entrust: houseIn('roomNo'),
  note: houseIn('roomId'),
  complaint: (_ask, complaintNo) => String(complaintNo),
};

const fromLead = ({ clueId, shareClueId, clueManagementId }: SentCustomer): Measure[] =>
  clueId || shareClueId || clueManagementId ? ['customer', 'transfer'] : ['customer'];

/** What counts as work, by the request that does it. */
const works: { [P in Path]?: Measure[] | ((body: Sent<P>) => Measure[]) } = {
  '/security/room/room/saveRoom': ['room'],
  '/security/room/saleRoom/saveSaleRoom': ['room'],
  '/security/appoint/saveAppointImg': ['appoint'],
  '/security/appoint/saveAppointImgForPhotographer': ['appoint'],
  '/security/room/room/uploadRoomKey': ['key'],
  '/security/room/saleRoom/saveRoomEntrust': ['entrust'],
  '/security/followinfo/followinfo/saveRoomFollowInfo': ['followinfo'],
  '/security/shareRoom/shareOffice/saveShareRoomFollowInfo': ['followinfo'],
  '/security/followinfo/followinfo/saveOrderFollowInfo': ['followinfo'],
  '/security/room/roomNote/saveRoomNote': ['note'],
  '/security/order/order/saveOrder': fromLead,
  '/security/clue/clue/changeClueStatus': (body) =>
    body.clueStatus === 'INVALID' ? [] : fromLead(body as SentCustomer),
  '/security/order/order/completeBandLook': ['watch'],
  '/security/business/complaint/saveComplaint': ['complaint'],
};

/** Counts what the broker has just done. Some requests answer false or null if nothing came of them. */
export function countWork(ask: Ask<Fields, Fields>, path: string, result: unknown) {
  const { office, person, body } = ask;
  const work = entryIn<Record<string, Measure[] | ((body: any) => Measure[])>>(works, path);
  if (!work || !result) return;
  for (const name of typeof work === 'function' ? work(body) : work)
    office.workbench.work.push({
      personId: person.id,
      name,
      date: day(),
      isAccepted: !audited[name],
      about: audited[name]?.(ask, result),
    });
}

/** The office has accepted what the broker did last about this house or complaint, or has refused it. */
export function judgeWork(
  { workbench }: Office,
  { personId, name, about, isAccepted }: Required<Omit<Work, 'date'>>,
) {
  const work = workbench.work.findLast(
    (one) => one.personId === personId && one.name === name && one.about === about,
  );
  if (work) work.isAccepted = isAccepted;
}

/** Totals are those at the end of the period. Of today only that counts which the broker has really done. */
export function report({ workbench }: Office, personId: string, startTime: string, endTime: string) {
  const sums: Fields = {};
  for (const name in measures)
    Object.assign(sums, { [`${name}Added`]: 0, [`${name}Pass`]: 0, [`${name}Total`]: 0 });

  const count = (date: string, name: string, added: number, passed: number) => {
    if (date > endTime) return;
    sums[`${name}Total`] += passed;
    if (date < startTime) return;
    sums[`${name}Added`] += added;
    sums[`${name}Pass`] += passed;
  };
  for (let ago = 1; day(-ago) >= BEGINNING; ago++) {
    const date = day(-ago);
    if (date > endTime) continue;
    for (const { name, added, passed } of workOf(personId, date)) count(date, name, added, passed);
  }
  for (const { name, date, isAccepted, ...done } of workbench.work)
    if (done.personId === personId) count(date, name, 1, Number(isAccepted));
  return sums;
}

export const quantifyAnswers: Answers = {
  'GET /security/quantitativeReport/queryQuantitativeReportInfo': withRight(
    'KIV_QUERY_QUANTITATIVE',
    ({ office, person, query: { personId, startTime, endTime } }) => {
      if (personId !== person.id) throw new Refusal('E0007', '权限不足');
      if (!startTime || !endTime || startTime > endTime) throw new Refusal('E0001', '请选择正确的日期');
      return report(office, personId, startTime, endTime);
    },
  ),
};
