import type { QuickChip } from '../../../domain/filters/quickChips';
import type { LeaseType } from '../../../domain/houses/houses';
import { type FilterValues, without } from '../../../widgets/filters/more/sectionRules';
import { afterPress } from './more/exclusions';
import { chosenRoles, myRoles, withRoles } from './more/roles';

// Chips change the filters of the page "更多", so each shows what was chosen with the other.

const fieldOf = ({ value }: QuickChip) => (value === 'HAVE_ENTRUST' ? 'entrustQueryEnum' : value);
const filterOf = ({ value }: QuickChip) => (value === 'HAVE_ENTRUST' ? value : true);

export function isChipOn(chip: QuickChip, more: FilterValues, leaseType: LeaseType) {
  if (chip.value !== 'MY_ROLE_ROOM') return more[fieldOf(chip)] === filterOf(chip);
  const roles = chosenRoles(more);
  return myRoles(leaseType).every((role) => roles.includes(role));
}

/** The filters after a press on a chip. Filters that exclude it are removed. */
export function pressChip(chip: QuickChip, more: FilterValues, leaseType: LeaseType): FilterValues {
  const isOn = isChipOn(chip, more, leaseType);
  if (chip.value === 'MY_ROLE_ROOM') return withRoles(more, isOn ? [] : myRoles(leaseType));
  const others = without(more, [fieldOf(chip), ...(chip.associate ?? [])]);
  const next = isOn ? others : { ...others, [fieldOf(chip)]: filterOf(chip) };
  return afterPress({ values: more, greyed: [] }, next).values;
}
