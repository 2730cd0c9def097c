import { type Answers, page } from '../answers.ts';
import { time } from '../calendar.ts';

// Each gain or loss of coins, with how many days ago it was.
const moves: [string, number, number][] = [
  ['实勘照片审核通过', 40, 1],
  ['房源笔记被采纳', 20, 2],
  ['查看潜客号码', -30, 3],
  ['邀请同事加入', 200, 6],
  ['购买潜客包', -150, 10],
  ['月度达标奖励', 500, 17],
  ['账户开通', 700, 40],
];

const statements = () =>
  moves.map(([title, amount, daysAgo], index) => ({
    id: String(index + 1),
    title,
    amount,
    createTime: time(-daysAgo, 9 + index),
    balance: moves.slice(index).reduce((sum, [, moved]) => sum + moved, 0),
  }));

export const coinAnswers: Answers = {
  'GET /security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId': () => ({
    balanceSum: statements()[0].balance,
  }),

  'GET /security/rechargePlan/pageVcnStatementForKiv': ({ query }) => page(statements(), query),
};
