import { StyleSheet, Text } from 'react-native';

import { colors } from '../../app/core/theme/theme';

const tints = ['#5B7FD6', '#3F9C92', '#C8795A', '#7A6CC0', '#B5668A'];

type Props = { imUserId: string; name: string; size: number };

/** The first letter of the name beside it, in a colour that stays the same for each person. */
export const Face = ({ imUserId, name, size }: Props) => (
  <Text
    style={[
      styles.face,
      { width: size, height: size, borderRadius: size / 2, fontSize: size * 0.42, lineHeight: size },
      { backgroundColor: tints[Number(imUserId.slice(-3)) % tints.length] },
    ]}
  >
    {name.slice(0, 1)}
  </Text>
);

const styles = StyleSheet.create({
  face: { overflow: 'hidden', textAlign: 'center', color: colors.surface },
});
