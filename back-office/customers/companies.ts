import type { RequirementType } from '../../app/domain/customers/customers.ts';
import type { FieldDice } from '../invention/dice.ts';
import type { industries } from './labels.ts';

type Trade = [word: string, industry: keyof typeof industries];

/** The trades that need such houses, as their companies are named. */
const trades: Partial<Record<RequirementType, Trade[]>> = {
  GARDEN: [
    ['软件', 'INTERNET'],
    ['设计', 'DESIGN'],
    ['贸易', 'TRADE'],
    ['投资', 'FINANCE'],
    ['传媒', 'DESIGN'],
    ['咨询', 'OTHER'],
  ],
  SHOP: [
    ['餐饮', 'CATERING'],
    ['教育', 'EDUCATION'],
    ['商贸', 'TRADE'],
  ],
  FACTORY: [
    ['精密', 'MANUFACTURE'],
    ['物流', 'LOGISTICS'],
    ['电子', 'MANUFACTURE'],
  ],
};

const firsts = [...'溪晴青禾拾远云木星澄朗知南'];
const seconds = [...'岚山川屿田帆石泉舟棉杉桥谷苇原贝野'];

/** Of some only the trade is known. No two companies have the same name. */
export function companyOf(dice: FieldDice, index: number, requirement: RequirementType) {
  const [word, industry] = dice('trade').pick(trades[requirement]!);
  const name = firsts[index % firsts.length] + seconds[index % seconds.length] + word;
  return {
    companyName: dice('hasCompany').chance(0.7) ? name : '',
    orderCompanyIndustryEnum: industry as string | null,
  };
}
