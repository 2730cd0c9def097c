/*
 * Draws the photos and the video of a survey as tiles that share one size and one grid style. A
 * photo tile reports its index and leaves it to the caller to open a viewer, while the video tile
 * pushes the player itself and wraps its one address in a list, as that route expects.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { push } from '../../core/navigation/navigation';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { RoomPicture, RoomVideo } from '../../domain/houses/roomRecord';
import { Picture } from '../../widgets/media/Picture';
import { VideoFace } from '../../widgets/uploads/tiles/TileFace';

/**
 * Generic so that `words` can read fields beyond those of `RoomPicture`: one screen shows the
 * reason of a refusal, another the kind of the photo.
 */
type Props<Photo> = {
  photos: readonly Photo[];
  /** The text on the dark band of a photo. Without a text there is no band. */
  words: (photo: Photo) => string | null | undefined;
  /**
   * Serves as the name of the style that is set to 0, which pins the band to that edge.
   */
  bandAt: 'top' | 'bottom';
  /**
   * The index counts from 0, unlike the spoken label of a tile, which counts from 1.
   */
  onPress: (index: number) => void;
};

/** The photos of a survey, three in a row. */
export const PhotoTiles = <Photo extends RoomPicture>({ photos, words, bandAt, onPress }: Props<Photo>) => (
  <View style={styles.tiles}>
    {photos.map((photo, index) => (
      <Pressable
        key={index}
        role="button"
        accessibilityLabel={`查看图片${index + 1}`}
        onPress={() => onPress(index)}
        style={styles.tile}
      >
        <Picture url={photo.imgUrl} size="712x424" style={styles.whole} />
        {!!words(photo) && (
          <View style={[styles.band, { [bandAt]: 0 }]}>
            <Text numberOfLines={2} style={styles.words}>
              {words(photo)}
            </Text>
          </View>
        )}
      </Pressable>
    ))}
  </View>
);

/** Opens the video of a survey, if there is one. */
export const VideoTile = ({ video }: { video: RoomVideo | null | undefined }) =>
  !!video?.videoUrl && (
    <View style={styles.tiles}>
      <Pressable
        role="button"
        accessibilityLabel="播放实勘视频"
        onPress={() => push('VideoPlayModal', { fileData: [{ accessoryUrl: video.videoUrl }] })}
        style={styles.tile}
      >
        <VideoFace />
      </Pressable>
    </View>
  );

/**
 * A tile is a third of what is left after 62 is taken off the screen's width: on a screen 392 wide
 * it is 110 wide and, at 4:3, 82.5 high. The hidden overflow cuts the picture and the band to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.medium, paddingHorizontal: space.medium },
  tile: {
    width: (screen.width - 62) / 3,
    aspectRatio: 4 / 3,
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  whole: { width: '100%', height: '100%' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: space.tiny,
    paddingVertical: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  words: { textAlign: 'center', fontSize: text.small, lineHeight: 16, color: colors.surface },
});
