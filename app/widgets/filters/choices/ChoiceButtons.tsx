import { StyleSheet, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { space } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';

type Choice = Readonly<{ label: string }>;

type Props<Option extends Choice> = {
  options: readonly Option[];
  isChosen: (option: Option) => boolean;
  isDisabled?: (option: Option) => boolean;
  onPress: (option: Option) => void;
  perRow?: 3 | 4;
  /** The width of the grid. */
  width?: number;
};

/** A grid of options as buttons, from margin to margin. */
export function ChoiceButtons<Option extends Choice>({
  options,
  isChosen,
  isDisabled,
  onPress,
  perRow = 4,
  width = screen.width - 2 * space.medium,
}: Props<Option>) {
  const gaps = perRow - 1;
  const row = Math.min(ROW, width - gaps * LEAST_GAP);
  const minWidth = Math.floor(row / perRow);
  const columnGap = Math.floor((width - row) / gaps);

  return (
    <View style={[styles.grid, { columnGap }]}>
      {options.map((option) => (
        <ThemedButton
          key={option.label}
          type={isChosen(option) ? 'primary' : 'default'}
          aria-selected={isChosen(option)}
          disabled={isDisabled?.(option)}
          height={ROW_HEIGHT}
          // A long text from the server makes the button wider, instead of breaking into a second line.
          style={{ width: 'auto', minWidth, paddingHorizontal: 4 }}
          fontStyle={styles.label}
          onPress={() => onPress(option)}
        >
          {option.label}
        </ThemedButton>
      ))}
    </View>
  );
}

/** The width of all buttons of a row together. On narrow phones they share what there is. */
const ROW = 300;
const LEAST_GAP = 5;

export const ROW_HEIGHT = 28;
export const ROW_GAP = 10;
export const heightOfButtons = (count: number, perRow: number) =>
  Math.ceil(count / perRow) * (ROW_HEIGHT + ROW_GAP) - ROW_GAP;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ROW_GAP },
  label: { fontSize: 12 },
});
