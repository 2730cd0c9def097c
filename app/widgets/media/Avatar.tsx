import { Image, StyleSheet, View } from 'react-native';

import { sizedImage } from '../../core/http/pictureAddress';
import { AutoHeightImage } from './AutoHeightImage';

type Props = { url: string | null | undefined; size?: number };

/** A person's photo, or a drawn head if he has none or it doesn't load. */
export function Avatar({ url, size = 50 }: Props) {
  const uri = sizedImage(url, '240x240');
  const square = { width: size, height: size };
  return (
    <View style={[styles.frame, square, { borderRadius: size / 2 }]}>
      <Image source={require('../../assets/img/me/avatar.png')} style={[styles.head, square]} />
      {!!uri && <AutoHeightImage key={uri} source={{ uri }} width={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  head: { position: 'absolute' },
});
