import type { Measure } from '../../app/domain/workbench/quantify.ts';
import { type Answers, type Fields, Refusal, withRight } from '../answers.ts';
import { day } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';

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

/** Totals are those at the end of the period. Today isn't counted yet. */
export function report(personId: string, startTime: string, endTime: string) {
  const sums: Fields = {};
  for (const name in measures)
    Object.assign(sums, { [`${name}Added`]: 0, [`${name}Pass`]: 0, [`${name}Total`]: 0 });

  for (let ago = 1; day(-ago) >= BEGINNING; ago++) {
    const date = day(-ago);
    if (date > endTime) continue;
    for (const { name, added, passed } of workOf(personId, date)) {
      sums[`${name}Total`] += passed;
      if (date < startTime) continue;
      sums[`${name}Added`] += added;
      sums[`${name}Pass`] += passed;
    }
  }
  return sums;
}

export const quantifyAnswers: Answers = {
  'GET /security/quantitativeReport/queryQuantitativeReportInfo': withRight(
    'KIV_QUERY_QUANTITATIVE',
    ({ person, query: { personId, startTime, endTime } }) => {
      if (personId !== person.id) throw new Refusal('E0007', '权限不足');
      if (!startTime || !endTime || startTime > endTime) throw new Refusal('E0001', '请选择正确的日期');
      return report(personId, startTime, endTime);
    },
  ),
};
