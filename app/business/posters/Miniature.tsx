import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  width: number;
  /** Otherwise as high as it turns out */
  height?: number;
  /** What would be higher gets narrower. */
  mostHeight?: number;
  /** Of what is shown in small */
  fullWidth: number;
  children: ReactNode;
};

/** A picture drawn as large as it is, and shown in small: its lines break alike. */
export function Miniature({ width: widest, height, mostHeight = Infinity, fullWidth, children }: Props) {
  const [fullHeight, setFullHeight] = useState(fullWidth * USUAL);
  const scale = Math.min(widest / fullWidth, mostHeight / fullHeight);
  const width = fullWidth * scale;
  return (
    <View aria-hidden style={[styles.frame, { width, height: height ?? fullHeight * scale }]}>
      <View
        // A screen behind another measures nothing.
        onLayout={({ nativeEvent: { layout } }) => layout.height && setFullHeight(layout.height)}
        style={[styles.picture, { width: fullWidth, transform: [{ scale }] }]}
      >
        {children}
      </View>
    </View>
  );
}

/** How much higher than wide most posters are */
const USUAL = 1.7;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  picture: { transformOrigin: 'top left' },
});
