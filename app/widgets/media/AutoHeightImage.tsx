import type { ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View } from 'react-native';

import { Image } from '../../core/theme/Image';

type Props = {
  source: { uri: string } | number;
  width: number;
  /** For both the picture and the frame around it. Its height is the frame's, which is square without one. */
  style?: StyleProp<ImageStyle>;
  /** Called with the height of the whole picture. */
  setHeight?: (height: number) => void;
};

/**
 * A picture in its own proportions, as wide as `width`. Of one that is higher than
 * its frame, the upper part shows.
 */
export function AutoHeightImage({ source, width, style, setHeight }: Props) {
  const [height, setOwnHeight] = useState(100);
  const frameHeight = StyleSheet.flatten(style)?.height || width;

  return (
    <View style={[style, { width, height: frameHeight, overflow: 'hidden' }]}>
      <Image
        source={source}
        style={[style, { width, height }]}
        onLoad={({ source: size }) => {
          const next = (width * size.height) / size.width;
          setOwnHeight(next);
          setHeight?.(next);
        }}
      />
    </View>
  );
}
