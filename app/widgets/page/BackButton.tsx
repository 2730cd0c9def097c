import { useNavigation } from '@react-navigation/native';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';

type Props = {
  onBackPress?: (event: GestureResponderEvent) => void;
  iconPress?: StyleProp<ViewStyle>;
  color?: string;
};

/** The back arrow of a page's header. Without `onBackPress` it closes the page that it stands in. */
export function BackButton({ onBackPress, iconPress, color = '#131D35' }: Props) {
  const navigation = useNavigation();
  // The second tap of a double tap must not close the page below as well.
  const close = () => requestAnimationFrame(() => navigation.isFocused() && navigation.goBack());

  return (
    <Pressable
      role="button"
      accessibilityLabel="返回"
      onPress={onBackPress ?? close}
      hitSlop={8}
      style={[styles.button, iconPress]}
    >
      <IconFont name="jiantouzuo" size={18} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, paddingLeft: 15, justifyContent: 'center' },
});
