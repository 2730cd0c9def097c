import { CommonActions, useNavigation } from '@react-navigation/native';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';

import { useIsHere } from '../../core/navigation/useIsHere';
import { IconFont } from '../../core/theme/IconFont';

type Props = {
  onBackPress?: (event: GestureResponderEvent) => void;
  iconPress?: StyleProp<ViewStyle>;
  color?: string;
};

/** The back arrow of a page's header. Without `onBackPress` it closes the page that it stands in. */
export function BackButton({ onBackPress, iconPress, color = '#131D35' }: Props) {
  const navigation = useNavigation();
  const isHere = useIsHere();
  const close = () =>
    requestAnimationFrame(() => {
      // The second tap of a double tap must not close the page below as well.
      if (!isHere()) return;
      // With a target this page closes, also if the one above it is still being swiped away.
      navigation.dispatch({ ...CommonActions.goBack(), target: navigation.getState()?.key });
    });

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
