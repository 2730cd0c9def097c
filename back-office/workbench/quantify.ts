/*
 * Answers a broker's request for his own report: for each measure `countWork` gives three numbers,
 * which become fields such as `customerAdded`, `customerPass` and `customerTotal` of one flat
 * object.
 */
import { measures } from '../../app/domain/workbench/quantify.ts';
import { type Answers, Refusal, withRight } from '../answers.ts';
import { countWork } from './work.ts';

export const quantifyAnswers: Answers = {
  'GET /security/quantitativeReport/queryQuantitativeReportInfo': withRight(
    'KIV_QUERY_QUANTITATIVE',
    ({ office, person, query: { personId, startTime, endTime } }) => {
      if (personId !== person.id) throw new Refusal('E0007', '权限不足');
      // Equal dates pass, so a single day can be asked for.
      if (!startTime || !endTime || startTime > endTime) throw new Refusal('E0001', '请选择正确的日期');
      return Object.fromEntries(
        measures.flatMap(({ field }) => {
          const { added, accepted, total } = countWork(office, person, field, startTime, endTime);
          return [
            [`${field}Added`, added],
            [`${field}Pass`, accepted],
            [`${field}Total`, total],
          ];
        }),
      );
    },
  ),
};
