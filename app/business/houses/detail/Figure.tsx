/*
 * Draws a value with its unit and a caption below, as used for the figures under the title of a
 * house.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors } from '../../../core/theme/theme';

type Props = {
  value: string | number;
  unit?: string;
  /**
   * `HouseTitleBlock` also uses the caption as the React key, so it must be unique among the
   * figures of one house.
   */
  caption: string;
  /** Strikes the caption through, because it is a former price. */
  isStruck?: boolean;
  /** Shown to the right of the value. */
  children?: ReactNode;
};

/**
 * The unit is nested inside the value's text, so it shares the baseline and inherits colour and
 * weight. Only its size differs.
 */
export const Figure = ({ value, unit, caption, isStruck, children }: Props) => (
  <View style={styles.figure}>
    <View style={styles.line}>
      <Text style={styles.value}>
        {value}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
      {children}
    </View>
    <Text style={[styles.caption, isStruck && styles.struck]}>{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  figure: { gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { fontSize: 18, lineHeight: 24, fontWeight: '600', color: colors.price },
  unit: { fontSize: 11 },
  caption: { fontSize: 11, color: colors.faint },
  struck: { textDecorationLine: 'line-through' },
});
