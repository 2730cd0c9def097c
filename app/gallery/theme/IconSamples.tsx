/*
 * Draws the glyphs of iconGlyphs in a wrapping grid with their names beneath. The count in the
 * heading and the cells come from the same list of keys, so a new glyph appears here without a
 * change.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { iconGlyphs, type IconName } from '../../core/theme/iconGlyphs';
import { colors } from '../../core/theme/theme';
import { Sample, Samples, type SamplesProps } from '../Samples';

/**
 * Object.keys is typed as string[], so the cast brings back the union that IconFont takes as its
 * name.
 */
const names = Object.keys(iconGlyphs) as IconName[];

export const IconSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    <Sample name={`IconFont · ${names.length}`}>
      <View style={styles.glyphs}>
        {names.map((name) => (
          <View key={name} style={styles.cell}>
            <IconFont name={name} size={26} color={colors.text} />
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Sample>
  </Samples>
);

/**
 * Cells of 25% put four on a row. Icon 26, gap 4 and two name lines of 13 make 56, which fits the
 * height of 62.
 */
const styles = StyleSheet.create({
  glyphs: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '25%', height: 62, alignItems: 'center', gap: 4 },
  name: { fontSize: 10, lineHeight: 13, textAlign: 'center', color: colors.muted },
});
