/*
 * Prints the theme's colours, text sizes, spaces and radii, each beside its name and value. The
 * sections loop over the theme objects themselves, so an entry added to one of them shows up
 * without a change here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import { Sample, Samples, type SamplesProps } from '../Samples';

/**
 * Each value is applied as well as printed: a text size sets the size of its own line, a space
 * becomes the width of a bar, and a radius rounds its box. A space of 10 thus draws a bar 10 wide,
 * so steps can be compared by eye.
 */
export const ColorSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    <Sample name="colors">
      {Object.entries(colors).map(([name, color]) => (
        <View key={name} style={styles.row}>
          <View style={[styles.patch, { backgroundColor: color }]} />
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.value}>{color}</Text>
        </View>
      ))}
    </Sample>
    <Sample name="text">
      {Object.entries(text).map(([name, fontSize]) => (
        <Text key={name} style={{ fontSize, color: colors.text }}>{`写字楼出租 ${name} ${fontSize}`}</Text>
      ))}
    </Sample>
    <Sample name="space">
      {Object.entries(space).map(([name, width]) => (
        <View key={name} style={styles.row}>
          <View style={[styles.bar, { width }]} />
          <Text style={styles.value}>{`${name} ${width}`}</Text>
        </View>
      ))}
    </Sample>
    <Sample name="radius">
      <View style={styles.row}>
        {Object.entries(radius).map(([name, borderRadius]) => (
          <View key={name} style={[styles.box, { borderRadius }]}>
            <Text style={styles.value}>{`${name} ${borderRadius}`}</Text>
          </View>
        ))}
      </View>
    </Sample>
  </Samples>
);

/**
 * The patch has a thin border so that a colour close to the background still shows its edges.
 * Boxes for the radii share one row in equal parts through `flex: 1`, so they get narrower as
 * radii are added.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  patch: {
    width: 44,
    height: 28,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radius.small,
  },
  name: { flex: 1, fontSize: text.normal, color: colors.text },
  value: { fontSize: text.small, color: colors.muted },
  bar: { height: 12, backgroundColor: colors.active },
  box: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.field },
});
