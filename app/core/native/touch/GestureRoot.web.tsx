import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Browsers need none. So the gestures come with the first screen that has one, and the app starts without them. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.root}>{children}</View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
