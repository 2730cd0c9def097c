import { colors } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

type Props = { canSave: boolean; onPress: () => void };

/** Grey as long as there is nothing new. A tap is heard all the same: it may say why. */
export const SaveButton = ({ canSave, onPress }: Props) => (
  <ThemedButton type="text" fontStyle={{ color: canSave ? colors.accent : '#ccc' }} onPress={onPress}>
    保存
  </ThemedButton>
);
