import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Size } from '../geometry/camera';

/** Until the view has been measured: the window without the screen's bars. */
const BARS = 132;

/** Fills its place and tells the map how large that is. */
export function MapFrame({ children }: { children: (size: Size) => ReactNode }) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<Size>({ width: window.width, height: window.height - BARS });
  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => {
        // Behind another screen a browser measures nothing.
        if (layout.height) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {children(size)}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
