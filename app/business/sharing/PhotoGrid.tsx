import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SharedPicture } from '../../domain/sharing';
import { Picture } from '../../widgets/media/Picture';

/**
 * The number of photos in each row or column. Together they fill the height. If rows take only a
 * `share` of the width, they alternate between left and right. Missing photos leave their cells empty.
 */
export type PhotoLayout = { height: number; share?: number } & ({ rows: number[] } | { columns: number[] });

type Props = {
  photos: readonly SharedPicture[];
  layout: PhotoLayout;
  gap: number;
  /** Draws a photo in another way. The result fills its cell. */
  draw?: (photo: SharedPicture) => ReactNode;
};

const plain = ({ imgUrl }: SharedPicture) => <Picture url={imgUrl} size="750x556" style={styles.picture} />;

export function PhotoGrid({ photos, layout, gap, draw = plain }: Props) {
  const isInRows = 'rows' in layout;
  const counts = isInRows ? layout.rows : layout.columns;
  const { height, share = 1 } = layout;
  const lines = counts.map((count, index) => {
    const taken = counts.slice(0, index).reduce((sum, each) => sum + each, 0);
    return Array.from({ length: count }, (_, place) => photos.at(taken + place));
  });
  return (
    <View style={{ height, gap, flexDirection: isInRows ? 'column' : 'row' }}>
      {lines.map((line, index) => (
        <View
          key={index}
          style={[
            styles.line,
            { gap, flexDirection: isInRows ? 'row' : 'column' },
            share < 1 && { width: `${share * 100}%`, alignSelf: index % 2 ? 'flex-end' : 'flex-start' },
          ]}
        >
          {line.map((photo, place) => (
            // The index is the key, because a photo may be there twice.
            <View key={place} style={styles.cell}>
              {photo && draw(photo)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1 },
  cell: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
