/*
 * Draws a person's photo over a built-in head in a round frame, so the head shows wherever no
 * photo covers it.
 */
import { Image, StyleSheet, View } from 'react-native';

import { sizedImage } from '../../core/http/pictureAddress';
import type { PersonRecord } from '../../domain/persons';
import { AutoHeightImage } from '../../widgets/media/AutoHeightImage';

const SIZE = 50;

/** The broker's photo. Whoever has none, or one that does not load, gets a drawn head. */
export function Avatar({ person: { squarePhotoUrl, photoUrl } }: { person: Partial<PersonRecord> }) {
  // An empty square address falls through to the plain photo. The result is also the image's key,
  // so a changed address mounts a new image instead of reusing the old one's state.
  const uri = sizedImage(squarePhotoUrl || photoUrl, '240x240');
  return (
    <View style={styles.frame}>
      <Image source={require('../../assets/img/me/avatar.png')} style={styles.head} />
      {!!uri && <AutoHeightImage key={uri} source={{ uri }} width={SIZE} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, overflow: 'hidden', borderRadius: SIZE / 2 },
  head: { position: 'absolute', width: SIZE, height: SIZE },
});
