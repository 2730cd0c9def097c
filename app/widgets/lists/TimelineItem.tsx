import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, space } from '../../core/theme/theme';

/** An entry of a timeline. Drawn under each other, they are joined by a line with a ring at each. */
export const TimelineItem = ({ children }: { children: ReactNode }) => (
  <View style={styles.item}>
    <View style={styles.line} />
    <View style={styles.ring} />
    <View style={styles.content}>{children}</View>
  </View>
);

const LEFT = 18;
const RING = 8;

const styles = StyleSheet.create({
  item: { paddingLeft: LEFT + space.medium, paddingRight: space.medium },
  line: {
    position: 'absolute',
    left: LEFT,
    top: 0,
    bottom: 0,
    width: StyleSheet.hairlineWidth,
    backgroundColor: colors.prompt,
  },
  ring: {
    position: 'absolute',
    left: LEFT - RING / 2,
    top: space.medium + 6,
    width: RING,
    height: RING,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: RING / 2,
    backgroundColor: colors.surface,
  },
  content: { paddingVertical: space.medium },
});
