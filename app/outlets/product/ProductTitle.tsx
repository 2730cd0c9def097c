/*
 * Draws the heading of a product and, below it, the row of figures that figuresOf has worked out.
 * The platform's own price gets a small tag; which figure that is gets decided in figuresOf, not
 * here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Figure } from '../../business/houses/detail/Figure';
import { colors, radius, space } from '../../core/theme/theme';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { figuresOf } from './productFacts';

/** The name of a product and its three figures, under the pictures. */
export function ProductTitle({ product }: { product: ShareRoomRecord }) {
  // Each part may be missing and then leaves an empty text, since a template would otherwise spell
  // out "undefined" or "null".
  const { brandName, gardenName, name } = product;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {`${brandName ?? ''}(${gardenName ?? ''})\u2002${name ?? ''}`}
      </Text>
      <View style={styles.figures}>
        {figuresOf(product).map(({ isPlatformPrice, ...figure }, index) => (
          <Figure key={index} {...figure}>
            {isPlatformPrice && <Text style={styles.tag}>Velmora价</Text>}
          </Figure>
        ))}
      </View>
    </View>
  );
}

/**
 * The figures wrap onto a further line if long prices, such as ranges with a struck price beside
 * them, don't fit side by side.
 */
const styles = StyleSheet.create({
  block: { gap: space.medium, paddingVertical: 18, paddingHorizontal: space.medium },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.text },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: space.small },
  tag: {
    paddingHorizontal: 4,
    borderRadius: radius.small,
    fontSize: 10,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.accent,
  },
});
