/*
 * Lays out photos in a row that scrolls sideways, with a tile at its end if there are videos.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont } from '../core/theme/IconFont';
import { ScrollView } from '../core/theme/ScrollView';
import { colors, radius, space } from '../core/theme/theme';
import type { RoomPicture, RoomVideo } from '../domain/houses/roomRecord';
import { Picture } from '../widgets/media/Picture';

/**
 * A photo without an `id` is told apart by its `imgUrl`, so such photos need different addresses
 * to get different keys.
 */
type Props = { photos: readonly RoomPicture[]; videos: readonly RoomVideo[] };

/** The photos and videos that a complaint is about. All videos share one tile. */
export const SurveyStrip = ({ photos, videos }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {photos.map(({ id, imgUrl }) => (
      <Picture key={id ?? imgUrl} url={imgUrl} style={styles.tile} />
    ))}
    {videos.length > 0 && (
      <View accessibilityLabel="实勘视频" style={[styles.tile, styles.video]}>
        <IconFont name="shipinbofang" size={40} color={colors.accent} />
      </View>
    )}
  </ScrollView>
);

/**
 * The tile for videos adds `video` to `tile`, so it keeps the size of a photo and the row has one
 * height.
 */
const styles = StyleSheet.create({
  strip: { gap: space.small },
  tile: { width: 100, height: 75, borderRadius: radius.small },
  video: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#444' },
});
