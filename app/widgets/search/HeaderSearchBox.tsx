import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space } from '../../core/theme/theme';

type Props = {
  /** What can be searched for, or what has been. */
  text: string;
  isAnswer?: boolean;
  onPress: () => void;
};

/** Looks like a search box and opens the page that has one. */
export const HeaderSearchBox = ({ text, isAnswer, onPress }: Props) => (
  <Pressable role="button" onPress={onPress} style={styles.box}>
    <IconFont name="chaxun" size={15} color={colors.faint} />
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
