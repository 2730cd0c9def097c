/*
 * Shows a round distance and a bar as long as that distance is on the map.
 */
import { StyleSheet, Text, View } from 'react-native';

import { tints } from '../scenery/tints';

/**
 * Greatest length of the bar, in points.
 */
const LONGEST = 90;
const METRES = [50, 100, 200, 500, 1000, 2000, 5000, 10_000, 20_000];

/**
 * `scale` is in points for each kilometre. At 100, 1000 metres would take 100 points, which is
 * over 90, so the bar shows 500 metres with 50 points.
 */
export function ScaleBar({ scale }: { scale: number }) {
  const widthOf = (metres: number) => (metres / 1000) * scale;
  // Takes the last length that fits, so `METRES` must stay in ascending order.
  const metres = METRES.findLast((length) => widthOf(length) <= LONGEST) ?? METRES[0];
  return (
    <View style={styles.scale}>
      <Text style={styles.text}>{metres < 1000 ? `${metres}米` : `${metres / 1000}公里`}</Text>
      <View style={[styles.bar, { width: widthOf(metres) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { position: 'absolute', left: 12, bottom: 14, pointerEvents: 'none' },
  text: { fontSize: 10, lineHeight: 14, color: tints.label },
  bar: { height: 4, borderWidth: 1, borderTopWidth: 0, borderColor: tints.label },
});
