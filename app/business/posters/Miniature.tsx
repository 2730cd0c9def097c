import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  width: number;
  /** Otherwise as high as it turns out */
  height?: number;
  /** Of what is shown in small */
  fullWidth: number;
  children: ReactNode;
};

/** A picture drawn as large as it is, and shown in small: its lines break alike. */
export function Miniature({ width, height, fullWidth, children }: Props) {
  const scale = width / fullWidth;
  const [fullHeight, setFullHeight] = useState(fullWidth * USUAL);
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
