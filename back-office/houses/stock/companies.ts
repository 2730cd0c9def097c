/*
 * Holds fixed lists of invented rental companies and developers and answers the two keyword
 * searches over them. Developers are searched in the list here, rental companies in the office's
 * own copy, where brokers' additions end up.
 */
import type { Answers } from '../../answers.ts';
import { isPartOf } from '../../tables/matching.ts';

export const rentalCompanies = [
  ['栖云办公', '佣金一个月'],
  ['拾光空间', '佣金一个半月'],
  ['听潮资产', '佣金半个月'],
  ['观禾园区运营', '佣金一个月'],
  ['汀步商业管理', '无'],
].map(([name, commission], index) => ({
  rentalCompanyId: String(601 + index),
  rentalCompanyName: `${name}有限公司`,
  commission,
}));

/**
 * Searches the list above, not an office's copy, and gives `undefined` for an id that it doesn't
 * hold.
 */
export const companyWith = (id: string) =>
  rentalCompanies.find(({ rentalCompanyId }) => rentalCompanyId === id)?.rentalCompanyName;

export const developers = ['云澜地产', '湾心置地', '龙栖建设', '平麓产业发展', '珠岸城建'].map(
  (name, index) => ({
    id: String(701 + index),
    name,
  }),
);

export const companyAnswers: Answers = {
  'GET /security/company/rentcompany/queryRentalCompanyForRoomKiv': ({ office, query: { keyword = '' } }) =>
    office.houses.rentalCompanies.filter(({ rentalCompanyName }) => isPartOf(rentalCompanyName, keyword)),
  'GET /security/garden/garden/getDeveloperList': ({ query: { keyword = '' } }) =>
    developers.filter(({ name }) => isPartOf(name, keyword)),
};
