import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** For what lies over something else and leaves all touches to that. Only a `View` can: an Android's `Text` takes them. */
export const TouchThrough = ({ children }: { children: ReactNode }) => (
  <View style={styles.over}>{children}</View>
);

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
