/*
 * Shows the media of a house in a carousel and lays marks over them. Each item becomes one resized
 * picture, so an index from the carousel also finds the full item in `imageData`. That item
 * decides about the play mark, the audit mark and the highlighted kind, and it is what a press
 * hands on.
 */
import { StyleSheet, Text, View } from 'react-native';

import { sizedImage } from '../../../core/http/pictureAddress';
import { colors } from '../../../core/theme/theme';
import { ImageCarousel } from '../../../widgets/media/ImageCarousel';
import type { GalleryItem } from '../../../widgets/media/mediaRecords';
import { AuditMark } from '../../../widgets/media/preview/AuditMark';
import { PlayMark } from '../../../widgets/media/preview/PlayDisc';

type Props = {
  /**
   * A video needs an `imgUrl` too, because the carousel shows only its cover. Filtering or sorting
   * while mapping would break the link between index and item.
   */
  imageData: readonly GalleryItem[];
  /** Shows whether a video or a picture is on the screen, if the house has both. */
  hasPagination?: boolean;
  /**
   * Gets the original item, not the resized address. Without this callback the carousel receives
   * no press handler at all.
   */
  onOpenPreview?: (index: number, item: GalleryItem) => void;
};

/** The videos and pictures of a house, one at a time. */
export const HouseMediaSwiper = ({ imageData, hasPagination, onOpenPreview }: Props) => (
  <ImageCarousel
    imageData={imageData.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'))}
    onPress={onOpenPreview && ((index) => onOpenPreview(index, imageData[index]))}
    drawMarks={(index) => (
      <>
        {!!imageData[index].videoUrl && <PlayMark />}
        {imageData[index].isAudit && <AuditMark style={styles.audit} />}
      </>
    )}
    badgeStyle={styles.badge}
  >
    {(index) =>
      hasPagination && imageData.some(({ videoUrl }) => videoUrl) && <KindMark item={imageData[index]} />
    }
  </ImageCarousel>
);

/**
 * A label is lit when "this is the video label" equals "this item has a video". For a picture, 视频
 * compares true with false and stays plain, while 图片 compares false with false and is lit. An
 * undefined item counts as a picture.
 */
const KindMark = ({ item }: { item: GalleryItem | undefined }) => (
  <View style={styles.kinds}>
    {['视频', '图片'].map((kind) => (
      <Text key={kind} style={[styles.kind, (kind === '视频') === !!item?.videoUrl && styles.current]}>
        {kind}
      </Text>
    ))}
  </View>
);

/**
 * `kinds` ignores touches, so a press or swipe that starts on the labels still reaches the
 * carousel below.
 */
const styles = StyleSheet.create({
  audit: { bottom: 20 },
  badge: {
    bottom: 10,
    width: 46,
    borderRadius: 10,
    lineHeight: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  kinds: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    width: 70,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.surface,
    pointerEvents: 'none',
  },
  kind: { flex: 1, textAlign: 'center', fontSize: 10, lineHeight: 20, color: colors.text },
  current: { borderRadius: 10, color: colors.surface, backgroundColor: colors.active },
});
