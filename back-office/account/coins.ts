/*
 * Works out a broker's coin account from his other records instead of storing it. Package
 * purchases, first-time rewards and the opening credit become moves, from which both the balance
 * and the statement pages are read.
 */
import type { Measure } from '../../app/domain/workbench/quantify.ts';
import { type Answers, type Asker, page } from '../answers.ts';
import { minuteOf, momentIn, time } from '../calendar.ts';
import { packagesOf } from '../leads/whose.ts';
import { firstWork } from '../workbench/work.ts';

/** What a broker gets when the office accepts something of his for the first time. */
const rewards: [Measure, title: string, amount: number][] = [
  ['room', '首套房源通过审核', 50],
  ['appoint', '首套实勘通过审核', 50],
  ['note', '首篇看房笔记发布', 30],
  ['watch', '首次带看', 50],
  ['turnover', '首单成交', 400],
];

/**
 * Negative because it is added to the balance like the other amounts.
 */
const PACKAGE = -150;

/** Newest first. */
function statementsOf(ask: Asker) {
  // The opening credit is there for everyone, so the list has at least one entry and the balance
  // can be read from the first.
  const moves = [
    ...packagesOf(ask).map(({ name, leads }) => ({
      title: `购买${name}`,
      amount: PACKAGE,
      at: Math.min(...leads.map(({ allocateTime }) => allocateTime)),
    })),
    ...rewards.flatMap(([measure, title, amount]) => {
      const at = firstWork(ask.office, ask.person, measure);
      // No reward without a first time: the empty array vanishes in flatMap.
      return at ? { title, amount, at } : [];
    }),
    // Before all that.
    { title: '账户开通', amount: 1000, at: momentIn(time(-1000)) },
  ].toSorted((one, other) => other.at - one.at);
  // Each balance sums the move and all older ones. With just the opening and a first house, the
  // newer line has id 2 and 1000 + 50 = 1050, the older id 1 and 1000.
  return moves.map(({ title, amount, at }, index, { length }) => ({
    id: String(length - index),
    title,
    amount,
    createTime: minuteOf(at),
    balance: moves.slice(index).reduce((sum, move) => sum + move.amount, 0),
  }));
}

export const coinAnswers: Answers = {
  'GET /security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId': (ask) => ({
    balanceSum: statementsOf(ask)[0].balance,
  }),

  'GET /security/rechargePlan/pageVcnStatementForKiv': (ask) => page(statementsOf(ask), ask.query),
};
