import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  width: number;
  /** Without it the height follows from the content. */
  height?: number;
  /** If the picture would be higher, it is drawn smaller. */
  mostHeight?: number;
  /** The width at which the content is drawn before it is scaled down. */
  fullWidth: number;
  children: ReactNode;
};

/** Draws its content at full size and scales it down, so that lines break in the same places. */
export function Miniature({ width: widest, height, mostHeight = Infinity, fullWidth, children }: Props) {
  const [fullHeight, setFullHeight] = useState(fullWidth * USUAL);
  const scale = Math.min(widest / fullWidth, mostHeight / fullHeight);
  const width = fullWidth * scale;
  return (
    <View aria-hidden style={[styles.frame, { width, height: height ?? fullHeight * scale }]}>
      <View
        // Behind another screen a browser measures 0.
        onLayout={({ nativeEvent: { layout } }) => layout.height && setFullHeight(layout.height)}
        style={[styles.picture, { width: fullWidth, transform: [{ scale }] }]}
      >
        {children}
      </View>
    </View>
  );
}

/** Height of a usual poster, as a multiple of its width. */
const USUAL = 1.7;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  picture: { transformOrigin: 'top left' },
});
