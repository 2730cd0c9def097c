import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space } from '../../core/theme/theme';

const magnifier = <IconFont name="chaxun" size={15} color={colors.faint} />;

type Props = {
  /** What can be searched for or, with `isAnswer`, what was. */
  text: string;
  isAnswer?: boolean;
  /** By default a magnifier. */
  icon?: ReactNode;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Looks like a search box and opens the page that has one. */
export const HeaderSearchBox = ({ text, isAnswer, icon = magnifier, style, ...button }: Props) => (
  <Pressable role="button" {...button} style={[styles.box, style]}>
    {icon}
    <Text numberOfLines={1} style={[styles.text, isAnswer && styles.answer]}>
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.medium,
    borderRadius: 17,
    backgroundColor: colors.field,
  },
  text: { flex: 1, fontSize: 13, color: colors.faint },
  answer: { color: colors.text },
});
