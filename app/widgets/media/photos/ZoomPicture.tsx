/*
 * Draws one picture fitted into the window, with the gestures and the moving style of `useZoom`,
 * and lays a spinner or a failure text over it. The real size is known only once the picture has
 * loaded; fitted to the window, it then goes to `useZoom`, which uses it to limit how far the
 * content moves. Whether the picture is zoomed is the owner's state, changed through `onZoom`.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { Image, type ImageProps } from '../../../core/theme/Image';
import { colors, text } from '../../../core/theme/theme';
import { useZoom } from './useZoom';

/**
 * Meant for the half turn alone. That sits in a view inside the zoomed one, so neither transform
 * overwrites the other.
 */
const turning = {
  transitionProperty: 'transform',
  transitionDuration: 100,
  transitionTimingFunction: 'linear',
} as const;

type Props = Pick<ImageProps, 'cachePolicy'> & {
  url: string;
  /** For screen readers. */
  name: string;
  isUpsideDown?: boolean;
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
  onPullOver: (step: 1 | -1) => void;
  onPress?: () => void;
  onLongPress?: () => void;
};

/** A picture that fills the window and can be zoomed. */
export function ZoomPicture({ url, cachePolicy, name, isUpsideDown = false, ...touched }: Props) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { width, height } = useWindowDimensions();
  const filling = { width, height };
  // Until the load, the window's size stands in for the picture's, so the content fills the area.
  const [picture, setPicture] = useState(filling);
  // The smaller ratio lets both sides fit. A 750x500 picture in a 400x800 window gets min(0.53,
  // 1.6), so it is about 400x267 and can't be moved up or down until it is zoomed beyond 3.
  const fitting = Math.min(width / picture.width, height / picture.height);
  const content = { width: picture.width * fitting, height: picture.height * fitting };
  const { gesture, style } = useZoom({ area: filling, content, ...touched });

  return (
    <GestureDetector gesture={gesture}>
      <View style={filling}>
        <Animated.View style={style}>
          <Animated.View style={[turning, { transform: [{ rotate: isUpsideDown ? '180deg' : '0deg' }] }]}>
            <Image
              source={url}
              cachePolicy={cachePolicy}
              alt={name}
              contentFit="contain"
              loading="eager"
              draggable={false}
              transition={150}
              onLoad={({ source }) => {
                // Only the proportions matter here, not the unit: 1500x1000 leads to the same
                // fitted size as 750x500.
                setPicture(source);
                setState('shown');
              }}
              onError={() => setState('failed')}
              style={filling}
            />
          </Animated.View>
        </Animated.View>
        {state === 'loading' && (
          <ActivityIndicator
            aria-label="图片加载中"
            size="large"
            color={colors.surface}
            style={styles.notice}
          />
        )}
        {state === 'failed' && <Text style={[styles.notice, styles.failed]}>图片加载失败</Text>}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  notice: { position: 'absolute', top: '20%', left: 0, right: 0 },
  failed: { textAlign: 'center', fontSize: text.normal, color: colors.surface },
});
