import type { QuickChip } from '../../../domain/filters/quickChips';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';

/** The page "更多" keeps these choices in a second field as well. */
const twins: Record<string, string> = { HAVE_ENTRUST: 'entrustQueryEnum', MY_ROLE_ROOM: 'roomRolesEnums' };

/** The "更多" filters after a press on a chip. */
export function pressChip({ value, associate = [] }: QuickChip, more: FilterValues): FilterValues {
  const next = { ...more };
  for (const field of associate) delete next[field];
  if (next[value]) {
    delete next[value];
    delete next[twins[value]];
  } else {
    next[value] = true;
  }
  if (next.HAVE_ENTRUST) next.entrustQueryEnum = 'HAVE_ENTRUST';
  return next;
}
