import { StyleSheet, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import type { PosterContent } from './PosterContent';
import type { PosterDesign } from './posterDesigns';

type Props = { design: PosterDesign; content: PosterContent; width: number; height: number };

/** The upper part of a poster, small: the broker sees his own and no sample. */
export const PosterThumbnail = ({ design: { Poster }, content, width, height }: Props) => (
  <View aria-hidden style={[styles.frame, { width, height }]}>
    <View style={[styles.poster, { transform: [{ scale: width / screen.width }] }]}>
      <Poster content={content} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  poster: { width: screen.width, transformOrigin: 'top left' },
});
