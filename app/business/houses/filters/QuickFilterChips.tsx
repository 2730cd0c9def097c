/*
 * Shows a strip of buttons that switch single filters of the page "更多" on and off. The strip holds
 * no state: whether a chip is on is read from `value`, and a press reports a new set of values.
 * Lease type and use decide which chips there are, and the broker's rights may take one away.
 */
import { StyleSheet } from 'react-native';

import { InnerStrip } from '../../../core/native/touch/InnerStrip';
import { useRights } from '../../../core/session/permissions';
import { space } from '../../../core/theme/theme';
import { pickQuickChips, type QuickChip } from '../../../domain/filters/quickChips';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import { PRIMARY_AGENT_ONLY } from './houseQuery';
import { isChipOn, pressChip } from './quickChips';

type Props = HouseKind & {
  /** The filters of the page "更多". */
  value: FilterValues;
  /**
   * Gets all the values after the press, not just the changed one, and the chip that was pressed.
   */
  onChange: (value: FilterValues, chip: QuickChip) => void;
};

/** The most common filters, as buttons above the list. */
export function QuickFilterChips({ value, onChange, leaseTypeEnum, actualUseEnum }: Props) {
  const rights = useRights();
  // With the right `PRIMARY_AGENT_ONLY` the chip "primaryAgent" is left out; the other chips stay.
  const chips = pickQuickChips(leaseTypeEnum, actualUseEnum).filter(
    // Brokers who see only these houses can't choose here.
    (chip) => chip.value !== 'primaryAgent' || !rights.holds(PRIMARY_AGENT_ONLY),
  );
  return (
    <InnerStrip
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {chips.map((chip) => {
        // Reading and pressing both get the lease type, so they must agree on what a chip means
        // for it. Pass the same one to `isChipOn` and `pressChip`.
        const isOn = isChipOn(chip, value, leaseTypeEnum);
        return (
          <ThemedButton
            key={chip.value}
            type={isOn ? 'primary' : 'default'}
            aria-selected={isOn}
            width="auto"
            height={25}
            style={styles.chip}
            fontStyle={styles.label}
            onPress={() => onChange(pressChip(chip, value, leaseTypeEnum), chip)}
          >
            {chip.label}
          </ThemedButton>
        );
      })}
    </InnerStrip>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 7, paddingTop: space.small, paddingBottom: 7, paddingHorizontal: space.medium },
  chip: { paddingHorizontal: space.small, borderRadius: 2 },
  label: { fontSize: 11 },
});
