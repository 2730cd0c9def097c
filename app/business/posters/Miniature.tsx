import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  width: number;
  height: number;
  /** Of what is shown in small */
  fullWidth: number;
  children: ReactNode;
};

/** A picture drawn as large as it is, and shown in small: its lines break alike. */
export const Miniature = ({ width, height, fullWidth, children }: Props) => (
  <View aria-hidden style={[styles.frame, { width, height }]}>
    <View style={[styles.picture, { width: fullWidth, transform: [{ scale: width / fullWidth }] }]}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  picture: { transformOrigin: 'top left' },
});
