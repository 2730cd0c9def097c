import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { colors, text } from '../../core/theme/theme';
import { Pager } from './Pager';
import { Picture } from './Picture';

type Props = {
  /** Finished addresses. */
  imageData: readonly string[];
  /** Hears which picture was tapped. */
  onPress?: (curentImage: number) => void;
  imgHeight?: number;
};

/** The pictures at the head of a detail screen. */
export function ImageCarousel({ imageData, onPress, imgHeight = 278 }: Props) {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ height: imgHeight }}>
      <Pager
        count={imageData.length}
        index={index}
        onIndexChange={setIndex}
        style={{ height: imgHeight }}
        onPress={onPress}
        draw={(page) => <Picture url={imageData[page]} style={{ width: screen.width, height: imgHeight }} />}
      />
      {imageData.length > 0 && <Text style={styles.badge}>{`${index + 1}/${imageData.length}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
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
    pointerEvents: 'none',
  },
});
