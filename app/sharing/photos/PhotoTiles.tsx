/*
 * Draws a wrapping grid of photos that can be viewed and chosen. The choice belongs to the caller:
 * the grid asks it for the number of each photo and reports taps on the marks. Several grids can
 * therefore share one choice and count on from each other.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { colors, text } from '../../core/theme/theme';
import type { SharedPicture } from '../../domain/sharing';
import { Picture } from '../../widgets/media/Picture';
import { tileStyles } from '../../widgets/uploads/tiles/tileStyles';
import type { ChosenPhotos } from './useChosenPhotos';

/**
 * Generic, so that `badge` receives the caller's own photo type with any further fields.
 */
type Props<Photo> = {
  photos: readonly Photo[];
  choice: ChosenPhotos;
  /** The size in which a tapped photo opens. */
  viewSize: string;
  /** Shows photos whole instead of cropped. */
  isWhole?: boolean;
  /** Drawn in the middle of a photo. */
  badge?: (photo: Photo) => ReactNode;
  /** Tiles after the photos. */
  children?: ReactNode;
};

/** Photos with numbered marks. A tap on the mark chooses a photo, a tap beside it opens the photo. */
export function PhotoTiles<Photo extends SharedPicture>(props: Props<Photo>) {
  const { photos, choice, viewSize, isWhole, badge, children } = props;
  // Opens the whole grid at the tapped photo, not that photo alone. The index counts from 0 but
  // the labels from 1: the third photo has the label 查看图片3 and opens with index 2.
  const look = (curentIndex: number) =>
    push('LookPhotoModal', {
      imageData: photos.map(({ imgUrl }) => sizedImage(imgUrl, viewSize)),
      curentIndex,
      hasSaveImg: false,
    });

  // The address is the key, and the choice compares by it too, so addresses within a grid must
  // differ. `Mark` stands beside the `Pressable` of the photo, not inside it, so a tap on it
  // doesn't open the photo. It comes later and so lies on top.
  return (
    <View style={styles.grid}>
      {photos.map((photo, index) => (
        <View key={photo.imgUrl} style={tileStyles.column}>
          <Pressable
            role="button"
            accessibilityLabel={`查看图片${index + 1}`}
            onPress={() => look(index)}
            style={[tileStyles.tile, isWhole && styles.whole]}
          >
            <Picture
              url={photo.imgUrl}
              contentFit={isWhole ? 'contain' : 'cover'}
              style={[styles.photo, isWhole && styles.onWhite]}
            />
            <View style={styles.badge}>{badge?.(photo)}</View>
          </Pressable>
          <Mark
            number={choice.numberOf(photo)}
            label={`选择图片${index + 1}`}
            onPress={() => choice.toggle(photo)}
          />
        </View>
      ))}
      {children}
    </View>
  );
}

/**
 * A `number` of 0 means not chosen. The `!!` before the text is needed: a bare 0 would be rendered
 * outside a `Text`, which React Native doesn't allow.
 */
const Mark = ({ number, label, onPress }: { number: number; label: string; onPress: () => void }) => (
  <Pressable
    role="checkbox"
    aria-checked={!!number}
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.touch}
  >
    <View style={[styles.mark, !!number && styles.chosen]}>
      {!!number && <Text style={styles.number}>{number}</Text>}
    </View>
  </Pressable>
);

/**
 * The touch area is 44 wide and high, though the mark is only 22. With its padding of 5 it reaches
 * 17 further to the left and below the mark. `badge` has no offsets, so the alignment of the tile
 * places it.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  photo: { width: '100%', height: '100%' },
  whole: { borderWidth: 1, borderColor: colors.line },
  onWhite: { backgroundColor: colors.surface },
  badge: { position: 'absolute' },
  touch: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 44,
    height: 44,
    alignItems: 'flex-end',
    padding: 5,
  },
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 1.5,
    borderColor: colors.surface,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  chosen: { backgroundColor: colors.active },
  number: { fontSize: text.small, fontWeight: '500', color: colors.surface },
});
