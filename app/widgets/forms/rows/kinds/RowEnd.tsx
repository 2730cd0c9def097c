import { Pressable, View } from 'react-native';

import { IconFont } from '../../../../core/theme/IconFont';
import { colors } from '../../../../core/theme/theme';
import { FormStyles } from '../../FormStyles';

type Props = { label: string; isLocked: boolean; onClear?: () => void };

/** The arrow at the end of a row with a choice, or the cross that clears it. */
export function RowEnd({ label, isLocked, onClear }: Props) {
  if (isLocked) return null;
  if (onClear) {
    return (
      <Pressable
        role="button"
        accessibilityLabel={'清除' + label}
        hitSlop={12}
        onPress={onClear}
        style={FormStyles.rightIcon}
      >
        <IconFont name="chanchutupian" size={15} color={colors.faint} />
      </Pressable>
    );
  }
  // Lets a tap through to the row.
  return (
    <View style={[FormStyles.rightIcon, { pointerEvents: 'none' }]}>
      <IconFont name="jiantou" size={12} color={colors.faint} />
    </View>
  );
}
