import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Size } from '../geometry/camera';

/** Height of the bars above and below the map, for a first guess until it has been measured. */
const BARS = 132;

/** Fills its parent and tells its children the size. */
export function MapFrame({ children }: { children: (size: Size) => ReactNode }) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<Size>({ width: window.width, height: window.height - BARS });
  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => {
        // Behind another screen a browser measures 0.
        if (layout.height) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {children(size)}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
