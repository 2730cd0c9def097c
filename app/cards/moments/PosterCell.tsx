/*
 * Draws one poster as a small picture and opens it in PosterView on a tap. PosterView needs a
 * height for its layout, so heightOf picks one of two formats by the time at which the poster was
 * made.
 */
import { Pressable, StyleSheet } from 'react-native';

import { plainFile } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { radius, space } from '../../core/theme/theme';
import { momentOf } from '../../core/time/dates';
import { type AssistantPosterRecord, HIGHER_SINCE } from '../../domain/moments';
import { Picture } from '../../widgets/media/Picture';

export function heightOf({ createTime }: AssistantPosterRecord) {
  const made = momentOf(createTime);
  // The comparison is strict, so a poster made exactly at HIGHER_SINCE already counts as higher.
  // Without a usable time the higher format is assumed, too.
  return made && made < HIGHER_SINCE ? 1920 : 2330;
}

export function PosterCell({ poster }: { poster: AssistantPosterRecord }) {
  const open = () =>
    push('PosterView', {
      score: { uri: plainFile(poster.imgUrl), id: poster.id },
      imageHeight: heightOf(poster),
    });
  return (
    <Pressable role="button" accessibilityLabel="查看海报" onPress={open} style={styles.cell}>
      <Picture url={poster.imgUrl} size="208x372" style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    height: 186,
    maxWidth: 136,
    margin: space.tiny,
    overflow: 'hidden',
    borderRadius: radius.small,
    boxShadow: '0 2px 6px rgba(19, 29, 53, 0.12)',
  },
  picture: { flex: 1 },
});
