import { withoutEmpty } from '../../../../core/tool/emptiness';
import type { FilterValues } from '../../../../widgets/filters/more/sectionRules';

/** The choices that the page returns, without empty ones. */
export function moreAnswer(values: FilterValues): FilterValues {
  const answer: FilterValues = withoutEmpty(values);
  // The page offers this feature among the types of shops, but it is a flag of its own.
  if (answer.shopTypeEnum === 'transferShop') {
    delete answer.shopTypeEnum;
    answer.transferShop = true;
  }
  return answer;
}
