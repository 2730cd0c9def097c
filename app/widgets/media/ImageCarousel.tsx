import { type ReactNode, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { TouchThrough } from '../../core/native/touch/TouchThrough';
import { colors, text } from '../../core/theme/theme';
import { Pager } from './Pager';
import { Picture } from './Picture';

type Props = {
  /** Addresses with their size filled in. */
  imageData: readonly string[];
  onPress?: (curentImage: number) => void;
  imgHeight?: number;
  /** Drawn over each picture, and moves with it. */
  drawMarks?: (index: number) => ReactNode;
  badgeStyle?: StyleProp<TextStyle>;
  /** Drawn over the carousel, and stays. */
  children?: (curentImage: number) => ReactNode;
};

/** The pictures at the head of a detail screen. */
export function ImageCarousel({ imageData, onPress, imgHeight = 278, drawMarks, ...over }: Props) {
  const [turnedTo, setIndex] = useState(0);
  // After a reload there may be fewer.
  const index = Math.max(Math.min(turnedTo, imageData.length - 1), 0);
  return (
    <View style={{ height: imgHeight }}>
      <Pager
        count={imageData.length}
        index={index}
        onIndexChange={setIndex}
        style={{ height: imgHeight }}
        onPress={onPress}
        draw={(page) => (
          <>
            <LargePicture key={imageData[page]} url={imageData[page]} height={imgHeight} />
            {drawMarks?.(page)}
          </>
        )}
      />
      {imageData.length > 0 && (
        <TouchThrough>
          <Text style={[styles.badge, over.badgeStyle]}>{`${index + 1}/${imageData.length}`}</Text>
        </TouchThrough>
      )}
      {over.children?.(index)}
    </View>
  );
}

/** Shows a spinner until the picture has come, since large ones take a while. */
function LargePicture({ url, height }: { url: string; height: number }) {
  const [isLoading, setIsLoading] = useState(!!url);
  return (
    <>
      <Picture url={url} onLoadEnd={() => setIsLoading(false)} style={{ width: '100%', height }} />
      {isLoading && (
        <ActivityIndicator aria-label="图片加载中" color={colors.accent} style={styles.loading} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Below the building that the placeholder shows.
  loading: { position: 'absolute', bottom: 36, alignSelf: 'center' },
  badge: {
    position: 'absolute',
    right: 15,
    bottom: 30,
    width: 47,
    borderRadius: 13,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: text.small,
    lineHeight: 26,
    color: colors.surface,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
