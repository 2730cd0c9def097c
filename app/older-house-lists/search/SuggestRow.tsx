/*
 * Draws one suggestion on a single line, with the keyword marked in the name and the business area
 * behind it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { Highlighted } from '../../widgets/search/Highlighted';

type Props = { name: string; keyword: string; area?: string | null };

/** A building or a company with its business area. */
export const SuggestRow = ({ name, keyword, area }: Props) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      <Highlighted keyword={keyword}>{name}</Highlighted>
    </Text>
    <Text numberOfLines={1} style={styles.area}>
      {area}
    </Text>
  </View>
);

/**
 * The name takes the width that is left and the area gets at most 80, so a long name is cut short
 * instead of pushing the area out.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
  },
  name: { flex: 1, fontSize: text.normal, color: colors.text },
  area: { maxWidth: 80, fontSize: text.small, color: colors.muted },
});
