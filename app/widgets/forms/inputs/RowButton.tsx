import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space } from '../../../core/theme/theme';

type Props = {
  icon: ComponentProps<typeof IconFont>['name'];
  label: string;
  color?: string;
  onPress: () => void;
};

/** A button with an icon at the end of a row, for adding or removing something, say. */
export const RowButton = ({ icon, label, color = colors.active, onPress }: Props) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    hitSlop={space.tiny}
    onPress={onPress}
    style={styles.button}
  >
    <IconFont name={icon} size={18} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 28, height: 44, alignItems: 'center', justifyContent: 'center' },
});
