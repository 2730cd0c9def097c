/*
 * Arranges the photos of a puzzle in a grid picked by their number, each in a `ZoomCell` of its
 * own, so that one can be moved without the others.
 */
import { StyleSheet, View } from 'react-native';

import { HousePhoto } from '../../business/posters/pieces/HousePhoto';
import { points } from '../../business/posters/pieces/posterStyles';
import { type PhotoLayout, PhotoGrid } from '../../business/sharing/PhotoGrid';
import type { SharedPicture } from '../../domain/sharing';
import { ZoomCell } from './ZoomCell';

/** For one photo, two photos and so on. */
const layouts: PhotoLayout[] = [
  { rows: [1], height: points(254) },
  { rows: [1, 1], height: points(254), share: 0.76 },
  { rows: [1, 2], height: points(254) },
  { columns: [2, 2], height: points(260) },
  { columns: [3, 2], height: points(254) },
  { rows: [2, 2, 2], height: points(272) },
  { rows: [2, 3, 2], height: points(254) },
  { rows: [3, 2, 3], height: points(254) },
  { rows: [3, 3, 3], height: points(254) },
];

export function PuzzleGrid({ photos }: { photos: readonly SharedPicture[] }) {
  // Must come before the lookup: without photos the index would be -1 and nothing would be drawn.
  if (!photos.length) return <HousePhoto style={styles.missing} />;
  // The numbers in an entry add up to its place in the list: five photos take `layouts[4]`,
  // columns of 3 and 2. Ten find none.
  const layout = layouts[photos.length - 1];
  return (
    <View role="group" aria-label="拼图">
      {!!layout && (
        <PhotoGrid photos={photos} layout={layout} gap={6} draw={({ imgUrl }) => <ZoomCell uri={imgUrl} />} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ missing: { height: points(250), borderRadius: 4 } });
