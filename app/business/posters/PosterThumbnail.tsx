import { StyleSheet, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import type { PosterContent } from './PosterContent';
import type { PosterDesign } from './posterDesigns';

type Props = { design: PosterDesign; content: PosterContent; width: number };

/** A poster in small: the broker sees his own and no sample. The flatter ones decide how much of the others is shown. */
export const PosterThumbnail = ({ design: { Poster }, content, width }: Props) => (
  <View aria-hidden style={[styles.frame, { width, height: 1.7 * width }]}>
    <View style={[styles.poster, { transform: [{ scale: width / screen.width }] }]}>
      <Poster content={content} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  poster: { width: screen.width, transformOrigin: 'top left' },
});
