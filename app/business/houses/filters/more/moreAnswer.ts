import { withoutEmpty } from '../../../../core/tool/emptiness';
import type { FilterValues } from '../../../../widgets/filters/more/sectionRules';

/** What the page hands back: the choices that hold. */
export function moreAnswer(values: FilterValues): FilterValues {
  const answer: FilterValues = withoutEmpty(values);
  // A corner shop is a feature like any other, although the page offers it among the types, too.
  if (answer.shopTypeEnum === 'transferShop') {
    delete answer.shopTypeEnum;
    answer.transferShop = true;
  }
  return answer;
}
