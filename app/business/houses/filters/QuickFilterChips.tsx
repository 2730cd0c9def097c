import { ScrollView, StyleSheet } from 'react-native';

import { space } from '../../../core/theme/theme';
import { pickQuickChips, type QuickChip } from '../../../domain/filters/quickChips';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import { pressChip } from './quickChips';

type Props = HouseKind & {
  /** The "更多" filters. */
  value: FilterValues;
  onChange: (value: FilterValues, chip: QuickChip) => void;
};

/** The filters that brokers need most, one tap each. */
export const QuickFilterChips = ({ value, onChange, leaseTypeEnum, actualUseEnum }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {pickQuickChips(leaseTypeEnum, actualUseEnum).map((chip) => (
      <ThemedButton
        key={chip.value}
        type={value[chip.value] ? 'primary' : 'default'}
        aria-selected={!!value[chip.value]}
        width="auto"
        height={25}
        style={styles.chip}
        fontStyle={styles.label}
        onPress={() => onChange(pressChip(chip, value), chip)}
      >
        {chip.label}
      </ThemedButton>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 7, paddingTop: space.small, paddingBottom: 7, paddingHorizontal: space.medium },
  chip: { paddingHorizontal: space.small, borderRadius: 2 },
  label: { fontSize: 11 },
});
