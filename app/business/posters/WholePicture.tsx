import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { screen } from '../../core/native/metrics';

/**
 * Shows a picture that is drawn as wide as the window was at first. On a phone that was folded since it is scaled down, or
 * its right side would be cut off. What is captured in it keeps its size.
 */
export function WholePicture({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState<number>();
  const scale = width / screen.width;
  const isFolded = scale < 1;
  return (
    <View collapsable={false} style={[styles.frame, isFolded && { width, height: height && height * scale }]}>
      <View
        collapsable={false}
        // Behind another screen a browser measures 0.
        onLayout={({ nativeEvent: { layout } }) => layout.height && setHeight(layout.height)}
        style={[styles.picture, isFolded && { transform: [{ scale }] }]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a phone that was unfolded since there is room beside it.
  frame: { alignSelf: 'center' },
  picture: { width: screen.width, transformOrigin: 'top left' },
});
