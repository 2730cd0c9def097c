import { Asset } from 'expo-asset';
import { Image as Drawing } from 'expo-image';
import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp, View } from 'react-native';

export type CapturedImageProps = {
  /** An address, or a picture that is part of the app. */
  source: string | number | null;
  contentFit: keyof typeof RESIZE_MODES;
  /** What shows of a picture that is too high. By default its middle. */
  contentPosition?: 'top' | 'bottom';
  /** 'none' for one that shows more than 2,048 pixels across or down: Android halves those to save memory. */
  resizeMethod?: 'none';
  style?: StyleProp<ImageStyle>;
  onLoad: () => void;
  onError: () => void;
};

const RESIZE_MODES = { cover: 'cover', contain: 'contain', fill: 'stretch' } as const;

/**
 * A picture that can be captured together with what is around it. On Android `expo-image` keeps photos where
 * only the screen can draw them. Drawings (SVG) it draws itself, and React Native's own images know none.
 */
export function CapturedImage({
  source,
  contentFit,
  contentPosition,
  resizeMethod,
  style,
  ...on
}: CapturedImageProps) {
  const [proportions, setProportions] = useState(1);
  if (typeof source === 'number' && Asset.fromModule(source).type === 'svg')
    return <Drawing {...{ source, contentFit, contentPosition, style, ...on }} />;

  const isCutBelow = contentPosition === 'top' && proportions < 1;
  return (
    <View style={[style, { overflow: 'hidden' }]}>
      <Image
        source={typeof source === 'string' ? { uri: source } : (source ?? undefined)}
        resizeMode={RESIZE_MODES[contentFit]}
        resizeMethod={resizeMethod}
        // A picture that is still fading in would be captured half transparent.
        fadeDuration={0}
        style={isCutBelow ? { width: '100%', aspectRatio: proportions } : { width: '100%', height: '100%' }}
        onLoad={({ nativeEvent: { source: size } }) => {
          setProportions(size.width / size.height);
          on.onLoad();
        }}
        onError={on.onError}
      />
    </View>
  );
}
