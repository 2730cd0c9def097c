/*
 * Feeds 5000 generated houses to ListView. The rows are made in memory and share one bundled
 * picture, so neither requests nor downloads affect the scrolling.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { ListView } from '../../widgets/lists/ListView';
import { Page } from '../../widgets/page/Page';
import type { SamplesProps } from '../Samples';

/**
 * Built once when the module loads, so renders share the same array. Ids run from '1' to '5000'
 * and are unique, as rowKey needs; prices run from 9000 to 13999, the last being 9000 + 4999.
 */
const houses = Array.from({ length: 5000 }, (_, index) => ({
  id: String(index + 1),
  name: `${index + 1}号大厦`,
  place: '南山区 · 科技园 · 120㎡',
  price: `${9000 + index}元/月`,
}));

/** A list of the greatest length, to check that it scrolls smoothly. */
export const LongList = ({ title }: SamplesProps) => (
  <Page title={title}>
    <ListView
      rows={houses}
      rowKey="id"
      renderRow={({ name, place, price }) => (
        <View style={styles.row}>
          <Image source={require('../../assets/img/house/placeholder.png')} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.place}>{place}</Text>
            <Text style={styles.price}>{price}</Text>
          </View>
        </View>
      )}
    />
  </Page>
);

/**
 * The picture has a fixed size and the texts take the remaining width. They stretch to the row's
 * height, so space-between spreads the three lines over the picture's 72.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: space.medium },
  picture: { width: 96, height: 72, borderRadius: 4 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: text.medium, color: colors.text },
  place: { fontSize: text.small, color: colors.faint },
  price: { fontSize: text.normal, color: colors.price },
});
