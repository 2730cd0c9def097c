import { colors } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

type Props = { canSave: boolean; onPress: () => void };

/** Grey while there is nothing to save. A tap still works, because it may show the reason. */
export const SaveButton = ({ canSave, onPress }: Props) => (
  <ThemedButton
    type="text"
    fontStyle={{ color: canSave ? colors.accent : colors.disabled }}
    onPress={onPress}
  >
    保存
  </ThemedButton>
);
